import { openUrl } from '@/platform/links';
import { settings } from '@/settings';

const STRATEGIES_PATH = '/user/social-trading/vuzeduvoz/';

/** Percent-decoded, or as it stands when it can't be. */
export function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The query of an address, its fragment included. Addresses come from outside: any key may occur. */
export function getQueryParams(url: string) {
  const params: Record<string, string> = Object.create(null);
  for (const piece of url.slice(url.indexOf('?') + 1).split('&')) {
    const [key = '', value] = piece.split('=');
    if (value !== undefined) params[key] = decode(value);
  }
  return params;
}

/** What the return address of a payment page says; nothing for any other address. */
export function getMoneyStatus(url: string) {
  const [address = ''] = url.split('#');
  const type = /^[^?]*money\/status\/(deposit|withdrawal)\?/.exec(address)?.[1];
  if (!type) return undefined;
  return { type: type as 'deposit' | 'withdrawal', status: getQueryParams(address).status };
}

export const getStrategyIdFromUrl = (url: string) =>
  /\/user\/social-trading\/vuzeduvoz\/(?:all-strategies\/)?strategy\/([^/?#]+)/.exec(url)?.[1];

export const IB_AREA_BASE_PATH = '/user/partner';
export const PARTNER_CONTEST_IB_PATH = '/user/partner-contest-2026';
const partnerAreas = [IB_AREA_BASE_PATH, PARTNER_CONTEST_IB_PATH];

/** Whether a browser or a server would follow a path's dots to another place than it seems to name. */
function isClimbing(path: string) {
  const written = path
    .replace(/[\t\r\n]/g, '')
    .replace(/%2e/gi, '.')
    .replace(/%2f|%5c|\\/gi, '/');
  return /\/\.\.?(\/|$)/.test(written);
}

export const isIbAreaPath = (path: string) =>
  !isClimbing(path) && partnerAreas.some((area) => path === area || path.startsWith(`${area}/`));

const withoutQuery = (address: string) => address.replace(/[?#].*/s, '').replace(/\/$/, '');

/** The path, or the first page of the partner area in place of any that lies outside it. */
export function normalizeIbAreaPath(path = '') {
  const wanted = withoutQuery(path);
  return isIbAreaPath(wanted) ? wanted : IB_AREA_BASE_PATH;
}

/** The page of the partner area that an address leads to. */
export function getIbAreaPathFromUrl(url: string) {
  const path = withoutQuery(url);
  return partnerAreas
    .filter((area) => path.includes(area))
    .map((area) => path.slice(path.indexOf(area)))
    .find(isIbAreaPath);
}

/** A strategy's page on the public site as its page in the web cabinet. */
export function buildStrategyShareLink(link: string) {
  const parts = /^(https?:\/\/[^/]+)\/.*?strategy\/([^/?#]+.*)$/s.exec(link);
  if (!parts) return link;
  const [, site = '', strategy] = parts;
  const { publicSite, cabinet } = settings.domains;
  return `${site.replace(publicSite, cabinet)}${STRATEGIES_PATH}all-strategies/strategy/${strategy}`;
}

/** Hands an address to the system; false when it is empty or nothing opens it. */
export async function openLink(url?: string) {
  if (!url) return false;
  try {
    await openUrl(url);
    return true;
  } catch {
    return false;
  }
}

/** Opens the mail app on a prepared message; false when there is none. */
export const sendEmail = ({ to, subject, body }: { to: string; subject: string; body: string }) =>
  openLink(`mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
