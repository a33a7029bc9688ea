import { NavigationContainer } from '@react-navigation/native';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { getAdjLabel, getRamadanLabel, ramadanLinks } from '@/core/links/campaignLabels';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { attribution } from '@/platform/attribution';
import { deliverLink, links } from '@/platform/links.web';
import { toastHost } from '@/platform/toast';
import { vuzeduvozApi } from '@/screens/copyTrading/vuzeduvozApi';
import { profileApi } from '@/screens/profile/profileApi';
import { environment } from '@/settings';
import { shownAlert } from '@/testing/alerts';
import { render } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { demo, signInDemo } from '@/testing/session';
import app from '../../app.json';
import { DeeplinkHandler } from './DeeplinkHandler';
import { RootNavigator } from './RootNavigator';

const cabinet = 'https://velmora.test';

type Opened = string | [name: string, params: object];

/** The route on top of the root stack, with the parameters it got. */
function opened(): Opened | undefined {
  const route = navigationRef.getRootState()?.routes.at(-1);
  return route?.params ? [route.name, route.params] : route?.name;
}

const shows = (route: Opened, when?: string) =>
  vi.waitFor(() => expect(opened(), when).toEqual(route), { interval: 5 });

async function start(state: LoginState) {
  // Without a session the first refused call would end at the sign-in.
  if (state === 'authorized' && !appState.isLoggedIn) await signInDemo();
  localAuthStore.setLoginState(state);
  render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={() => {}}>
      <RootNavigator />
      <DeeplinkHandler />
    </NavigationContainer>,
  );
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true));
}

/** Time enough for a link to open what it should not. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const answerStrategy = (body: object) =>
  sandbox.script({ path: '/vuzeduvoz/v1/strategy', status: 200, body });

beforeEach(() => {
  vi.spyOn(links, 'getInitial').mockResolvedValue(null);
  ramadanLinks.campaign = () => undefined;
  return () => appState.logout();
});

const tab = (screen: string, params?: object): Opened => ['AppTabs', { screen, params }];
const profile = (deeplinkScreen: string): Opened => ['ProfileScreen', { deeplinkScreen }];
const strategy: Opened = [
  'StrategyDetailScreen',
  { item: { strategyID: '77', strategyImageLink: 'https://pictures.test/77.png' } },
];
const account: Opened = [
  'AccountDetailsScreen',
  { account: expect.objectContaining({ login: '80214467' }) },
];
const contest = (contestName: string): Opened => [
  'ContestDetailsScreen',
  { contest: { contestName } },
];

/**
 * Each link with what it opens for a customer who is signed in. One that is not yet sees the third
 * column at once. Without it nothing opens, the link waits, and opens the second column's screen
 * after the sign-in.
 */
