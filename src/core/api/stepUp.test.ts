import { expect, it, vi } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { emitter } from '../navigation/emitter';
import { api } from './Api';
import { withStepUp } from './stepUp';

const path = '/auth/v1/change-password';
const change = () => api.changeUserPassword('Velmora2027', 'PROFILE');

const refuse = (status: number, msg: string) =>
  sandbox.script({ method: 'POST', path, status, body: { msg }, times: 1 });

function hearDemands() {
  const demands: (() => void)[] = [];
  const end = emitter.on('showTwoFAVerifySheet', ({ onSuccess }) => demands.push(onSuccess));
  return { demands, end };
}

it('asks for a second factor as often as the backend does, and repeats the operation', async () => {
  await signInDemo();
  await refuse(403, '2FA required');
  const { demands, end } = hearDemands();
  expect(await withStepUp(change)).toMatchObject({ response: { status: 403 } });
  await refuse(403, '2FA required');
  demands[0]?.();
  await vi.waitFor(() => expect(demands).toHaveLength(2));
  demands[1]?.();
  await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(3));
  end();
  expect(demands).toHaveLength(2);
});

it('knows the refusal by its exact form, or by the name that an operation gives it', async () => {
  const { demands, end } = hearDemands();
  await refuse(403, '2FA required.');
  await withStepUp(change);
  await refuse(400, '2FA required');
  await withStepUp(change);
  await withStepUp(async () => 'error');
  expect(demands).toHaveLength(0);
  await withStepUp(async () => '2fa');
  await withStepUp(async () => ({ type: '2fa' }));
  expect(demands).toHaveLength(2);
  end();
});
