import type { RegistrationSocialType } from '@/core/api/apiEnums';
import { authStore } from '@/core/auth/authStore';
import { letIn } from '@/core/auth/letIn';
import { whileCovered } from '@/core/loading/whileCovered';
import { useAppNavigation } from '@/core/navigation/navigation';
import { currentUserStore } from '@/core/session/currentUserStore';

/** Where a customer goes who has just signed in or registered with a provider. */
export function enterWithSocial() {
  const isConfirmed = currentUserStore.currentUser?.isEmailConfirmed === true;
  letIn(isConfirmed ? 'createPin' : 'emailCode');
}

/** Gives what a provider's answer leads to: a sign-in, a new account, or the sign-up form. */
export function useSocialSignIn() {
  const navigation = useAppNavigation();

  async function authorize(token: string) {
    const outcome = await authStore.loginBySocial(token);
    if (outcome === true) return enterWithSocial();
    if (outcome === false) return;
    authStore.socialToken = outcome;
    if (authStore.canRegisterWithSocial() && (await authStore.createAccount())) {
      return enterWithSocial();
    }
    navigation.navigate('SignUpEmailFirstLastNameScreen', { isSocial: true });
  }

  return async function tryToAuthorize(
    socialType: RegistrationSocialType,
    token: string,
    firstName = '',
    lastName = '',
    email = '',
  ) {
    // A provider's page may answer when the customer is coming in another way, or has long come in.
    if (!authStore.isAwaitingSignIn()) return;
    await whileCovered(async () => {
      authStore.setEmail(email);
      authStore.setFirstName(firstName);
      authStore.setLastName(lastName);
      authStore.socialToken = token;
      authStore.socialEmail = email;
      authStore.socialTokenType = socialType;
      await authorize(token);
    });
  };
}
