import { defaultStore } from './keyValueStore';

export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

const entry = 'webBiometricCredential';
const challenge = () => crypto.getRandomValues(new Uint8Array(32));
// Browsers give passkeys to names only, never to an address of numbers.
const isNamed = () => !/^[\d.]+$|:/.test(location.hostname);
const toBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

async function register() {
  const credential = (await navigator.credentials.create({
    publicKey: {
      challenge: challenge(),
      rp: { name: 'Velmora' },
      user: { id: challenge(), name: 'Velmora', displayName: 'Velmora' },
      pubKeyCredParams: [
        { type: 'public-key', alg: -7 },
        { type: 'public-key', alg: -257 },
      ],
      authenticatorSelection: {
        authenticatorAttachment: 'platform',
        userVerification: 'required',
      },
    },
  })) as PublicKeyCredential | null;
  if (!credential) return false;
  defaultStore.set(entry, btoa(String.fromCharCode(...new Uint8Array(credential.rawId))));
  return true;
}

/** The device's own user verification, reached through a passkey of this page. */
export const biometrics = {
  async sensor(): Promise<{ available: boolean; biometryType?: BiometryType }> {
    const available =
      isNamed() &&
      'PublicKeyCredential' in window &&
      (await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable());
    return { available, biometryType: 'Biometrics' };
  },
  async prompt(_texts: { message: string; fallbackText: string }) {
    const stored = defaultStore.getString(entry);
    if (!stored) return register();
    const assertion = await navigator.credentials.get({
      publicKey: {
        challenge: challenge(),
        userVerification: 'required',
        allowCredentials: [{ type: 'public-key', id: toBytes(stored) }],
      },
    });
    return assertion !== null;
  },
};
