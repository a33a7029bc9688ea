/*
 * Renders a page with a price chart that draws itself. The server fills in only the account line,
 * where an empty login reads "No account", and the server name that goes with `kind`. The price is
 * made up in the browser, where each step moves it and redraws both the line and the figure.
 */
import { html, raw } from 'hono/html';

/**
 * A step adds at most 0.0003 either way plus a hundredth of the way back to 1.1, so the price
 * can't wander off: at 1.11 the pull is -0.0001. Zeros mean "no value yet" and are left out of the
 * range and the line; 120 steps run at once so that the chart opens full. The lowest price lies at
 * y 290, the highest at 30, and `|| 1` avoids a division by zero while all known prices are equal.
 */
const script = `
  const line = document.querySelector('polyline');
  const price = document.querySelector('output');
  const points = Array.from({ length: 120 }, () => 0);
  let at = 1.1;
  const step = () => {
    at += (Math.random() - 0.5) * 0.0006 + (1.1 - at) * 0.01;
    points.push(at);
    points.shift();
    const known = points.filter(Boolean);
    const low = Math.min(...known), span = Math.max(...known) - low || 1;
    line.setAttribute('points', points.map((value, x) => value ? x * 5 + ',' + (290 - ((value - low) / span) * 260) : '').join(' '));
    price.textContent = at.toFixed(5);
  };
  for (let i = 0; i < 120; i += 1) step();
  setInterval(step, 700);
`;

/** Stands for MetaTrader's web terminal: a moving price, and the account that it was opened on. */
export const terminalPage = (kind: 'demo' | 'real', login = '') => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>Web terminal</title>
  <style>
    body { margin: 0; min-height: 100vh; display: flex; flex-direction: column; background: #11151c; color: #d7dde8; font: 14px system-ui, sans-serif; }
    header, footer { display: flex; justify-content: space-between; align-items: center; padding: 14px 16px; }
    svg { flex: 1; width: 100%; min-height: 260px; } output { font-size: 24px; font-variant-numeric: tabular-nums; }
    button { flex: 1; padding: 14px; border: 0; border-radius: 8px; color: #fff; font: 600 15px system-ui, sans-serif; }
    footer { gap: 12px; }
  </style>
  <header><b>EURUSD</b><span>${login ? `Account ${login}` : 'No account'} · ${kind === 'demo' ? 'Velmora-Demo' : 'Velmora-Real'}</span></header>
  <header><output></output></header>
  <svg viewBox="0 0 600 300" preserveAspectRatio="none" aria-label="Price chart">
    <polyline fill="none" stroke="#4ecea4" stroke-width="2" vector-effect="non-scaling-stroke"/>
  </svg>
  <footer>
    <button style="background:#f15a54">Sell</button>
    <button style="background:#3d8bff">Buy</button>
  </footer>
  <script>${raw(script)}</script>
</html>`;
