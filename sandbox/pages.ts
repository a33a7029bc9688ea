/*
 * Wraps a body in the HTML document that the sandbox's pages share, with the styles, the viewport
 * and a centred main column. The body has to come from hono's html, so its markup goes in as it
 * is, while a plain string such as the title gets escaped. The language alone sets the direction,
 * right to left for exactly 'ar'. `kind` becomes the class of main and so picks its greatest
 * width: 460px for "narrow", 720px for "text", 1120px when left empty.
 */
import { html, raw } from 'hono/html';

/**
 * Goes in through raw, since a style element doesn't decode entities and an escaped `>` would
 * break selectors such as `.columns > *`. The unicode-range limits the Arabic font to U+600-6FF: a
 * browser loads it only when a page has such characters, and takes the others from the rest of the
 * list. The inner min() in .grid lets a column get narrower than 320px on a small screen instead
 * of overflowing. The checkbox margin is set by inline direction, so it changes sides on a
 * right-to-left page.
 */
const style = `
  @font-face { font-family: Arabic; src: url(/api/sandbox/outside/arabic.woff2); unicode-range: U+600-6FF; }
  :root { --gold: #dbb454; --deep: #b38344; --ink: #262119; --soft: #666; --line: #e9e6df; }
  * { box-sizing: border-box; }
  body { margin: 0; color: var(--ink); background: #faf9f6; font: 15px/1.5 Manrope, Arabic, system-ui, sans-serif; }
  main { max-width: 1120px; margin: 0 auto; padding: 24px 20px 64px; }
  main.narrow { max-width: 460px; } main.text { max-width: 720px; }
  h1 { margin: 8px 0 4px; font-size: 26px; line-height: 1.2; } h2 { margin: 0 0 12px; font-size: 17px; }
  p { margin: 0 0 12px; } .soft { color: var(--soft); } a { color: var(--deep); }
  .grid { display: grid; gap: 16px; grid-template-columns: repeat(auto-fit, minmax(min(320px, 100%), 1fr)); align-items: start; }
  .columns { columns: 330px; column-gap: 16px; } .columns > * { margin-bottom: 16px; break-inside: avoid; }
  .actions { display: flex; flex-wrap: wrap; gap: 8px; }
  .card { padding: 18px; background: #fff; border: 1px solid var(--line); border-radius: 16px; min-width: 0; }
  .wide { grid-column: 1 / -1; }
  button, .button { display: inline-block; padding: 9px 16px; border: 0; border-radius: 10px; background: var(--gold);
    color: var(--ink); font: inherit; font-weight: 600; text-decoration: none; cursor: pointer; }
  button.plain, .button.plain { background: #f3f0e8; font-weight: 500; } button.small { padding: 4px 10px; font-size: 13px; }
  input, select, textarea { width: 100%; padding: 8px 10px; border: 1px solid #d9d5cb; border-radius: 10px;
    background: #fff; color: inherit; font: inherit; }
  input[type=checkbox] { width: auto; margin-inline-end: 8px; accent-color: var(--deep); }
  textarea { min-height: 90px; font: 13px/1.4 ui-monospace, monospace; }
  label { display: block; margin-bottom: 10px; } .fields { display: grid; gap: 0 14px; grid-template-columns: 1fr 1fr; }
  ul { margin: 0; padding: 0; list-style: none; } li { padding: 10px 0; border-top: 1px solid var(--line); }
  li:first-child { border-top: 0; padding-top: 0; }
  .row { display: flex; gap: 10px; align-items: center; justify-content: space-between; } .row > :first-child { min-width: 0; overflow-wrap: anywhere; }
  code, .code { font: 600 15px ui-monospace, monospace; } output { display: block; white-space: pre-wrap; word-break: break-word; }
  :focus-visible { outline: 3px solid var(--gold); outline-offset: 2px; }
`;

/** A page of the sandbox in the broker's colours. `kind`: "narrow" for a form, "text" to read. */
export const page = (
  title: string,
  body: ReturnType<typeof html>,
  { kind = '', lang = 'en' }: { kind?: '' | 'narrow' | 'text'; lang?: string } = {},
) => html`<!doctype html>
<html lang="${lang}" dir="${lang === 'ar' ? 'rtl' : 'ltr'}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(style)}</style>
  </head>
  <body><main class="${kind}">${body}</main></body>
</html>`;
