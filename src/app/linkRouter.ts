import { StackActions } from '@react-navigation/native';
import { dismissFittedSheetsAll } from '@/components/sheets/FittedSheet';
import { api } from '@/core/api/Api';
import { type ApiResult, isResponseError } from '@/core/api/apiErrors';
import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';
import { confirmEmailByLink } from '@/core/auth/confirmEmailByLink';
import {
  getRamadanLabel,
  isGoldenMayPromoEnabled,
  keepAdjLabel,
  keepRamadanLabel,
  ramadanLinks,
} from '@/core/links/campaignLabels';
import { createNewest } from '@/core/loading/newest';
import { investorTab, traderTab } from '@/core/navigation/copyTradingTabs';
import { emitter } from '@/core/navigation/emitter';
import {
  navigateToTab,
  rootNavigation as navigation,
  navigationRef,
  type RouteCall,
  type RouteName,
  type TabName,
} from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import type { StrategyLink } from '@/screens/copyTrading/types';
import { isProduction } from '@/settings';
import { getIbAreaPathFromUrl, getQueryParams, getStrategyIdFromUrl } from '@/utils/urls';

interface Link {
  /** The address up to its query; a fragment may follow. */
  path: string;
  /** The same without fragment and end slash. */
  trimmed: string;
  query: Record<string, string>;
}

type Test = (link: Link) => unknown;
type Action = (link: Link) => unknown;

/** The newest link that came while nobody could be let in. It is opened after the sign-in. */
let heldLink: string | undefined;

const releaseHeldLink = () => {
  heldLink = undefined;
};

const isAuthorized = () => localAuthStore.loginState === 'authorized';

/** Takes away what lies over the first screen, and what a profile has open within it. */
function popToFirst() {
  dismissFittedSheetsAll();
  const state = navigationRef.getRootState();
  if (!state || state.routes.length === 1) return;
  navigationRef.dispatch({ ...StackActions.popToTop(), target: state.key });
}

/** Opens a route over the first screen. The signed-out tables drop what only customers may see. */
function open(...[name, params]: RouteCall) {
  popToFirst();
  navigation.navigate(name, params as never);
}

const opens =
  (...call: RouteCall) =>
  () =>
    open(...call);

const opensTab = (tab: TabName, params?: object) => () => {
  popToFirst();
  // The same record would be no news to a tab that has been turned elsewhere since.
  navigateToTab(navigation, tab, params && { ...params });
};

const newest = createNewest();

const topScreen = () => navigationRef.getRootState()?.routes.at(-1)?.key;

/**
 * What a link needs before it can open. Nothing comes after a failure, nor when the customer has
 * opened something else meanwhile, by another link or by hand, or has signed out.
 */
async function load<Answer>(call: () => Promise<ApiResult<Answer>>) {
  const screen = topScreen();
  const answer = await newest.run('', call);
  if (!answer || isResponseError(answer) || topScreen() !== screen) return undefined;
  return answer.data;
}

function confirmEmail({ query: { token } }: Link) {
  releaseHeldLink();
  return token && confirmEmailByLink(token);
}

async function openAccount({ trimmed }: Link) {
  const id = Number(/\/(\d+)[^/]*$/.exec(trimmed)?.[1]);
  if (!id) {
    open('AccountsScreen');
  } else if (isAuthorized()) {
    const details = await load(() => api.fetchAccountDetails(id));
    if (details) open('AccountDetailsScreen', { account: details.accountInfo });
  }
}

function openContest({ trimmed }: Link) {
  const [, contestName] = /.*\/user\/demo-contests\/(.+)/s.exec(trimmed) ?? [];
  if (contestName) open('ContestDetailsScreen', { contest: { contestName } });
}

async function openStrategy({ path }: Link) {
  if (!isAuthorized()) return;
  const strategy = await load(() =>
    request(
      httpV1.get<StrategyLink & { imageLink?: string }>('/vuzeduvoz/v1/strategy', {
        params: { strategyID: getStrategyIdFromUrl(path) },
      }),
    ),
  );
  if (!strategy) return;
  const { strategyID, strategyImageLink, imageLink } = strategy;
  const item = { strategyID, strategyImageLink: strategyImageLink || imageLink };
  open('StrategyDetailScreen', { item });
}

const ramadanScreens: Partial<Record<string, RouteName>> = {
  'dashboard.promoRamadan2026Started': 'RamadanJoinScreen',
  'dashboard.promoRamadan2026Ended': 'RamadanHallOfFrameScreen',
};

function openRamadan() {
  keepRamadanLabel();
  const campaign = ramadanLinks.campaign();
  if (!campaign) return;
  popToFirst();
  const screen = ramadanScreens[campaign.banner ?? ''];
  if (!screen) return;
  navigation.navigate(screen);
  // Otherwise the home tab would open the campaign once more.
  getRamadanLabel();
}

