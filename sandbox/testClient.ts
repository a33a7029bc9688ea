import type { IdentificationAnswer } from '../src/core/api/types.ts';

export interface Answer<Body> {
  status: number;
  body: Body;
}

/** Calls the backend as the app does, without any of the app. */
export async function call<Body = { msg?: string }>(
  method: string,
  path: string,
  { token, body, key }: { token?: string; body?: object; key?: string } = {},
): Promise<Answer<Body>> {
  const headers = new Headers({ 'Content-Type': 'application/json' });
  if (token) headers.set('Authorization', token.includes(' ') ? token : `Bearer ${token}`);
  if (key) headers.set('Idempotency-Key', key);
  const response = await fetch(`/api${path}`, {
    method,
    headers,
    body: body && JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
}

export async function signIn(email: string, password = 'Velmora2026') {
  const token = `Basic ${btoa(`${email}:${password}`)}`;
  const answer = await call<IdentificationAnswer>('GET', '/auth/v1/login-by-email', { token });
  return answer.body.identificationResult;
}