const table: [link: string, signedIn: Opened | 'nothing', signedOut?: Opened][] = [
  ['/user/dashboard', tab('HomeTab')],
  ['/user/accounts', 'AccountsScreen'],
  ['/user/accounts/', 'AccountsScreen'],
  ['/user/accounts/all', 'AccountsScreen'],
  ['/user/accounts/-5', 'AccountsScreen'],
  ['/user/accounts/580214467?from=mail', account],
  ['/user/accounts/580214467/#top', account],
  ['/user/accounts/1', 'nothing'],
  ['/user/partner', ['IbAreaScreen', { path: '/user/partner' }]],
  ['/en/user/partner/payouts/?a=1', ['IbAreaScreen', { path: '/user/partner/payouts' }]],
  ['/user/partner-contest-2026', ['IbAreaScreen', { path: '/user/partner-contest-2026' }]],
  ['/user/profile', 'ProfileScreen'],
  ['/user/profile#communication_language', 'ProfileScreen'],
  ['/user/profile/verification', profile('verification')],
  ['/user/profile/verification/success', profile('verificationSuccess')],
  ['/user/profile/verification/progress', profile('verificationProgress')],
  ['/user/profile/change-password', profile('changePassword')],
  ['/user/profile/login-history', profile('loginHistory')],
  ['/user/deposit', 'DepositScreen'],
  ['/user/deposit/success?id=3', tab('PaymentsTab')],
  ['/user/deposit/pending', tab('PaymentsTab')],
  ['/user/deposit/reject', tab('PaymentsTab')],
  ['/user/withdrawal', 'WithdrawScreen'],
  ['/user/withdrawal/success', tab('PaymentsTab')],
  ['/user/withdrawal/pending', tab('PaymentsTab')],
  ['/user/withdrawal/reject', tab('PaymentsTab')],
  ['/user/transaction-history', 'TransactionsScreen'],
  ['/user/login/email', 'AppTabs', 'SignInScreen'],
  ['/user/signup/email', 'AppTabs', 'SignUpEmailFirstLastNameScreen'],
  ['/zuziziro', ['ZuziziroScreen', { scrollToGifts: false }]],
  ['/user/social-trading/vuzeduvoz', tab('VuzeduvozTab', { tab: 0 })],
  ['/user/social-trading/vuzeduvoz/trader-area', tab('VuzeduvozTab', { tab: 1 })],
  ['/user/social-trading/vuzeduvoz/strategy/77', strategy],
  ['/user/social-trading/vuzeduvoz/all-strategies/strategy/77/stats', strategy],
  ['/user/demo-contests/spring-cup', contest('spring-cup')],
  ['/user/demo-contests/spring-cup/#prizes', contest('spring-cup')],
  ['/user/demo-contests/', 'nothing'],
  ['/user/year-results-2024', 'NewYearScreen'],
  ['/user/ramadan2026', 'RamadanJoinScreen'],
  ['/user/goldenmay_2025', 'BirthdayContestScreen'],
  ['/user/goldenmay', 'nothing'],
  ['/user/bonus150/', 'Bonus150Screen'],
  ['vltrade://user/bonus150', 'Bonus150Screen'],
  // An end slash makes it another address.
  ['/user/dashboard/', 'nothing'],
  ['/news', 'nothing'],
];

// Sixty links, one after the other.
test('what each link opens, signed in and signed out', { timeout: 300_000 }, async () => {
  await answerStrategy({ strategyID: '77', imageLink: 'https://pictures.test/77.png' });
  // Once loaded, the profile opens more, and the strategy asks for more.
  vi.spyOn(vuzeduvozApi, 'fetchInvestorStrategy').mockReturnValue(new Promise(() => {}));
  vi.spyOn(profileApi, 'fetchProfile').mockReturnValue(new Promise(() => {}));
  ramadanLinks.campaign = () => ({ banner: 'dashboard.promoRamadan2026Started' });
  await signInDemo();
  await start('unauthorized');
  for (const [path, signedIn, signedOut] of table) {
    const link = path.startsWith('/') ? cabinet + path : path;
    localAuthStore.setLoginState('unauthorized');
    await shows('Onboarding');
    deliverLink(link);
    await settle();
    expect(opened(), `${path} before the sign-in`).toEqual(signedOut ?? 'Onboarding');

    localAuthStore.setLoginState('authorized');
    const later = signedOut || signedIn === 'nothing' ? 'AppTabs' : signedIn;
    await shows(later, `${path} after the sign-in`);
    await settle();
    expect(opened(), `${path} after the sign-in`).toEqual(later);

    navigationRef.navigate('ChatScreen');
    deliverLink(link);
    const now = signedIn === 'nothing' ? 'ChatScreen' : signedIn;
    await shows(now, `${path} while signed in`);
  }
  // Before the sign-in the backend was not asked for anything.
  const asked = await sandbox.requests('/vuzeduvoz/v1/strategy');
  expect(asked.map(({ query }) => query)).toEqual(Array(4).fill({ strategyID: '77' }));
});

test('Android brings each web link that leads somewhere', () => {
  const patterns = app.expo.android.intentFilters.flatMap(({ data }) =>
    data.flatMap(({ pathPattern }) => pathPattern ?? []),
  );
  const isBrought = (link: string) =>
    patterns.some((pattern) => new RegExp(`^${pattern}$`).test(new URL(link, cabinet).pathname));
  const leading = table.filter(([link, opens]) => link.startsWith('/') && opens !== 'nothing');
  expect(leading.filter(([link]) => !isBrought(link))).toEqual([]);
});

