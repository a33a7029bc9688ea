import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { appState } from '@/core/session/appState';

export const demo = { email: 'demo@velmora.test', password: 'Velmora2026' };

/** Leaves the device as after a sign-in. The sandbox's customers share one password. */
export async function signIn(email: string) {
  const answer = await api.login(email, demo.password);
  if (isResponseError(answer)) throw answer;
  const { accessToken, refreshToken } = answer.data.identificationResult;
  appState.set('token', accessToken);
  appState.set('refreshToken', refreshToken);
  appState.set('email', email);
  appState.set('password', demo.password);
}

export const signInDemo = () => signIn(demo.email);
