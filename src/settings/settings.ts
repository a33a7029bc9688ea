/**
 * Every host, key and token of a build. Nothing else in the code names one.
 *
 * The values below work as they stand: in a browser the app talks to the sandbox that serves it.
 * For a phone build put your own addresses and keys in; none of them is a secret of the broker,
 * they all end up readable in the installed app.
 */

const browser = typeof location !== 'undefined' && typeof document !== 'undefined';

// The sandbox answers on both loopback names. The app keeps the one it was opened on, the web
// cabinet gets the other, so that its pages are a foreign origin to the app as they are on a phone.
const app = browser ? location.origin : 'https://api.velmora.test';
const cabinet = browser
  ? location.origin.replace(/127\.0\.0\.1|localhost/, (name) =>
      name === 'localhost' ? '127.0.0.1' : 'localhost',
    )
  : 'https://velmora.test';
const outside = browser ? `${app}/api/sandbox/outside` : 'https://services.velmora.test';

const staging = (cluster: string) =>
  browser
    ? { api: `${app}/api`, webView: cabinet }
    : {
        api: `https://api-${cluster}.velmora.test/api`,
        webView: `https://cabinet-${cluster}.velmora.test`,
      };

/** "production" in store builds; "development" and others bring the debug tools. */
const environment: string = 'production';

export const settings = {
  environment,

  /** "google" or "huawei": whose services the phone build uses. */
  storeTarget: 'google' as 'google' | 'huawei',

  /** Backend and web cabinet of each environment. `api` ends in "/api", `webView` has no path. */
  endpoints: {
    dev: staging('dev'),
    dev2: staging('dev2'),
    devStage: staging('dev-stage'),
    test: staging('test'),
    test2: staging('test2'),
    prod: { api: `${app}/api`, webView: cabinet },
    bill: staging('bill'),
    bill2: staging('bill2'),
    bill3: staging('bill3'),
  },

  /** Shared strategy links lead to the web cabinet's domain instead of the public site's. */
  domains: { publicSite: 'www.velmora.test', cabinet: 'velmora.test' },

  /** A public page whose body holds "Success" while the internet works. */
  referencePage: `${outside}/success.html`,

  /** MetaTrader: web terminals, and the vendor's pages with the apps. */
  webTerminalDemo: `${outside}/terminal-demo`,
  webTerminalReal: `${outside}/terminal-real`,
  metaTraderDownloads: `${outside}/metatrader`,

  /** Collector of device and user identifiers. */
  analyticsCollector: `${outside}/collector`,

  /** Address of the Graph service that knows the owner of a Facebook token. */
  facebookGraph: `${outside}/graph`,

  /** Facebook's website, on which links are shared. */
  facebookWeb: `${outside}/facebook`,

  /** Store page of a package, for phones without a store app. */
  storeWebHost: `${outside}/store`,

  /** Sent to payment pages as the site that the customer comes from. */
  paymentPageOrigin: 'https://www.velmora.test',
  /** Stands for a saved card that has no picture of its own. */
  defaultCardPicture: `${outside}/logos/card.svg`,
  /** Playlist of last year's Ramadan campaign. */
  ramadanPlaylist: `${outside}/ramadan-playlist`,
  /** What was done for each organization that this year's campaign has helped. */
  ramadanVideos: ['nour-fe', 'ya-ya', 'kanker'].map((name) => `${outside}/ramadan-videos/${name}`),
  /** The ZEPH app in the web's app store. */
  zephStorePage: `${outside}/zeph-store`,
  /** Video that explains copy trading. */
  copyTradingVideo: `${outside}/copy-trading-video`,

  /** Over-the-air texts: address of the distribution and its hash (27 hex digits; empty: off). */
  crowdinOta: { cdn: `${outside}/texts`, hash: '5e0f1d2c3b4a59687766554433a' },

  /** Error reporting. */
  sentryDsn: `${app.replace('://', '://0123456789abcdef0123456789abcdef@')}/1`,

  /** Product analytics. */
  amplitude: { key: 'fedcba9876543210fedcba9876543210', server: `${outside}/amplitude` },

  /** Install attribution: app tokens by platform (12 lower-case letters and digits). */
  adjust: { android: 'velmora1andr', ios: 'velmora1ios0' },

  /** Session recording: project id (10 lower-case letters and digits). */
  clarityProject: 'velmora001',

  /** Support chat. */
  chat: {
    appId: '0123456789abcdef0123456789abcdef0123456789abcdef',
    clientId: 'VelmoraSupportChatClient00000001',
    zendeskUrl: `${outside}/support`,
    botName: 'Velmora',
  },

  /** Takes the customers' letters. */
  customerCareEmail: 'care@velmora.test',

  /** Answers those who were shut out of a contest. */
  supportEmail: 'support@velmora.test',

  /** Sign-in with Google: client ids of the web and the iOS app. */
  google: {
    webClientId: 'velmora-web.apps.test',
    iosClientId: 'velmora-ios.apps.test',
    tokenEndpoint: 'oauth2.googleapis.com/token',
  },

  /**
   * The providers' own sign-in pages, where their codes become tokens, the owner of a token, this
   * app's id with each provider, and the address to which their pages return.
   */
  social: {
    returnPage: browser ? `${outside}/social/return` : 'vltrade://social/return',
    google: {
      page: `${outside}/social/google/authorize`,
      tokenPage: `${outside}/social/google/token`,
      userInfo: `${outside}/social/userinfo`,
    },
    facebook: {
      page: `${outside}/social/facebook/authorize`,
      tokenPage: `${outside}/social/facebook/token`,
      userInfo: `${outside}/social/userinfo`,
      clientId: '100000000000001',
    },
    apple: { page: `${outside}/social/apple/authorize`, clientId: 'test.velmora.app' },
  },

  /** Test accounts, each "e-mail|password" or "e-mail|password|label". Store builds carry none. */
  testAccounts: environment === 'production' ? [] : ['demo@velmora.test|Velmora2026|Demo customer'],
};

export type Settings = typeof settings;
export type EndpointKey = keyof Settings['endpoints'];
