/*
 * Plays the providers' side of a social sign-in, from the consent page to the page that hands the
 * outcome back. A request is checked first, then an account is chosen or remembered, and the
 * browser is sent to the return page. Google and Facebook return a code that the token path trades
 * for an access token; Apple's code is itself the token to redeem, so that step falls away.
 * Tokens, codes and earlier consents are kept in the world's provider object, which all the
 * handlers share.
 */
import { createHash } from 'node:crypto';
import { html } from 'hono/html';
import { bearerToken, openFamily } from '../families.ts';
import { page } from '../pages.ts';
import type { World } from '../world.ts';
import { type ProviderName, type SocialAccount, socialProviderOf } from './socialProvider.ts';

const returnPath = '/api/sandbox/outside/social/return';

const providerTitles: Record<ProviderName, string> = {
  google: 'Google',
  facebook: 'Facebook',
  apple: 'Apple',
};

const isProvider = (name = ''): name is ProviderName => name in providerTitles;

/** The sign-in pages of the three providers. */
export const social = openFamily('/');

/**
 * A request that has passed the checks in read: the redirect address is already known to be the
 * return page, and the challenge can be empty for Apple alone.
 */
interface Asked {
  provider: ProviderName;
  redirectUri: URL;
  state: string;
  /** Digest of a text that only the app knows: the code works with it alone. */
  challenge: string;
}

/** Reads a request for a sign-in; only the return page of this address may receive its outcome. */
function read(provider: string, url: string): Asked | undefined {
  const { origin, searchParams } = new URL(url);
  const target = searchParams.get('redirect_uri') ?? '';
  // A relative address is resolved against this origin, so the bare return path passes, while the
  // same path on another host fails the origin comparison below.
  const redirectUri = URL.canParse(target, origin) ? new URL(target, origin) : undefined;
  const isKnown = redirectUri?.origin === origin && redirectUri.pathname === returnPath;
  if (!isProvider(provider) || !searchParams.get('client_id') || !redirectUri || !isKnown)
    return undefined;
  const challenge = searchParams.get('code_challenge') ?? '';
  // Apple may leave the challenge out because its code never goes through the token exchange,
  // where the challenge is compared.
  if (provider !== 'apple' && !challenge) return undefined;
  return { provider, redirectUri, state: searchParams.get('state') ?? '', challenge };
}

function outcome({ provider, redirectUri, state }: Asked, values: Record<string, string>) {
  // Works on a copy, so the address inside the request stays as it was read.
  const url = new URL(redirectUri);
  // The state is spread last, so the caller gets back exactly the one it sent, to match the answer
  // to its request.
  const answer = new URLSearchParams({ ...values, state }).toString();
  // Apple's answer travels in the fragment, the others' in the query; setting the query replaces
  // one that the redirect address brought along.
  if (provider === 'apple') url.hash = answer;
  else url.search = answer;
  return url.href;
}

function grant(world: World, asked: Asked, account: SocialAccount) {
  const provider = socialProviderOf(world);
  // Accepting also records the consent, so isFirst is true once for an account and false at its
  // next grant.
  const { token, isFirst } = provider.accept(account);
  if (asked.provider !== 'apple') {
    return outcome(asked, { code: provider.keepForCode(token, asked.challenge) });
  }
  const { id, firstName, lastName, email } = account;
  // The claims form the middle one of the three dot-separated parts of the id_token; the parts
  // before and after stay empty.
  const claims = Buffer.from(JSON.stringify({ sub: id })).toString('base64url');
  // Names and address come with the first consent only.
  const user = { user: JSON.stringify({ name: { firstName, lastName }, email }) };
  return outcome(asked, { code: token, id_token: `.${claims}.`, ...(isFirst ? user : {}) });
}

social.get('/:provider/authorize', (context) => {
  const asked = read(context.req.param('provider'), context.req.url);
  if (!asked) return context.text('This sign-in request is not valid.', 400);
  const provider = socialProviderOf(context.get('world'));
  // A silent renewal shows no page: it grants the account last accepted for this provider, or
  // reports that a login is needed when there is none.
  if (context.req.query('prompt') === 'none') {
    const last = provider.lastOf(asked.provider);
    const url = last
      ? grant(context.get('world'), asked, last)
      : outcome(asked, { error: 'login_required' });
    return context.redirect(url);
  }
  const title = `Sign in with ${providerTitles[asked.provider]}`;
  return context.html(
    page(
      title,
      html`<h1>${title}</h1>
        <p class="soft">Velmora asks for your name and your email address.</p>
        <form class="card" method="post">
          <ul>
            ${provider.accountsOf(asked.provider).map(
              ({ id, firstName, lastName, email }) => html`<li class="row">
                <span><b>${firstName} ${lastName}</b><br><span class="soft">${email ?? 'no email address'}</span></span>
                <button name="account" value="${id}" aria-label="Continue as ${firstName} ${lastName}">Continue</button>
              </li>`,
            )}
          </ul>
          <p></p>
          <div class="actions"><button class="plain" name="account" value="">Refuse</button>
          <button class="plain" type="button" onclick="window.close()">Cancel</button></div>
        </form>`,
      { kind: 'narrow' },
    ),
  );
});

social.post('/:provider/authorize', async (context) => {
  const asked = read(context.req.param('provider'), context.req.url);
  const { account: id } = await context.req.parseBody<{ account?: string }>();
  if (!asked) return context.text('This sign-in request is not valid.', 400);
  const provider = socialProviderOf(context.get('world'));
  const account = provider.accountsOf(asked.provider).find((item) => item.id === id);
  // The Refuse button sends an empty account, which matches no id and so ends as access_denied, as
  // an id of another provider does.
  const url = account
    ? grant(context.get('world'), asked, account)
    : outcome(asked, { error: 'access_denied' });
  // Status 303 makes the browser follow with a GET, the one method that the return page answers.
  return context.redirect(url, 303);
});

social.post('/:provider/token', async (context) => {
  const { code = '', code_verifier: verifier = '' } = await context.req.parseBody<{
    code?: string;
    code_verifier?: string;
  }>();
  // The app sent this digest as its challenge at the start and shows the text behind it only now,
  // which ties the code to whoever began the sign-in.
  const challenge = createHash('sha256').update(verifier).digest('base64url');
  // The exchange removes the code before it compares, so a wrong verifier uses the code up as
  // well.
  const token = socialProviderOf(context.get('world')).exchange(code, challenge);
  return token
    ? context.json({ access_token: token, token_type: 'bearer', expires_in: 3600 })
    : context.json({ error: 'invalid_grant' }, 400);
});

// Hands the outcome to the page that opened the sign-in, and to none but this address's own.
social.get('/return', (context) =>
  context.html(
    html`<!doctype html><title>Signed in</title>
      <script>
        const asker = window.opener ?? (window.parent === window ? null : window.parent);
        asker?.postMessage(location.href, location.origin);
        window.close();
      </script>
      <p>You can close this window.</p>`,
  ),
);

social.get('/userinfo', (context) => {
  const account = socialProviderOf(context.get('world')).ownerOf(
    bearerToken(context.req.raw.headers) ?? '',
  );
  if (!account) return context.json({ error: 'invalid_token' }, 401);
  const { id, firstName, lastName, email } = account;
  // An account without an email address has the field left out, because JSON drops undefined
  // values.
  return context.json({ sub: id, given_name: firstName, family_name: lastName, email });
});