describe('a held link', () => {
  test('is the newest that is no recovery, and opens once', async () => {
    await signInDemo();
    await start('unauthorized');
    deliverLink(`${cabinet}/user/deposit`);
    deliverLink(`${cabinet}/user/withdrawal`);
    deliverLink(`${cabinet}/user/password-recovery/confirm?code=123456`);
    localAuthStore.setLoginState('authorized');
    await shows('WithdrawScreen');
    localAuthStore.setLoginState('askPermissions');
    await shows('StartAskPermissionsScreen');
    localAuthStore.setLoginState('authorized');
    await shows('AppTabs');
    await settle();
    expect(opened()).toBe('AppTabs');
  });

  test('opens nothing of a customer who has left meanwhile', async () => {
    await signInDemo();
    await start('authorized');
    await sandbox.script({ path: '/account/v1/account', held: 'details' });
    deliverLink(`${cabinet}/user/accounts/580214467`);
    await vi.waitFor(async () =>
      expect(await sandbox.requests('/account/v1/account')).toHaveLength(1),
    );
    appState.logout();
    await signInDemo();
    localAuthStore.setLoginState('authorized');
    await sandbox.release('details');
    await settle();
    expect(opened()).toBe('AppTabs');
  });
});

describe('a link that waits for the backend', () => {
  /** Taps the link of an account, which the backend keeps for itself until `account` is released. */
  async function tapSlowLink() {
    await start('authorized');
    await sandbox.script({ path: '/account/v1/account', held: 'account' });
    deliverLink(`${cabinet}/user/accounts/580214467`);
    await vi.waitFor(async () =>
      expect(await sandbox.requests('/account/v1/account')).toHaveLength(1),
    );
  }

  test('closes nothing that the customer has opened meanwhile', async () => {
    await tapSlowLink();
    navigationRef.navigate('ChatScreen');
    await sandbox.release('account');
    await settle();
    expect(opened()).toBe('ChatScreen');
  });

  test('gives way to a newer one', async () => {
    await tapSlowLink();
    const answer = { status: 200, body: { strategyID: '77' }, held: 'strategy' };
    await sandbox.script({ path: '/vuzeduvoz/v1/strategy', ...answer });
    deliverLink(`${cabinet}/user/social-trading/vuzeduvoz/strategy/77`);
    await sandbox.release('account');
    await settle();
    expect(opened()).toBe('AppTabs');
    await sandbox.release('strategy');
    await shows(['StrategyDetailScreen', { item: { strategyID: '77' } }]);
  });
});

test('a recovery goes on in the page that waits for its code', async () => {
  const link = `${cabinet}/user/password-recovery/confirm?code=123456`;
  const heard: string[] = [];
  const otherPage = new BroadcastChannel('velmora-links');
  otherPage.onmessage = ({ data }) => heard.push(data);
  onTestFinished(() => otherPage.close());
  vi.spyOn(links, 'getInitial').mockResolvedValue(link);
  await start('unauthorized');
  const alert = await shownAlert();
  expect(alert.message).toMatch('go back to the page where you asked for it');
  alert.close();
  await expect.poll(() => heard).toEqual([link]);
  // What comes from another page stays here: else they would call it out to each other for ever.
  deliverLink(link);
  await settle();
  expect(heard).toEqual([link]);
});

test('who is signed in where the recovery mail is read is told where it goes on', async () => {
  await signInDemo();
  const link = `${cabinet}/user/password-recovery/confirm?code=123456`;
  vi.spyOn(links, 'getInitial').mockResolvedValue(link);
  await start('authorized');
  expect((await shownAlert()).message).toMatch('go back to the page where you asked for it');
});

test('a recovery link brings its code', async () => {
  const codes: string[] = [];
  onTestFinished(emitter.on('recoveryPasswordConfirmationCode', ({ code }) => codes.push(code)));
  await start('unauthorized');
  deliverLink(`${cabinet}/user/password-recovery/confirm?email=a%40b.test&code=12%2034`);
  deliverLink(`${cabinet}/user/password-recovery/confirm?code=`);
  expect(codes).toEqual(['12 34']);
});

