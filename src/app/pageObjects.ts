/**
 * Runs before anything else of a page and gives it `Velmora`, which talks to the app, and
 * `pushwoosh`, which closes the page. `post` takes a text out of the page.
 */
const script = (post: string) => `(() => {
  const tell = (kind, value) => ${post}(JSON.stringify({ kind, value }));
  const waiting = new Map();
  const idOf = (text) => {
    try { return String(JSON.parse(text).requestId).trim(); } catch { return ''; }
  };
  window.Velmora = {
    postMessage: (text) => tell('message', text),
    request(text, callback) {
      waiting.set(idOf(text), callback);
      tell('message', text);
    },
    requestSync(text) {
      tell('message', text);
      const error = { code: 'request_failed', message: 'Answers come later here: use request' };
      return JSON.stringify({ version: 1, requestId: idOf(text), ok: false, error });
    },
  };
  window.pushwoosh = {
    closeInApp: () => tell('close'),
    // Not the 3 of devices that answer requestSync.
    getDeviceType: () => 11,
  };
  window.answerRequest = (id, response) => {
    waiting.get(id)?.(response);
    waiting.delete(id);
  };
  addEventListener('message', ({ source, data }) => {
    if (source === parent && source !== window) answerRequest(data.requestId, data.response);
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    tell('link', link.href);
  });
  const measure = () => {
    const content = document.querySelector('[data-vl-sheet-content]') ?? document.documentElement;
    tell('height', Math.ceil(content.getBoundingClientRect().height));
  };
  const observer = new ResizeObserver(measure);
  observer.observe(document.documentElement);
  addEventListener('DOMContentLoaded', () => {
    const content = document.querySelector('[data-vl-sheet-content]');
    if (content) observer.observe(content);
  });
})();`;

export const withPageObjects = (html: string, post: string) =>
  `<!doctype html><script>${script(post)}</script>${html}`;

/** The value of a meta entry that the page declares for whoever presents it. */
export function readMeta(html: string, name: string) {
  const tag = (html.match(/<meta\b[^>]*>/gi) ?? []).find((text) =>
    new RegExp(`\\bname\\s*=\\s*["']?${name}["'\\s>/]`, 'i').test(text),
  );
  return /\bcontent\s*=\s*(?:"([^"]*)"|'([^']*)')/i
    .exec(tag ?? '')
    ?.slice(1)
    .find(Boolean);
}

export interface RichMediaFrameProps {
  html: string;
  /** Gets what the page tells: untrusted text. */
  onTell: (text: unknown) => void;
}
