/*
 * Renders the sandbox's control page as one HTML string: cards that show the state of a World, and
 * forms and buttons that change it through calls below /api/sandbox. Cards that need the world are
 * functions, run whenever controlPage is called; those with fixed content are built once, when the
 * module loads. The markup carries its instructions in data attributes, and one inline script
 * reads them, makes the call and writes the outcome into the status line. Sections marked
 * data-live are fetched anew and replaced every three seconds, while the forms stay as they are,
 * so that half-typed input survives.
 */
import { html, raw } from 'hono/html';
import type { ProfileVerificationStatus } from '../../src/screens/profile/profileApi.ts';
import { masterCode } from '../auth/codes.ts';
import { bonus111Statuses } from '../bonuses/bonus111.ts';
import { bonus150Stages } from '../bonuses/bonus150.ts';
import { campaignPhases } from '../campaigns/campaigns.ts';
import { raffleParticipants, raffleStages } from '../campaigns/raffles.ts';
import { ramadanParticipants, ramadanStages } from '../campaigns/ramadan.ts';
import {
  anniversaryParticipantStatuses,
  anniversaryStatuses,
} from '../contests/anniversaryContest.ts';
import { contestPlans } from '../contests/contestSeeds.ts';
import {
  contestAccountStatuses,
  contestStatuses,
  participantStatuses,
} from '../contests/contests.ts';
import { countriesIn } from '../customers/countries.ts';
import { customersOf } from '../customers/customers.ts';
import { seedPassword } from '../customers/seed.ts';
import { page } from '../pages.ts';
import { promoCodes } from '../payments/paymentData.ts';
import type { World } from '../world.ts';
import { errorReportsOf } from './errorReports.ts';

/**
 * linkList uses each path twice: as a plain href, and for the Send button, where the script
 * resolves it against the page's own address. They begin with a slash, so they land on the origin
 * that serves this page, and a query like the one on the sign-up path travels along.
 */
const links = [
  '/user/dashboard',
  '/user/accounts',
  '/user/deposit',
  '/user/withdrawal',
  '/user/transaction-history',
  '/user/profile',
  '/user/profile/verification',
  '/user/profile/change-password',
  '/user/partner',
  '/user/partner-contest-2026',
  '/user/social-trading/vuzeduvoz',
  '/user/social-trading/vuzeduvoz/trader-area',
  '/user/social-trading/vuzeduvoz/strategy/3100',
  '/user/bonus150',
  '/user/ramadan2026',
  '/user/demo-contests/spring-cup',
  '/zuziziro',
  '/user/login/email',
  '/user/signup/email?adj_label=partner42',
];

/**
 * The keys fill the choice in popupForm, and popupParams looks the parameters up by the same key,
 * so a popup added here needs no other change on this page. An empty record stands for a known
 * popup without parameters, while a name that isn't listed gives undefined.
 */
const popups: Record<string, Record<string, string | number>> = {
  'depositBonus.regBonus': { extraDepositPercents: 75, activeDurationHours: 72 },
  'bonus150.dayEndedConditionsCompleted': {},
  'bonus150.dayEndedConditionsNotCompleted': {},
  'bonus150.bonusEndedWithProfit': { promoCode: 'PROFIT150' },
  'bonus150.bonusEndedWithNoProfit': { promoCode: 'AGAIN150' },
};

/**
 * Merely the starting text of the textarea in pushForm: what is sent is whatever the textarea
 * holds at the click. The page doesn't define Velmora or pushwoosh itself, so its buttons depend
 * on a host that supplies both. The message is posted before the page is closed, since closing may
 * end the script.
 */