describe('the link of a confirmation mail', () => {
  /** Registers a customer, who stays signed in, and gives the link that came by mail. */
  async function register(email: string) {
    const answer = await api.createUser({ firstName: 'Ann', lastName: 'Lee', email });
    if (isResponseError(answer)) throw answer;
    appState.set('token', answer.data.identificationResult.accessToken);
    await currentUserStore.fetchUser();
    await api.sendEmailConfirmationRequest(email);
    const link = (await sandbox.mails()).findLast(({ to }) => to === email)?.link;
    if (!link) throw new Error('No mail with a link came');
    return link;
  }

  /** Anybody may have sent the link to a phone where nobody is signed in: the app asks first. */
  async function answerSignIn(id: string) {
    const question = await shownAlert();
    expect(question).toMatchObject({ title: 'Sign in', message: 'ann@velmora.test' });
    expect(appState.isLoggedIn).toBe(false);
    question.close(id);
  }

  const toast = () => toastHost.shown?.props;
  const activated = { title: 'The link has been activated', type: 'success' };

  test.each(['emailCode', 'unauthorized'] as const)(
    'lets its customer go on from "%s"',
    async (state) => {
      const link = await register('ann@velmora.test');
      if (state === 'unauthorized') appState.logout();
      await start(state);
      deliverLink(link);
      if (state === 'unauthorized') await answerSignIn('signIn');
      await vi.waitFor(() => expect(localAuthStore.loginState).toBe('createPin'));
      expect(currentUserStore.currentUser).toMatchObject({ isEmailConfirmed: true });
      expect(appState.getBoolean('emailConfirmed')).toBe(true);
      expect(toast()).toMatchObject(activated);
    },
  );

  test('takes nothing over from a registration of somebody else that failed', async () => {
    const link = await register('ann@velmora.test');
    appState.logout();
    appState.set('email', demo.email);
    appState.setPassword(demo.password);
    await start('unauthorized');
    deliverLink(link);
    await answerSignIn('signIn');
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('createPin'));
    await sandbox.endSessions();
    await currentUserStore.fetchUser();
    expect(appState.isLoggedIn).toBe(false);
    expect(currentUserStore.currentUser).toBeUndefined();
  });

  test('signs nobody in who declines', async () => {
    const link = await register('ann@velmora.test');
    appState.logout();
    await start('unauthorized');
    toastHost.shown = undefined;
    deliverLink(link);
    await answerSignIn('cancel');
    await vi.waitFor(() => expect(toast()).toMatchObject(activated));
    expect(appState.isLoggedIn).toBe(false);
    expect(localAuthStore.loginState).toBe('unauthorized');
  });

  test('that its customer can not use signs nobody in', async () => {
    const link = await register('ann@velmora.test');
    appState.logout();
    await start('unauthorized');
    toastHost.shown = undefined;
    await sandbox.script({ path: '/user/v1/user', status: 403 });
    deliverLink(link);
    await vi.waitFor(() => expect(toast()).toMatchObject({ type: 'error' }));
    expect(localAuthStore.loginState).toBe('unauthorized');
  });

  test('leaves another customer signed in', async () => {
    const link = await register('ann@velmora.test');
    appState.logout();
    await signInDemo();
    await currentUserStore.fetchUser();
    await start('authorized');
    const token = appState.getString('token');
    toastHost.shown = undefined;
    deliverLink(link);
    await vi.waitFor(() => expect(toast()).toMatchObject(activated));
    expect(appState.getString('token')).toBe(token);
    expect(appState.getBoolean('emailConfirmed')).toBe(false);
    expect(localAuthStore.loginState).toBe('authorized');
    expect(currentUserStore.currentUser?.email).toBe('demo@velmora.test');
  });

  test('is not called expired during maintenance', async () => {
    const link = await register('ann@velmora.test');
    appState.logout();
    await start('unauthorized');
    await sandbox.maintenance(true);
    deliverLink(link);
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('maintenance'));
    await settle();
    expect(localAuthStore.loginState).toBe('maintenance');
  });

  test.each([
    ['was used before', { status: 400, body: { msg: 'email already confirmed' } }, activated.title],
    ['got no answer', { drop: 'before' as const }, 'Something went wrong'],
  ])('that %s says so', async (_, script, title) => {
    await start('unauthorized');
    toastHost.shown = undefined;
    await sandbox.script({ method: 'POST', path: '/auth/v1/confirm-email', ...script });
    deliverLink(`${cabinet}/user/signup/email/verify?token=t`);
    await vi.waitFor(() => expect(toast()).toMatchObject({ type: 'error', title }));
    expect(localAuthStore.loginState).toBe('unauthorized');
  });

  test('tells when it has expired', async () => {
    const link = `${cabinet}/user/signup/email/verify?token=old`;
    await start('unauthorized');
    deliverLink(link);
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('expiredLink'));

    // Signed in counts, also where the customer's record could not be loaded.
    await signInDemo();
    localAuthStore.setLoginState('serverUnavailable');
    deliverLink(link);
    await vi.waitFor(() => expect(toast()).toMatchObject({ type: 'error' }));
    expect(localAuthStore.loginState).toBe('serverUnavailable');
  });
});

