import * as LocalAuthentication from 'expo-local-authentication';

export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

const { FINGERPRINT, FACIAL_RECOGNITION } = LocalAuthentication.AuthenticationType;

function kindOf(types: LocalAuthentication.AuthenticationType[]): BiometryType {
  if (types.includes(FINGERPRINT)) return 'TouchID';
  return types.includes(FACIAL_RECOGNITION) ? 'FaceID' : 'Biometrics';
}

export const biometrics = {
  /** Whether a sensor is there and set up, and of which kind. */
  async sensor(): Promise<{ available: boolean; biometryType?: BiometryType }> {
    const [hardware, enrolled, types] = await Promise.all([
      LocalAuthentication.hasHardwareAsync(),
      LocalAuthentication.isEnrolledAsync(),
      LocalAuthentication.supportedAuthenticationTypesAsync(),
    ]);
    return { available: hardware && enrolled, biometryType: kindOf(types) };
  },
  /** The phone's own PIN or pattern does not stand in for a biometric. */
  async prompt({ message, fallbackText }: { message: string; fallbackText: string }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      fallbackLabel: fallbackText,
      disableDeviceFallback: true,
    });
    return result.success;
  },
};
