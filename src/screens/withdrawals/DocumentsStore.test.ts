/*
 * Checks that uploading card photos stops once the customer who added them has signed out.
 */
import { expect, test } from 'vitest';
import { appState } from '@/core/session/appState';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import cardPicture from '../../icons/all/email.webp';
import { DocumentsStore } from './DocumentsStore';

const path = '/payments-files/v1/card-verification';

test('a sign-out between two photos of a card keeps the second from the next customer', async () => {
  await signIn('demo@velmora.test');
  const store = new DocumentsStore(2);
  for (const name of ['front.webp', 'back.webp']) {
    store.addDocument({ id: cardPicture, name, type: 'photo', isRemote: false });
  }
  // The first upload hangs until `release`, so the sign-out falls between the two photos.
  await sandbox.script({ path, held: 'line', times: 1 });
  const sending = store.sendDocuments();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  appState.logout();
  await signIn('amira@velmora.test');
  await sandbox.release('line');
  expect(await sending).toBeUndefined();
  // Still one request: back.webp was not sent under the second customer's session.
  expect(await sandbox.requests(path)).toHaveLength(1);
});