describe('the Ramadan link', () => {
  test.each([
    { banner: undefined, isLoaded: false, opens: 'ChatScreen', leaves: true },
    { banner: 'dashboard.promoRamadan2026Started', opens: 'RamadanJoinScreen', leaves: false },
    { banner: 'dashboard.promoRamadan2026Ended', opens: 'RamadanHallOfFrameScreen', leaves: false },
    { banner: undefined, opens: 'AppTabs', leaves: true },
  ])('with banner $banner opens $opens', async ({ banner, isLoaded = true, opens, leaves }) => {
    ramadanLinks.campaign = () => (isLoaded ? { banner } : undefined);
    await start('authorized');
    navigationRef.navigate('ChatScreen');
    deliverLink(`${cabinet}/user/ramadan2026`);
    await shows(opens);
    // The home tab opens what the link could not.
    expect(getRamadanLabel()).toBe(leaves);
    expect(getRamadanLabel()).toBe(false);
  });
});

describe('a link', () => {
  test('leaves its partner label for one registration, whatever it opens', async () => {
    await start('unauthorized');
    deliverLink(`${cabinet}/news?adj_label=partner%2042`);
    expect(getAdjLabel()).toBe('partner 42');
    expect(getAdjLabel()).toBeUndefined();
  });

  test('tapped inside the app tells whether it led somewhere', async () => {
    await start('authorized');
    const handled: Promise<boolean>[] = [];
    for (const path of ['/user/deposit', '/news']) {
      emitter.emit('openAppLink', {
        url: cabinet + path,
        onHandling: (outcome) => handled.push(outcome),
      });
    }
    expect(await Promise.all(handled)).toEqual([true, false]);
  });

  test('is shown to developers', async () => {
    environment.environment = 'development';
    onTestFinished(() => {
      environment.environment = 'production';
    });
    await start('authorized');
    deliverLink(`${cabinet}/user/deposit?a=1`);
    const alert = await shownAlert();
    expect(alert).toMatchObject({ title: 'Deeplink', message: `${cabinet}/user/deposit?a=1` });
    alert.close();
  });

  test('that started the app opens, and the attribution service gets no secrets', async () => {
    const openLink = vi.spyOn(attribution, 'openLink');
    const link = `${cabinet}/user/deposit?token=t1&a=1&code=c1#x`;
    vi.spyOn(links, 'getInitial').mockResolvedValue(link);
    await start('authorized');
    await shows('DepositScreen');
    expect(openLink.mock.calls).toEqual([[`${cabinet}/user/deposit?token=&a=1&code=`]]);
  });

  test('of an advertisement waits for the first screen', async () => {
    emitter.emit('adjustDeferredDeeplink', { url: `${cabinet}/user/deposit` });
    emitter.emit('adjustDeferredDeeplink', { url: `${cabinet}/user/withdrawal` });
    await start('authorized');
    await shows('WithdrawScreen');
    emitter.emit('adjustDeferredDeeplink', { url: `${cabinet}/user/deposit` });
    await shows('DepositScreen');
  });
});
