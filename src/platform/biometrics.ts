import * as LocalAuthentication from 'expo-local-authentication';

export type BiometryType = 'face' | 'fingerprint';

const { AuthenticationType } = LocalAuthentication;

export const biometrics = {
  /** Whether a sensor is there and set up, and of which kind. */
  async sensor(): Promise<{ available: boolean; biometryType?: BiometryType }> {
    const [hardware, enrolled, types] = await Promise.all([
      LocalAuthentication.hasHardwareAsync(),
      LocalAuthentication.isEnrolledAsync(),
      LocalAuthentication.supportedAuthenticationTypesAsync(),
    ]);
    return {
      available: hardware && enrolled,
      biometryType: types.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face',
    };
  },
  async prompt({ message, fallbackText }: { message: string; fallbackText: string }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      fallbackLabel: fallbackText,
    });
    return result.success;
  },
};
