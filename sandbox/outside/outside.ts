/*
 * Gathers in one router what the app expects from services other than its backend. Payments,
 * social sign-in, logos and texts have routers of their own, mounted here under their prefixes;
 * the rest is answered on the spot, mostly with small fixed pages. Nothing is kept between
 * requests in this module. The profile lookup reads its accounts from the world in the request's
 * context, so that has to be set before these routes run.
 */
import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { social } from '../auth/social.ts';
import { socialProviderOf } from '../auth/socialProvider.ts';
import type { Env } from '../families.ts';
import { page } from '../pages.ts';
import { logos } from '../payments/logos.ts';
import { payoutPages } from '../payments/payoutPages.ts';
import { exchangerPages, payPages } from '../payments/payPages.ts';
import { terminalPage } from './terminal.ts';
import { translations } from './translations.ts';

/** The services beside the backend that the app talks to. */
export const outside = new Hono<Env>();

outside.get('/success.html', (context) =>
  context.html('<html><head><title>Success</title></head><body>Success</body></html>'),
);

// Not every machine has a face with these letters.
outside.get('/arabic.woff2', () => {
  // Resolved against this module and not the working directory, so it is found wherever the
  // process was started. Moving either file means changing this path.
  const face = '../../src/theme/fonts/ibm-plex-sans-arabic-400.woff2';
  // Read anew at each request, so a replaced font shows without a restart. A missing file makes
  // the request fail, not the start of the server.
  return new Response(readFileSync(new URL(face, import.meta.url)));
});

outside.route('/texts', translations);
outside.route('/social', social);
outside.route('/logos', logos);
outside.route('/pay', payPages);
outside.route('/payout', payoutPages);
outside.route('/exchanger', exchangerPages);

// Not caught by the '/exchanger' mount above, since a prefix matches whole path segments only.
outside.get('/exchanger-office', (context) =>
  context.html(
    page(
      'Exchanger',
      html`<h1>Trusted exchanger</h1><p>Show the number of your withdrawal, and take your money.</p>`,
      { kind: 'narrow' },
    ),
  ),
);

// Tests read what arrived here from the recorded requests.
outside.post('/collector/app', (context) => context.json({}));
// Takes whatever is sent and reports success, so the app's analytics has no failure to retry.
outside.post('/amplitude/*', (context) => context.json({ code: 200 }));
outside.post('/amplitude', (context) => context.json({ code: 200 }));

// Answers as Facebook's Graph API does when asked who a token belongs to. Any version in the path
// is accepted, as it isn't read.
outside.get('/graph/:version/me/', (context) => {
  // Without a token the lookup is made with an empty text; without fields only the id is given.
  const { access_token: token = '', fields = 'id' } = context.req.query();
  const account = socialProviderOf(context.get('world')).ownerOf(token);
  // A token that belongs to an account of another provider is turned down just like an unknown
  // one.
  if (account?.provider !== 'facebook') {
    return context.json({ error: { message: 'Invalid OAuth access token.', code: 190 } }, 400);
  }
  const { id, firstName, lastName, email } = account;
  // The keys are the names that a caller can ask for in fields, so they keep the Graph API's
  // spelling.
  const known = { id, email, first_name: firstName, last_name: lastName };
  // The id is given whether asked for or not: 'email,first_name' brings id, email and first_name.
  // Unknown names are passed over. The list is split at commas and not trimmed, so a space after a
  // comma makes a name unknown.
  const asked = Object.entries(known).filter(
    ([name]) => name === 'id' || fields.split(',').includes(name),
  );
  return context.json(Object.fromEntries(asked));
});

// The shared link comes from the query and is escaped by the html tag, so markup in it shows as
// text. Without a link the paragraph stays empty.
outside.get('/facebook/sharer/sharer.php', (context) =>
  context.html(
    page('Share a link', html`<h1>Share a link</h1><p>${context.req.query('u') ?? ''}</p>`, {
      kind: 'narrow',
    }),
  ),
);

// One page serves both kinds of account. The login is undefined when the address has none, and
// terminalPage has to cope with that.
for (const kind of ['demo', 'real'] as const) {
  outside.get(`/terminal-${kind}/terminal`, (context) =>
    context.html(terminalPage(kind, context.req.query('login'))),
  );
}

outside.get('/metatrader/*', (context) =>
  context.html(
    page(
      'MetaTrader',
      html`<h1>MetaTrader</h1><p>On a phone this address opens the store page of the MetaTrader app.</p>`,
      { kind: 'narrow' },
    ),
  ),
);

// Whatever follows '/store/' leads to the same page, so the address of any platform's store can
// point here.
outside.get('/store/*', (context) =>
  context.html(
    page(
      'App store',
      html`<h1>Velmora</h1>
        <p>On a phone the store’s page of the app opens here, with the new version.</p>
        <p>There is none to install on this machine: set the version back to that of the app on the
          <a href="/api/sandbox">sandbox’s page</a> and start the app again.</p>`,
      { kind: 'narrow' },
    ),
  ),
);

outside.get('/support', (context) =>
  context.html(
    page('Customer Care', html`<h1>Customer Care</h1><p>The support chat opens here.</p>`, {
      kind: 'narrow',
    }),
  ),
);

outside.get('/ramadan-playlist', (context) =>
  context.html(
    page('Ramadan 2025', html`<h1>Ramadan 2025</h1><p>Videos of last year’s campaign.</p>`, {
      kind: 'narrow',
    }),
  ),
);

// The name only has to be there: each video gets the same page.
outside.get('/ramadan-videos/:name', (context) =>
  context.html(
    page(
      'Ramadan 2026',
      html`<h1>Ramadan 2026</h1><p>A video of what your trading made possible.</p>`,
      {
        kind: 'narrow',
      },
    ),
  ),
);

outside.get('/raffle-video', (context) =>
  context.html(
    page(
      'Raffle',
      html`<h1>The raffle</h1><p>The winners are drawn here before everybody’s eyes.</p>`,
      {
        kind: 'narrow',
      },
    ),
  ),
);

outside.get('/zeph-store', (context) =>
  context.html(
    page(
      'ZEPH',
      html`<h1>ZEPH</h1><p>The store’s page of the app that sells property tokens.</p>`,
      {
        kind: 'narrow',
      },
    ),
  ),
);

outside.get('/copy-trading-video', (context) =>
  context.html(
    page('How it works', html`<h1>How it works</h1><p>A video about copy trading.</p>`, {
      kind: 'narrow',
    }),
  ),
);

outside.get('/partner-report.csv', (context) => {
  // Has the browser save the answer under this name rather than show it.
  context.header('Content-Disposition', 'attachment; filename="partner-report.csv"');
  // Lets a page from another origin read the file in a script; without it the browser would keep
  // the answer from that script.
  context.header('Access-Control-Allow-Origin', '*');
  // A heading and two rows, each closed by a line break. The type given here joins the two headers
  // set above and doesn't replace them.
  return context.body('client,reward\n80214467,12.40\n80219031,3.15\n', 200, {
    'Content-Type': 'text/csv',
  });
});
