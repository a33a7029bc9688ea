import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { appState } from '@/core/appState';

export const demo = { email: 'demo@velmora.test', password: 'Velmora2026' };

/** Leaves the device as after a sign-in of the demo customer. */
export async function signInDemo() {
  const answer = await api.login(demo.email, demo.password);
  if (isResponseError(answer)) throw answer;
  const { accessToken, refreshToken } = answer.data.identificationResult;
  appState.set('token', accessToken);
  appState.set('refreshToken', refreshToken);
  appState.set('email', demo.email);
  appState.set('password', demo.password);
}
