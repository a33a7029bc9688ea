/*
 * Serves SVG pictures over HTTP: tiles with an icon for payment methods, and QR codes made from a
 * text in the query. A tile's name picks an icon and two colours from one table, and the icon's
 * lines are read from the lucide-static package at each request. Reading them needs the file
 * system, so these routes run only where Node.js modules are available.
 */
import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import qrcode from 'qrcode';
import { refuse } from '../answers.ts';
import type { Env } from '../families.ts';

/** Line icons on tiles in the colours of their kind. */
const tiles = {
  bank: ['landmark', '#2f6fd6', '#5a9cf0'],
  bitcoin: ['bitcoin', '#e07a12', '#f7a83c'],
  card: ['credit-card', '#262119', '#6b5a3a'],
  cards: ['wallet-cards', '#7a5a1e', '#dbb454'],
  dollar: ['circle-dollar-sign', '#1f8f6a', '#4ecea4'],
  globe: ['globe', '#31507d', '#6d8fc4'],
  people: ['handshake', '#8a5a2b', '#c98f55'],
  phone: ['smartphone', '#6a3fc0', '#a27bf0'],
  qr: ['qr-code', '#c23a4b', '#f0717f'],
  shop: ['store', '#b3560f', '#f29a4a'],
  voucher: ['ticket', '#b02f7d', '#ea74b6'],
  wallet: ['wallet', '#4a4a4a', '#8d8d8d'],
} satisfies Record<string, [icon: string, from: string, to: string]>;

export type LogoName = keyof typeof tiles;

const isLogo = (name: string): name is LogoName => name in tiles;

/**
 * Keeps only what is inside the icon's own svg element, so the group around it has to set stroke
 * and fill again. Lucide icons are 24 units wide, and moving them by 12 centres them in the
 * 48-unit tile.
 */
function draw(name: LogoName) {
  const [icon, from, to] = tiles[name];
  const file = new URL(`../../node_modules/lucide-static/icons/${icon}.svg`, import.meta.url);
  // The s flag lets the dot match line breaks, as the icon files span several lines.
  const lines = /<svg[^>]*>(.*)<\/svg>/s.exec(readFileSync(file, 'utf8'))?.[1];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48">
    <defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient></defs>
    <rect width="48" height="48" rx="12" fill="url(#g)"/>
    <g transform="translate(12 12)" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${lines}</g>
  </svg>`;
}

const svg = (text: string) =>
  new Response(text, {
    headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=600' },
  });

/** The pictures of payment methods, and codes to scan. */
export const logos = new Hono<Env>();

// Stands before the route with a parameter, which would otherwise take "qr" for the name of a
// picture.
logos.get('/qr', async (context) =>
  svg(await qrcode.toString(context.req.query('text') ?? '', { type: 'svg', margin: 1 })),
);
logos.get('/:file', (context) => {
  // The ending is optional: "card.svg" and "card" give the same tile.
  const name = context.req.param('file').replace(/\.svg$/, '');
  return isLogo(name) ? svg(draw(name)) : refuse(404, 'This picture does not exist.');
});