const pushPage = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="vl_presentation" content="bottom_sheet">
<meta name="vl_dismiss_action" content="not_now">
<style>
  body { margin: 0; font: 17px/1.4 system-ui, sans-serif; text-align: center; }
  div { padding: 28px 20px; } button { width: 100%; margin-top: 10px; padding: 14px; border: 0; border-radius: 12px; background: #f3f0e8; font: inherit; }
  button:first-of-type { background: #dbb454; font-weight: 600; }
</style>
<div data-vl-sheet-content>
  <h2>Never miss a price</h2>
  <p>Switch on notifications and hear at once when the market moves.</p>
  <button onclick="act('allow_notifications')">Enable</button>
  <button onclick="act('not_now')">Later</button>
  <button onclick="act('never_ask_again')">Don't ask again</button>
</div>
<script>
  function act(action) {
    Velmora.postMessage(JSON.stringify({ version: 1, type: 'action', action, payload: {} }));
    pushwoosh.closeInApp();
  }
</script>`;

/**
 * Both listeners sit on the document, so buttons in a replaced live section work without being
 * bound again. read converts by field type: an unchecked box is sent as false, an emptied number
 * as 0, and "rus, usa" in a data-list field as ["RUS", "USA"]. A form without data-path returns
 * before preventDefault, so the browser submits it natively. refresh pairs the live parts by id; a
 * data-live section whose id is absent from the new page would be replaced by the text "null". A
 * failed poll is ignored, and the next one tries again.
 */
const script = `
  const call = async (method, path, body) => {
    const response = await fetch('/api/sandbox' + path, { method, headers: { 'Content-Type': 'application/json' }, body: body && JSON.stringify(body) });
    if (!response.ok) throw new Error((await response.json()).msg);
  };
  const tell = (text) => { document.querySelector('[role=status]').textContent = text; };

  // A field named "a.b" lands in the record "a"; lists are written with commas.
  const read = (form) => {
    const body = {};
    for (const field of form.elements) {
      if (!field.name) continue;
      const [name, inner] = field.name.split('.');
      const value = field.type === 'checkbox' ? field.checked
        : field.type === 'number' ? Number(field.value)
        : field.dataset.list !== undefined ? field.value.toUpperCase().match(/[A-Z]{3}/g) ?? []
        : field.value;
      if (inner) (body[name] ??= {})[inner] = value;
      else body[name] = value;
    }
    return body;
  };

  document.addEventListener('submit', async (event) => {
    const form = event.target;
    if (!form.dataset.path) return;
    event.preventDefault();
    try {
      await call(form.dataset.method, form.dataset.path, read(form));
      tell(form.dataset.done);
    } catch (error) { tell(error.message); }
  });

  document.addEventListener('click', async ({ target }) => {
    const { post, done, send, pushPage } = target.dataset ?? {};
    if (post) { await call('POST', post); tell(done); refresh(); }
    if (send) { new BroadcastChannel('velmora-links').postMessage(new URL(send, location.href).href); tell('Sent to the open app'); }
    if (pushPage !== undefined) {
      new BroadcastChannel('velmora-push').postMessage(document.querySelector('#push').value);
      tell('The page is on its way to the open app');
    }
  });

  // The frame holds the app's own table of routes. Longer there, it would count as an open app.
  addEventListener('message', ({ data, source }) => {
    const frame = document.querySelector('#route-names');
    if (!frame || source !== frame.contentWindow) return;
    frame.remove();
    const field = document.querySelector('[name=route]');
    const chosen = field.value;
    field.replaceChildren(...data.map((name) => new Option(name)));
    field.value = chosen;
  });

  const refresh = async () => {
    const next = new DOMParser().parseFromString(await (await fetch(location.href)).text(), 'text/html');
    for (const part of document.querySelectorAll('[data-live]')) part.replaceWith(next.getElementById(part.id));
  };
  setInterval(() => { if (!document.hidden) refresh().catch(() => undefined); }, 3000);
`;

/**
 * Formats where the page is rendered, so the hours follow that machine's time zone and not the
 * browser's.
 */
const time = (at: number) => new Date(at).toLocaleTimeString('en', { hour12: false });

/**
 * Shows the last eight mails with the latest entry on top: of eleven mails, the eleventh down to
 * the fourth. slice copies the list before reverse turns it round, so the world's own order is
 * untouched. A mail without a code leaves its place empty, and one without a link gets no anchor.
 * The id must stay, because refresh finds the section by it.
 */
const mails = (world: World) => html`<section class="card" id="mails" data-live>
  <h2>Mails and codes</h2>
  ${
    world.mails.length
      ? html`<ul>
          ${world.mails
            .slice(-8)
            .reverse()
            .map(
              (mail) => html`<li>
                <div class="row"><b>${mail.subject}</b><span class="soft">${time(mail.at)}</span></div>
                <div class="soft">to ${mail.to}</div>
                <div class="row">
                  <span class="code">${mail.code ?? ''}</span>
                  ${mail.link ? html`<a href="${mail.link}" target="velmora">Open the link</a>` : ''}
                </div>
              </li>`,
            )}
        </ul>`
      : html`<p class="soft">No mail yet. Register or reset a password in the app.</p>`
  }
  <p class="soft">Every code is also <code>${masterCode}</code>.</p>
</section>`;

/**
 * Each customer gets one line of marks, from which the empty ones are dropped before joining: a
 * confirmed customer with two-factor, two accounts and one wallet reads "two-factor · 2 accounts ·
 * 1 wallets". Blocking and unblocking post to the same path, so the button doesn't say which is
 * meant; its label comes from blockedFor and changes with the refresh that the script runs after
 * the post.
 */
const customers = (world: World) => html`<section class="card" id="customers" data-live>
  <h2>Customers</h2>
  <p class="soft">The ready ones have the password <code>${seedPassword}</code>.</p>
  <ul>
    ${customersOf(world).all.map(({ user, accounts, wallets, twoFA, blockedFor }) => {
      const marks = [
        user.isEmailConfirmed ? '' : 'email not confirmed',
        twoFA.isActive ? 'two-factor' : '',
        blockedFor ? 'blocked' : '',
        `${accounts.length} accounts`,
        `${wallets.length} wallets`,
      ];
      return html`<li>
        <div class="row">
          <span><b>${user.email}</b><br><span class="soft">${marks.filter(Boolean).join(' · ')}</span></span>
          <button class="small plain" data-post="/customers/${user.userID}/block" data-done="Changed">${blockedFor ? 'Unblock' : 'Block'}</button>
        </div>
      </li>`;
    })}
  </ul>
</section>`;

/**
 * The type rejects a misspelt status at compile time, but it doesn't notice one that is left out,
 * so a status added to ProfileVerificationStatus has to be added here by hand.
 */
const verdicts: ProfileVerificationStatus[] = [
  'VERIFIED',
  'REJECTED',
  'NOT_VERIFIED',
  'IN_PROGRESS',
  'EXPIRATION_DATE_COMING_UP',
  'EXPIRED',
  'INVALID',
];

/**
 * The options have no value attribute, so the visible text is also what the form sends, and it
 * must be the exact word that the receiving path expects. If chosen matches none of the values,
 * nothing is marked and the browser preselects the first.
 */
const options = (values: readonly string[], chosen: string) =>
  values.map((value) => html`<option ${value === chosen ? 'selected' : ''}>${value}</option>`);

/**
 * Saves all the switches at once: the script sends each named field, changed or not. The form
 * isn't live, so a switch that was changed elsewhere after the page was loaded goes back to the
 * value shown here when Save is pressed. The min limits are checked by the browser before the
 * submit event fires. The names must equal those in switches, and "campaigns." in front of a name
 * puts the value into the nested record.
 */
function switchesForm({ switches }: World) {
  // Object.entries widens the keys to string; the cast gives them back their type, so that
  // switches.campaigns[name] compiles below. The labels are made from the keys, with a space
  // before each capital: newYear would read "new year".
  const phases = Object.entries(campaignPhases) as [keyof typeof campaignPhases, string[]][];
  return html`<form class="card" data-method="PATCH" data-path="/switches" data-done="Saved">
    <h2>What the backend decides</h2>
    <label><input type="checkbox" name="isMaintenance" ${switches.isMaintenance ? 'checked' : ''}>Maintenance</label>
    <label><input type="checkbox" name="isOffline" ${switches.isOffline ? 'checked' : ''}>Line cut</label>
    <label><input type="checkbox" name="withdrawalCode" ${switches.withdrawalCode ? 'checked' : ''}>Withdrawals want an e-mailed code</label>
    <label><input type="checkbox" name="transferApproval" ${switches.transferApproval ? 'checked' : ''}>Transfers wait for an approval</label>
    <div class="fields">
      <label>Newest app version <input name="appVersion" value="${switches.appVersion}"></label>
      <label>Calls come from
        <select name="callerCountry">
          ${countriesIn('en').map(
            ({ A3, name }) =>
              html`<option value="${A3}" ${A3 === switches.callerCountry ? 'selected' : ''}>${name}</option>`,
          )}
        </select>
      </label>
      <label>Access token lives (s) <input type="number" min="1" name="accessTokenSeconds" value="${switches.accessTokenSeconds}"></label>
      <label>Next code after (s) <input type="number" min="0" name="resendSeconds" value="${switches.resendSeconds}"></label>
      <label>Accounts of one kind <input type="number" min="0" name="accountLimit" value="${switches.accountLimit}"></label>
    </div>
    <label>Forbidden countries <input name="forbiddenCountries" data-list value="${switches.forbiddenCountries.join(', ')}"></label>
    <div class="fields">
      ${phases.map(
        ([
          name,
          values,
        ]) => html`<label>${name.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`)}
          <select name="campaigns.${name}">${options(values, switches.campaigns[name])}</select></label>`,
      )}
    </div>
    <button>Save</button>
  </form>`;
}

/**
 * Depends on no world, so one built copy serves each rendering. Status and code are number inputs
 * and are sent as numbers, not as text. An empty path or a status outside 200 to 599 is stopped by
 * the browser, and no call is made.
 */
const refusalForm = html`<form class="card" data-method="POST" data-path="/refuse" data-done="The next call is refused">
  <h2>Refuse the next call</h2>
  <label>Path <input name="path" value="/account/v1/accounts" required></label>
  <div class="fields">
    <label>Status <input type="number" name="status" value="500" min="200" max="599"></label>
    <label>Code <input type="number" name="code" value="1"></label>
  </div>
  <label>Message <input name="msg" value="Something is wrong on our side."></label>
  <button>Set</button>
</form>`;

/**
 * These buttons stand outside any form, so the click listener handles them: data-post is the path,
 * called without a body, and data-done the text shown afterwards. The listener looks at the
 * clicked element itself and not at its parents, so a button like this must hold plain text; a
 * click on a nested icon would find no data-post.
 */
const sessions = html`<section class="card">
  <h2>Sessions</h2>
  <div class="actions">
  <button class="plain" data-post="/expire-tokens" data-done="Access tokens are stale">Expire access tokens</button>
  <button class="plain" data-post="/end-sessions" data-done="Everybody is signed out">End all sessions</button>
  </div>
</section>`;

/**
 * Sends no customer and no number: both are settled by the path that is called, so the label has
 * to be kept in step with it.
 */
const moneyHistory = html`<section class="card">
  <h2>Money history</h2>
  <button class="plain" data-post="/long-history" data-done="The history is long now">10,000 transactions for the demo customer</button>
</section>`;

/**
 * Sends the email and a key of popups, not the parameters. customerField is a const declared
 * further down; that works because this function runs after the whole module has loaded. Built as
 * a constant, like refusalForm, it would throw at load.
 */
const popupForm = (
  world: World,
) => html`<form class="card" data-method="POST" data-path="/popup" data-done="It shows at the next unlock">
  <h2>Home popup</h2>
  ${customerField(world)}
  <label>Popup <select name="name">${Object.keys(popups).map((name) => html`<option>${name}</option>`)}</select></label>
  <button>Set</button>
</form>`;

/**
 * Has an action and no data-path, so the script leaves it alone and the browser opens the address,
 * with the fields as its query, in the window named velmora. HomeTab is the sole screen until the
 * hidden frame has posted its list of names; the script then removes the frame, fills the choice
 * and keeps what was selected. Offered are customers who still have the seed password and aren't
 * blocked, so one who has changed the password disappears from the list at the next full load.
 */
const screenForm = (
  world: World,
) => html`<form class="card" action="/api/sandbox/open" target="velmora">
  <h2>Open any screen</h2>
  <label>Screen <select name="route"><option>HomeTab</option></select></label>
  <iframe id="route-names" src="/api/sandbox/open" hidden></iframe>
  <label>As
    <select name="customer">
      ${customersOf(world)
        .all.filter(({ password, blockedFor }) => password === seedPassword && !blockedFor)
        .map(({ user }) => html`<option>${user.email}</option>`)}
    </select>
  </label>
  <div class="fields">
    <label>In <select name="language"><option value="en">English</option><option value="ar">Arabic</option></select></label>
    <label>Parameters <input name="params" placeholder='{"id": 1}'></label>
  </div>
  <p class="soft">The app starts anew, signed in and unlocked. The PIN is <code>2580</code>.</p>
  <button>Open</button>
  </form>`;

/**
 * Reason and comment are sent with any outcome, also with VERIFIED, so the receiving side has to
 * decide when they count.
 */
const verificationForm = (
  world: World,
) => html`<form class="card" data-method="POST" data-path="/verification" data-done="Decided. The profile shows it after a refresh">
  <h2>Identity verification</h2>
  <label>For <select name="email">${customersOf(world).all.map(({ user }) => html`<option>${user.email}</option>`)}</select></label>
  <label>Outcome <select name="status">${options(verdicts, 'VERIFIED')}</select></label>
  <label>Reason <input name="reason" value="The photo is blurry"></label>
  <label>Comment <input name="comment" value="Please take it again in daylight, with all four corners in view."></label>
  <button>Decide</button>
  <p class="soft">VERIFIED and REJECTED answer the request that waits; only a refusal has a reason.</p>
</form>`;

/**
 * Sends the address under the name email, which the forms using it share. The list is as old as
 * the page: somebody who registers later shows up in the live customer card, but here only after a
 * reload.
 */
const customerField = (world: World) =>
  html`<label>For <select name="email">${customersOf(world).all.map(({ user }) => html`<option>${user.email}</option>`)}</select></label>`;

/**
 * Two separate forms share one card. The script reads the form that was submitted, so setting one
 * bonus doesn't touch the other. Note the different field names: status for the first, stage for
 * the second.
 */
const bonusForms = (world: World) => html`<section class="card">
  <h2>Bonuses</h2>
  <form data-method="POST" data-path="/bonus111" data-done="The home tab shows it after a refresh">
    ${customerField(world)}
    <label>Bonus $111 <select name="status">${options(bonus111Statuses, 'ACTIVE')}</select></label>
    <button>Set</button>
  </form>
  <form data-method="POST" data-path="/bonus150" data-done="The home tab shows it after a refresh">
    ${customerField(world)}
    <label>Bonus $150 <select name="stage">${options(bonus150Stages, 'Day 1')}</select></label>
    <button>Set</button>
  </form>
</section>`;

/**
 * The labels read as one sentence down the form. One submit carries both the state of the contest
 * and the standing of one customer in it, so changing just the place also sends the states that
 * are selected at that moment.
 */
const contestForm = (
  world: World,
) => html`<form class="card" data-method="POST" data-path="/contest" data-done="Set. The app shows it when the contest is opened anew">
  <h2>Demo contests</h2>
  <label>Contest <select name="contest">${contestPlans.map(({ name }) => html`<option>${name}</option>`)}</select></label>
  <label>Its state <select name="status">${options(contestStatuses, 'PACS_ACTIVE')}</select></label>
  ${customerField(world)}
  <label>who is <select name="participant">${options(participantStatuses, 'PAPS_ACTIVE')}</select></label>
  <label>whose account is <select name="account">${options(contestAccountStatuses, 'ACCOUNT_INFO_STATUS_ACTIVE')}</select></label>
  <label>at place <input type="number" min="0" name="place" value="3"></label>
  <button>Set</button>
</form>`;

/**
 * The first form sets a campaign and a customer's part in it, the second sends a reason for
 * declining that customer's proofs. An unticked tree is sent as false and not left out. The two
 * campaign names are plain strings that no type checks, written in both forms, so a new name has
 * to be added twice.
 */
const raffleForm = (world: World) => html`<section class="card">
  <h2>Raffle campaigns</h2>
  <form data-method="POST" data-path="/raffle" data-done="Set. The home tab announces New Year after a refresh; Zoroda Zov is switched off in this build: open its screen below">
    <label>Campaign <select name="campaign">${options(['newYear', 'anniversary'], 'newYear')}</select></label>
    <label>is <select name="stage">${options(raffleStages, 'Running')}</select></label>
    ${customerField(world)}
    <label>who is <select name="participant">${options(raffleParticipants, 'Participant')}</select></label>
    <label><input type="checkbox" name="hasTree">A decorated tree</label>
    <button>Set</button>
  </form>
  <form data-method="POST" data-path="/raffle-review" data-done="Declined">
    <label>Proofs under review of <select name="campaign">${options(['newYear', 'anniversary'], 'newYear')}</select></label>
    ${customerField(world)}
    <label>are declined <input name="reason" value="The post can’t be seen by everybody."></label>
    <button>Decline</button>
  </form>
</section>`;

/**
 * The stage belongs to the campaign and participant to the chosen customer; both go out in the
 * same call. The preselected words must occur in their lists, or the browser falls back to the
 * first entry.
 */
const ramadanForm = (
  world: World,
) => html`<form class="card" data-method="POST" data-path="/ramadan" data-done="Set. The home tab shows it after a refresh">
  <h2>Ramadan</h2>
  <label>The campaign <select name="stage">${options(ramadanStages, 'Trading day')}</select></label>
  ${customerField(world)}
  <label>who is <select name="participant">${options(ramadanParticipants, 'Participant')}</select></label>
  <button>Set</button>
</form>`;

/**
 * STATUS_ACTIVE is preselected twice but comes from two lists, one for the contest and one for the
 * participant, so renaming it in one doesn't rename it in the other.
 */
const anniversaryForm = (
  world: World,
) => html`<form class="card" data-method="POST" data-path="/anniversary-contest" data-done="Set. The home tab announces the contest">
  <h2>Anniversary contest</h2>
  <label>Its state <select name="status">${options(anniversaryStatuses, 'STATUS_ACTIVE')}</select></label>
  ${customerField(world)}
  <label>who is <select name="participant">${options(anniversaryParticipantStatuses, 'STATUS_ACTIVE')}</select></label>
  <label>at place <input type="number" min="0" name="place" value="14"></label>
  <label><input type="checkbox" name="hasDeposited" checked>The qualifying deposit is made</label>
  <button>Set</button>
</form>`;

/**
 * The anchor loads the path in the window named velmora, which the other links to the app share,
 * so the same tab is used again. Send makes no request: the script puts the full address on a
 * BroadcastChannel, which reaches pages of the same origin that are listening.
 */
const linkList = html`<section class="card">
  <h2>Links into the app</h2>
  <ul>
    ${links.map(
      (link) => html`<li class="row">
        <a href="${link}" target="velmora">${link}</a>
        <button class="small plain" data-send="${link}" aria-label="Send ${link} to the open app">Send</button>
      </li>`,
    )}
  </ul>
  <p class="soft">A link opens the app anew; “Send” hands it to the app that is already open.</p>
</section>`;

/**
 * The html tag escapes the page, so its tags appear as text in the textarea instead of taking
 * effect here, and the field's value gives them back unescaped. data-push-page has no value and
 * arrives in dataset as an empty string, which is why the script compares it with undefined and
 * doesn't test for truth.
 */
const pushForm = html`<section class="card">
  <h2>Push a page</h2>
  <label>Shown over the open app <textarea id="push" rows="12">${pushPage}</textarea></label>
  <button data-push-page>Push</button>
</section>`;

/**
 * The promo codes are read from promoCodes and follow it; the other sentences are fixed text and
 * must be edited by hand when the behaviour they describe changes.
 */
const paymentHints = html`<section class="card">
  <h2>Payments</h2>
  <p>The providers’ pages ask what shall become of a payment. Coins and cash arrive by themselves within a minute, withdrawals within two.</p>
  <p>Promo codes: ${Object.entries(promoCodes).map(([code, percent]) => html`<code>${code}</code> (+${percent}%) `)}</p>
  <p class="soft">Refused are phone wallets that end in 0000, vouchers that don’t begin with VELMORA, and bank accounts of “Nobody”.</p>
</section>`;

/**
 * Counts just the items of type event, so other items that came in an envelope don't raise the
 * number. The section is live, and the count rises without a reload.
 */
const reports = (world: World) => html`<section class="card" id="reports" data-live>
  <h2>Error reports</h2>
  <p>${errorReportsOf(world).filter(({ type }) => type === 'event').length} received.
    <a href="/api/sandbox/reports">Read them</a>, or the <a href="/api/sandbox/requests">recorded calls</a>.</p>
</section>`;

/**
 * A known popup without parameters gives an empty record, which is truthy, so a caller can tell it
 * from an unknown name by a plain test.
 */
export const popupParams = (name: string) => popups[name];

/** The page at "/api/sandbox". */
export const controlPage = (world: World) =>
  page(
    'Velmora sandbox',
    html`<div class="row"><div><h1>Sandbox</h1><p class="soft">The backend on this machine. <a href="/" target="velmora">Open the app</a></p></div>
        <p role="status" class="soft"></p></div>
      <div class="columns">
        ${mails(world)} ${screenForm(world)} ${customers(world)} ${switchesForm(world)} ${linkList} ${refusalForm}
        ${verificationForm(world)} ${popupForm(world)} ${bonusForms(world)} ${contestForm(world)} ${anniversaryForm(world)} ${raffleForm(world)} ${ramadanForm(world)} ${paymentHints} ${pushForm} ${sessions} ${moneyHistory} ${reports(world)}
      </div>
      <script>${raw(script)}</script>`,
  );
