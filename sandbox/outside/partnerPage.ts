/*
 * Builds the partner area as HTML on the server and gives it a browser script that talks to the
 * surrounding app. The script asks for the session tokens, then for the application headers, and
 * with both fetches the user, whose name and ID fill the greeting and the link; a 401 is passed on
 * as SESSION_EXPIRED. Each question carries a fresh requestId, kept in `waiting` until a message
 * whose type ends in _RESPONSE brings the same id back; after five seconds it fails. One click
 * listener serves the buttons by their data attributes.
 */
import { html, raw } from 'hono/html';
import { page } from '../pages.ts';

/**
 * Keyed by the English text itself, so a label is both the default wording and the key. A label
 * changed in the markup but not here shows in English on the Arabic page.
 */
const arabic: Record<string, string> = {
  'Partner area': 'منطقة الشركاء',
  'Partner contest 2026': 'مسابقة الشركاء 2026',
  'Welcome,': 'أهلًا،',
  Clients: 'العملاء',
  'Your place': 'ترتيبك',
  'Reward this month': 'مكافأة هذا الشهر',
  'Your link': 'رابطك',
  'Share on Facebook': 'المشاركة على Facebook',
  'Download the report': 'تنزيل التقرير',
  'Go on in the app': 'المتابعة في التطبيق',
  'Copy trading': 'نسخ التداول',
  Trade: 'التداول',
  Verification: 'التحقق',
  'Trading instruments': 'أدوات التداول',
  'Agreement in a new window': 'الاتفاقية في نافذة جديدة',
  'End the session': 'إنهاء الجلسة',
};

// Speaks with the app as the live page does: JSON texts out, "message" events with JSON texts in.
const script = `
  const waiting = new Map();
  const log = document.querySelector('output');
  const show = (text) => { log.textContent = text + '\\n' + log.textContent; };

  const send = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else window.parent.postMessage(text, '*');
  };
  const ask = (type, payload) => new Promise((resolve, reject) => {
    const requestId = crypto.randomUUID?.() ?? String(Math.random());
    waiting.set(requestId, resolve);
    setTimeout(() => reject(new Error('No answer from the app. This page lives inside it.')), 5000);
    send({ type, requestId, payload });
  });

  window.addEventListener('message', ({ data, source }) => {
    if (typeof data !== 'string' || (source && source !== window.parent)) return;
    let answer;
    try { answer = JSON.parse(data); } catch { return; }
    if (!/_RESPONSE$/.test(answer?.type)) return;
    waiting.get(answer.requestId)?.(answer);
    waiting.delete(answer.requestId);
  });

  async function start() {
    const { payload: { accessToken } } = await ask('REQUEST_SESSION_TOKENS');
    const { payload: { headers } } = await ask('REQUEST_APPLICATION_HEADERS');
    const response = await fetch('/api/user/v1/user', { headers: { ...headers, Authorization: 'Bearer ' + accessToken } });
    if (response.status === 401) return send({ type: 'SESSION_EXPIRED' });
    const { user } = await response.json();
    document.querySelector('#name').textContent = user.firstName + ' ' + user.lastName;
    document.querySelector('#link').value = location.origin + '/user/signup/email?adj_label=partner' + user.userID;
    show('Signed in with the app: ' + Object.keys(headers).join(', '));
  }

  document.addEventListener('click', async ({ target }) => {
    const { message, share } = target.dataset ?? {};
    if (message) send(JSON.parse(message));
    if (share !== undefined) {
      await ask('REQUEST_FACEBOOK_SHARE', { link: document.querySelector('#link').value });
      show('The app answered the share request');
    }
  });
  start().catch((error) => show(error.message));
`;

/**
 * Ends up as JSON in a data-message attribute, so it must hold plain data only. It is sent without
 * a requestId: the script waits for no answer to it.
 */
const downloadFile = (url: string, fileName: string) => ({
  type: 'DOWNLOAD_FILE',
  payload: { url, fileName },
});

/** The partner area, as the app shows it in a frame. */
export function partnerPage(path: string, lang: string, origin: string) {
  // A prefix test, so longer paths such as /user/partner-contest-2026/rules count as the contest
  // too. It switches the heading and the second card, 12 in place of $1,284.60, while the document
  // title stays the same.
  const isContest = path.startsWith('/user/partner-contest-2026');
  // Gives back the text itself unless the language is exactly 'ar' and the table has an entry:
  // 'Clients' stays 'Clients' for 'en', and for 'ar-EG' as well.
  const t = (text: string) => (lang === 'ar' && arabic[text]) || text;
  // html escapes the quotes of the JSON so that they can't end the attribute; the browser undoes
  // this, and the click listener gets text that JSON.parse accepts. Callers pass the English
  // label, as the translation happens here.
  const button = (label: string, message: object) =>
    html`<button class="plain" data-message="${JSON.stringify(message)}">${t(label)}</button> `;
  // The script comes last because it looks up `output` as soon as it runs. raw keeps its quotes
  // and arrows as they are: a script element doesn't decode entities, so escaped code wouldn't
  // parse. The bdi element keeps a left-to-right path from being reordered within Arabic text.
  return page(
    t('Partner area'),
    html`<p class="soft"><bdi>${path}</bdi></p>
      <h1>${t(isContest ? 'Partner contest 2026' : 'Partner area')}</h1>
      <p>${t('Welcome,')} <b id="name"></b></p>
      <div class="grid">
        <section class="card"><p class="soft">${t('Clients')}</p><h1>48</h1></section>
        <section class="card"><p class="soft">${t(isContest ? 'Your place' : 'Reward this month')}</p><h1>${isContest ? '12' : '$1,284.60'}</h1></section>
        <section class="card wide">
          <label>${t('Your link')} <input id="link" dir="ltr" readonly></label>
          <div class="actions"><button data-share>${t('Share on Facebook')}</button>
          ${button('Download the report', downloadFile(`${origin}/api/sandbox/outside/partner-report.csv`, 'partner-report.csv'))}</div>
        </section>
        <section class="card wide">
          <h2>${t('Go on in the app')}</h2>
          <div class="actions">
          ${button('Copy trading', { type: 'open_page', page: 'vuzeduvoz' })}
          ${button('Trade', { type: 'open_page', page: 'trade' })}
          ${button('Verification', { type: 'open_page', page: 'verification' })}
          ${button('Partner area', { type: 'open_page', page: 'ib_area' })}
          ${button('Trading instruments', { type: 'open_external', link: `${origin}/trading-instruments/` })}
          <a class="button plain" href="/client-agreement/" target="_blank">${t('Agreement in a new window')}</a>
          ${button('End the session', { type: 'SESSION_EXPIRED' })}
          </div>
        </section>
      </div>
      <p></p>
      <output class="soft"></output>
      <script>${raw(script)}</script>`,
    { lang },
  );
}
