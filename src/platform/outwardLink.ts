/** What a page may hand to the system: by other addresses it could start anything on a phone. */
export const isOutwardLink = (url: string) => /^(https?|mailto|tel):/i.test(url);

/** Files of the phone, and code. */
const closed = /^(about|blob|content|data|file|filesystem|intent|javascript):/i;

/**
 * The address by which a page asks for another app. Android's "intent" addresses also name the app
 * and what to start it with: nothing but the address within is taken from them.
 */
export function appLinkOf(url: string) {
  const [, rest, scheme] = /^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+)/is.exec(url) ?? [];
  const link = scheme ? `${scheme}:${rest}` : url;
  return /^[a-z][a-z\d+.-]*:/i.test(link) && !closed.test(link) ? link : undefined;
}