const contains =
  (text: string): Test =>
  ({ path }) =>
    path.includes(text);

const endsWith =
  (...ends: string[]): Test =>
  ({ path }) =>
    ends.some((end) => path.endsWith(end));

const isRecovery = contains('/user/password-recovery/confirm');

/** What each link opens. The first rule that fits takes the link. */
const rules: [Test, Action][] = [
  [
    isRecovery,
    ({ query: { code } }) => code && emitter.emit('recoveryPasswordConfirmationCode', { code }),
  ],
  [endsWith('/user/signup/email/verify'), confirmEmail],
  [contains('/user/accounts'), openAccount],
  [endsWith('/user/dashboard'), opensTab('HomeTab')],
  [
    ({ path }) => getIbAreaPathFromUrl(path),
    ({ path }) => open('IbAreaScreen', { path: getIbAreaPathFromUrl(path) }),
  ],
  [endsWith('/user/profile', '/user/profile#communication_language'), opens('ProfileScreen')],
  ...Object.entries({
    verification: 'verification',
    'verification/success': 'verificationSuccess',
    'verification/progress': 'verificationProgress',
    'change-password': 'changePassword',
    'login-history': 'loginHistory',
  }).map(([end, deeplinkScreen]): [Test, Action] => [
    endsWith(`/user/profile/${end}`),
    opens('ProfileScreen', { deeplinkScreen }),
  ]),
  [
    endsWith(
      ...['deposit', 'withdrawal'].flatMap((side) =>
        ['success', 'pending', 'reject'].map((status) => `/user/${side}/${status}`),
      ),
    ),
    opensTab('PaymentsTab'),
  ],
  [endsWith('/user/deposit'), opens('DepositScreen')],
  [endsWith('/user/withdrawal'), opens('WithdrawScreen')],
  [endsWith('/user/transaction-history'), opens('TransactionsScreen')],
  [
    endsWith('/user/login/email'),
    () => {
      open('SignInScreen');
      releaseHeldLink();
    },
  ],
  [
    endsWith('/user/signup/email'),
    () => {
      open('SignUpEmailFirstLastNameScreen');
      releaseHeldLink();
    },
  ],
  [endsWith('/zuziziro'), opens('ZuziziroScreen', { scrollToGifts: false })],
  [endsWith('/user/social-trading/vuzeduvoz'), opensTab('VuzeduvozTab', { tab: investorTab })],
  [contains('/user/demo-contests'), openContest],
  [
    endsWith('/user/social-trading/vuzeduvoz/trader-area'),
    opensTab('VuzeduvozTab', { tab: traderTab }),
  ],
  [endsWith('/user/year-results-2024'), opens('NewYearScreen')],
  [({ path }) => getStrategyIdFromUrl(path), openStrategy],
  [contains('/user/ramadan2026'), openRamadan],
  [contains('/user/goldenmay_2025'), opens('BirthdayContestScreen')],
  [
    (link) => isGoldenMayPromoEnabled && contains('/user/goldenmay')(link),
    opens('GoldenMayScreen'),
  ],
  [({ trimmed }) => trimmed.endsWith('/user/bonus150'), opens('Bonus150Screen')],
];

function parse(url: string): Link {
  const [path = ''] = url.split('?');
  const [withoutFragment = ''] = path.split('#');
  return { path, trimmed: withoutFragment.replace(/\/$/, ''), query: getQueryParams(url) };
}

/** Opens what a link leads to; false when it leads nowhere in this app. */
export async function handleUrl(url: string, source?: 'internal') {
  if (!isProduction() && source !== 'internal') alert.alert({ title: 'Deeplink', message: url });
  const { adj_label: label } = getQueryParams(url);
  if (label) keepAdjLabel(label);
  return follow(url);
}

async function follow(url: string) {
  const link = parse(url);
  // A recovery is a way in, and takes the place of no link that waits for it.
  if (!isAuthorized() && !isRecovery(link)) heldLink = url;
  const rule = rules.find(([test]) => test(link));
  if (!rule) return false;
  newest.begin();
  await rule[1](link);
  return true;
}

/**
 * The link of a recovery that has started the app finds no screen waiting for its code. Where that was
 * asked for here, the customer goes on with it; otherwise there is another page or phone.
 */
export function passRecoveryOn(url: string) {
  const link = parse(url);
  if (!isRecovery(link) || !link.query.code) return;
  links.tellOtherPages(url);
  const isSignedOut = localAuthStore.loginState === 'unauthorized';
  const email = isSignedOut && appState.getString('recoveryEmail');
  if (email) return open('PasswordRecoveryScreen', { email, code: link.query.code });
  alert.alert({
    title: translate('passwordRecoverTitle'),
    message: translate('recoveryGoesOnElsewhere'),
  });
}

/** For the moment after a sign-in. */
export function openHeldLink() {
  const link = heldLink;
  releaseHeldLink();
  if (link) follow(link);
}
