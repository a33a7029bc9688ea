import { readError } from '@/core/auth/readError';
import { openFirst } from '@/core/links/openFirst';
import { appAnalytics } from '@/platform/appAnalytics';
import { googleSignIn } from '@/platform/googleSignIn';
import { settings } from '@/settings';

const networkFaults = ['INTERNAL_ERROR', 'NETWORK_ERROR'];

const ordinaryCodes = [...Object.values(googleSignIn.statusCodes), '12502', ...networkFaults];

const ordinaryMessages = [
  ...networkFaults.map((name) => `ApiException: ${name}`),
  'Sign-in in progress',
  'previous promise did not settle',
  'AccountNotPresent',
  'getTokens requires a user to be signed in',
  'Failed authentication recovery attempt',
  'user canceled',
  'request timed out',
  'The Internet connection appears to be offline',
  'network connection was lost',
  settings.google.tokenEndpoint,
];

/** Whether a failed sign-in is an ordinary outcome: cancelled, offline, no account, in progress. */
function isExpectedError(error: unknown) {
  const { code, message } = readError(error);
  return (
    (code !== undefined && ordinaryCodes.includes(code)) ||
    networkFaults.includes(message) ||
    ordinaryMessages.some((text) => message.includes(text))
  );
}

export const googleAdapter = {
  storeAdvertising: {
    /** Play services' advertising identifier; none where there are no Play services. */
    getId: async (): Promise<string | undefined> => undefined,
  },
  storeAttribution: {
    getAppToken: (platform?: string) =>
      platform === 'ios' ? settings.adjust.ios : settings.adjust.android,
  },
  storeAnalytics: appAnalytics,
  googleAuth: {
    ...googleSignIn,
    isAvailable: true,
    isExpectedError,
    apiExceptionClassName: 'com.google.android.gms.common.api.ApiException',
    expectedApiExceptionValues: networkFaults,
    expectedAccountExceptionValues: [
      'java.io.IOException AccountNotPresent',
      'java.io.IOException: AccountNotPresent',
      'AccountNotPresent',
    ],
    expectedErrorTextPatterns: [
      'getTokens requires a user to be signed in',
      'Failed authentication recovery attempt',
      'GoogleSignIn: user canceled',
      'The user canceled the authorization attempt',
      settings.google.tokenEndpoint,
    ],
  },
  storeLinks: {
    /** Opens the store page of a package; false when nothing could open it. */
    openDetails: (packageId: string) =>
      openFirst(
        `market://details?id=${packageId}`,
        `${settings.storeWebHost}/store/apps/details?id=${packageId}`,
      ),
  },
};
