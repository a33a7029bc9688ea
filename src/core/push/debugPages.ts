const look = `
  body { margin: 0; font: 17px/1.4 Manrope, system-ui, sans-serif; text-align: center; }
  h1 { font-size: 24px; margin: 12px 0; }
  p { margin: 0 0 16px; }
  img { display: block; }
`;

const longTexts = [
  'Prices move while you sleep, travel or sit in a meeting. A notification tells you at once when your order was filled, your deposit has arrived or your margin runs low, so that you can act in time.',
  'You choose what we write about, and change it whenever you like in the settings of your phone. This paragraph is long on purpose: the sheet stops below the top of the screen, and its page scrolls.',
]
  .map((text) => `<p class="more">${text}</p>`.repeat(4))
  .join('');

/** An invitation to switch notifications on, as a sheet that talks to the app. */
export const createTaggedPushwooshRichMediaDebugHtml = (isLong = false) => `<!doctype html>
<html lang="en">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="vl_presentation" content="bottom_sheet">
<meta name="vl_dismiss_action" content="not_now">
<style>${look}
  main { padding: 28px 20px; }
  .bell { width: 72px; }
  .more { display: none; }
  .debug-long .more { display: block; }
  button { display: block; width: 100%; margin-top: 10px; padding: 14px; border: 0; border-radius: 4px; background: #f3f0e8; font: inherit; }
  #enable { background: #dbb454; font-weight: 600; }
</style>
</head>
<body class="${isLong ? 'debug-long' : ''}">
<main data-vl-sheet-content>
  <svg class="bell" viewBox="0 0 24 24" fill="#dbb454" stroke="#b38344" aria-hidden="true">
    <path d="M10.3 21a2 2 0 0 0 3.4 0M3.3 15.3A1 1 0 0 0 4 17h16a1 1 0 0 0 .7-1.7C19.4 14 18 12.5 18 8A6 6 0 0 0 6 8c0 4.5-1.4 6-2.7 7.3"/>
  </svg>
  <h1>Never miss a price</h1>
  <p>Switch on notifications and hear at once when the market moves.</p>
  ${longTexts}
  <button id="enable">Enable</button>
  <button data-action="not_now">Later</button>
  <button data-action="never_ask_again">Don’t ask again</button>
</main>
<script>
  function finish(action, details) {
    const payload = { source: 'md1531-debug', ...details };
    Velmora.postMessage(JSON.stringify({ version: 1, type: 'action', action, payload }));
    pushwoosh.closeInApp();
  }
  function flowFor(status) {
    if (status.enabled) return 'already_enabled';
    if (status.canRequest) return 'request_system_permission';
    return status.shouldOpenSettings ? 'open_notification_settings' : 'unavailable';
  }
  function allow(text) {
    let response = {};
    try { response = JSON.parse(text); } catch {}
    const permissionStatus = response.ok && response.result;
    finish('allow_notifications', permissionStatus
      ? { expectedFlow: flowFor(permissionStatus), permissionStatus }
      : {});
  }
  document.getElementById('enable').onclick = () => {
    const request = JSON.stringify({
      version: 1,
      type: 'request',
      requestId: String(Date.now()),
      method: 'notifications.getPermissionStatus',
      params: {},
    });
    if (pushwoosh.getDeviceType() === 3) allow(Velmora.requestSync(request));
    else Velmora.request(request, allow);
  };
  for (const button of document.querySelectorAll('[data-action]')) {
    button.onclick = () => finish(button.dataset.action);
  }
</script>
</body>
</html>`;

const picture = (seed: string, width: number, height: number) =>
  `<img src="https://picsum.photos/seed/${seed}/${width}/${height}" width="${width}" height="${height}" alt="">`;

/** A campaign over the whole screen that knows nothing of the app. */
export const legacyPushwooshRichMediaDebugHtml = `<!doctype html>
<html lang="en">
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="stylesheet" href="https://fonts.googleapis.com/css2?family=Manrope:wght@400;600&display=swap">
<link rel="stylesheet" href="https://cdn.jsdelivr.net/npm/swiper@11/swiper-bundle.min.css">
<style>${look}
  body { padding: 16px; }
  .close { position: absolute; inset: 16px auto auto 16px; font-size: 28px; color: inherit; text-decoration: none; }
  .hero { margin: 40px auto 0; }
  .join { display: block; padding: 14px; border-radius: 4px; background: #dbb454; color: inherit; text-decoration: none; }
</style>
</head>
<body>
<a class="close" href="pushwoosh://close" aria-label="Close">×</a>
<div class="hero">${picture('velmora', 358, 200)}</div>
<h1>A year of trading together</h1>
<p>Thank you for this year.</p>
<p>Here is what your community has done.</p>
<p>Thousands of traders met in our contests.</p>
<p>Look at the pictures of the finals.</p>
<div class="swiper">
  <div class="swiper-wrapper">${Array.from(
    { length: 9 },
    (_, index) => `<div class="swiper-slide">${picture(`final${index}`, 320, 200)}</div>`,
  ).join('')}</div>
  <div class="swiper-button-prev"></div>
  <div class="swiper-button-next"></div>
</div>
<h1>See you next year</h1>
<p>The next season starts in spring.</p>
<p>Follow us to be the first to know.</p>
<a class="join" href="https://www.instagram.com/">Follow us</a>
<script src="https://cdn.jsdelivr.net/npm/swiper@11/swiper-bundle.min.js"></script>
<script>
  new Swiper('.swiper', {
    autoplay: true,
    loop: true,
    spaceBetween: 16,
    speed: 1000,
    navigation: { prevEl: '.swiper-button-prev', nextEl: '.swiper-button-next' },
  });
</script>
</body>
</html>`;
