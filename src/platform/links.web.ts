import { alert } from './alert';
import { isOutwardLink } from './outwardLink';
import { taps } from './taps';

const isPlain = location.pathname + location.search === '/';
let initialLink = isPlain ? null : location.href;

/** False when the browser has blocked it. */
function openPage(href: string) {
  const opened = window.open(href, '_blank');
  // It gets no hold of this page. With "noopener" nobody would learn whether it has opened.
  if (opened) opened.opener = null;
  return opened !== null;
}

export const links = {
  /** Hands an address to the browser; rejects words and what a browser has no program for. */
  async open(url: string) {
    taps.turn();
    const { protocol, host, href } = new URL(url);
    if (!isOutwardLink(href)) {
      throw new Error(`Nothing here opens ${protocol} links`);
    }
    if (!protocol.startsWith('http')) window.open(href, '_self');
    // A browser opens pages only soon after a press: whoever had to wait presses once more.
    else if (!openPage(href) && (await alert.alert({ title: host }))) openPage(href);
  },
  /** The link that the app was opened on. It is given once: a reload opens nothing anew. */
  async getInitial() {
    const link = initialLink;
    initialLink = null;
    if (link) history.replaceState(history.state, '', '/');
    return link;
  },
  /** A link to the running app opens a page of its own, so none arrives here but by `deliverLink`. */
  onLink(handler: (url: string) => void) {
    handlers.add(handler);
    return () => {
      handlers.delete(handler);
    };
  },
  /** Brings a link into the app's other pages. */
  tellOtherPages(url: string) {
    channel.postMessage(url);
  },
};

const handlers = new Set<(url: string) => void>();

/** Brings a link into the running page, as a phone's system does. */
export function deliverLink(url: string) {
  for (const handler of handlers) handler(url);
}

// Pages of this address can hand a link to the running app; the sandbox's page does too.
const channel = new BroadcastChannel('velmora-links');
channel.onmessage = ({ data }) => deliverLink(String(data));

export const openUrl = (url: string) => links.open(url);
