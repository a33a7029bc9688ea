/** Random, which the "4" and the "a" in their places say. */
function randomUUID() {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-a$4-') as ReturnType<
    Crypto['randomUUID']
  >;
}

type Entries = Record<string, string>;

/** Forgets with the page. Like a browser's, it has its entries as properties. */
const pageStorage = {
  getItem(this: Entries, name: string) {
    return this[name] ?? null;
  },
  setItem(this: Entries, name: string, value: string) {
    this[name] = value;
  },
  removeItem(this: Entries, name: string) {
    delete this[name];
  },
};

/** Nobody hears it. */
class LoneChannel {
  postMessage() {}
}

function isStorageBlocked() {
  try {
    return !localStorage;
  } catch {
    return true;
  }
}

const replace = (owner: object, name: string, value: unknown) =>
  Object.defineProperty(owner, name, { value, configurable: true });

/** Adds what the app and its kits take for granted and this browser lacks. Comes before all of them. */
export function fillGaps() {
  // Safari before 17.4.
  Element.prototype.checkVisibility ??= function () {
    return this.getClientRects().length > 0;
  };
  // Any browser, on a page that came over plain http.
  crypto.randomUUID ??= randomUUID;
  // Whoever blocks the data of sites blocks what their tabs share too: the mere question throws.
  if (isStorageBlocked()) {
    replace(window, 'localStorage', Object.create(pageStorage));
    replace(navigator, 'locks', undefined);
    replace(window, 'BroadcastChannel', LoneChannel);
  }
}
