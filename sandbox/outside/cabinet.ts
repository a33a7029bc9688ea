/*
 * Serves a short page for each listed document and the pages of the partner area, and tells from a
 * raw Node request whether it is meant for them or for the app. The table of documents feeds both
 * the routes and that check, so one new entry is enough for both. The partner paths are written
 * twice, as routes and as a pattern, and have to be changed together.
 */
import type { IncomingMessage } from 'node:http';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { page } from '../pages.ts';
import { partnerPage } from './partnerPage.ts';

/**
 * Keys are paths without a slash at either end, the form that isDocument looks up.
 */
const documents: Record<string, string> = {
  'client-agreement': 'Client Agreement',
  'privacy-policy': 'Privacy Policy',
  'documents/risk-disclosure': 'Risk Disclosure Statement',
  'documents/aml-agreement': 'AML Policy',
  'vuzeduvoz-social-trading-terms': 'Social Trading Terms',
  'deposit-bonus-terms': 'Deposit Bonus Terms',
  'promo/bonus-111': 'Bonus $111',
  'bonus150-terms': 'Bonus $150 Terms',
  'courses/forex-for-beginners': 'Forex for Beginners',
  'vl-demo-contests': 'Demo Contest Terms',
  'newyear_2026-terms': 'New Year Contest Terms',
  'goldenmay-2025-terms': 'New Year Contest Terms',
  'goldenmay-2026-terms': 'Zoroda Zov Terms',
  'ramadan2026-terms': 'Ramadan Campaign Terms',
  'year-results-2025-terms': 'Your 2025 Terms',
  'zuziziro-terms': 'Gift Shop Terms',
  'trading-instruments': 'Trading Instruments',
  'social-trading/how-to-work-with-velmora-vuzeduvoz': 'How Social Trading Works',
};

/** Pages of the broker's public site and of its web cabinet. */
export const cabinet = new Hono({ strict: false });

for (const [path, title] of Object.entries(documents)) {
  // The router isn't strict, so the path is also found without its last slash.
  cabinet.get(`/${path}/`, (context) =>
    context.html(
      page(
        title,
        html`<h1>${title}</h1>
          <p class="soft">Velmora, sandbox edition</p>
          <p>The live site shows the broker’s own document at this address. This copy only marks its place,
            so that links to it can be followed on this machine. It binds nobody.</p>
          <p>Trading with leverage carries a high risk. You can lose all the money that you invest.</p>`,
        { kind: 'text' },
      ),
    ),
  );
}

// The wildcard begins after a slash, so the first path doesn't cover the second and each needs its
// own route.
for (const path of ['/user/partner', '/user/partner-contest-2026'] as const) {
  cabinet.get(`${path}/*`, (context) =>
    context.html(
      partnerPage(
        context.req.path,
        context.req.query('lng') ?? 'en',
        new URL(context.req.url).origin,
      ),
    ),
  );
}

/**
 * '/client-agreement/' and '/client-agreement' both become 'client-agreement'.
 */
const isDocument = (path: string) => path.replace(/^\/|\/$/g, '') in documents;
/**
 * The group at the end wants a slash or the end of the path, which keeps out a longer name such as
 * '/user/partners'.
 */
const isPartnerArea = (path: string) => /^\/user\/partner(-contest-2026)?(\/|$)/.test(path);

/**
 * Whether a page request is the cabinet's. The app is served on 127.0.0.1 and the cabinet on
 * localhost; opened on localhost, the app finds the cabinet on the other name, within a frame.
 */
export function isCabinetPage({ method, url = '/', headers }: IncomingMessage) {
  // Scripts, pictures and data requests that don't ask for HTML go on to the app.
  if (method !== 'GET' || !headers.accept?.includes('text/html')) return false;
  const [path = '/'] = url.split('?');
  // Asked before the host is looked at: documents are the cabinet's under either name, the partner
  // area only on localhost or within a frame.
  if (isDocument(path)) return true;
  const isCabinetHost =
    headers.host?.startsWith('localhost') || headers['sec-fetch-dest'] === 'iframe';
  return isCabinetHost && isPartnerArea(path);
}
