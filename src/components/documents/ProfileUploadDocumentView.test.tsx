import { makeAutoObservable } from 'mobx';
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { api } from '@/core/api/Api';
import type { Country } from '@/core/api/types';
import { countryStore } from '@/core/countries/countryStore';
import { currentUserStore } from '@/core/session/currentUserStore';
import { chooseFile, picture } from '@/testing/chooseFile';
import { render } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import type { PickedDocument } from './ChooseUploadTypeSheet';
import { ProfileUploadDocumentView } from './ProfileUploadDocumentView';

class DocumentList {
  addDocumentButtons = [0];
  documents: PickedDocument[];

  constructor(documents: PickedDocument[] = []) {
    this.documents = documents;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  addDocument(document: PickedDocument) {
    this.documents.push(document);
  }

  deleteDocument({ id }: PickedDocument) {
    this.documents = this.documents.filter((item) => item.id !== id);
  }
}

const show = (store: DocumentList) =>
  render(
    <SheetProvider addGlobalSheetView>
      <ProfileUploadDocumentView store={store} />
    </SheetProvider>,
  );

async function choose(source: string, file?: File) {
  await page.getByRole('button', { name: 'Upload a document' }).click();
  await page.getByRole('dialog').getByRole('button', { name: source }).click();
  await chooseFile(file);
}

it('collects photos and scans, and removes them', async () => {
  const store = new DocumentList();
  show(store);
  await choose('Documents', new File(['%PDF'], 'passport.pdf', { type: 'application/pdf' }));
  await expect.element(page.getByText('passport.pdf')).toBeVisible();
  await choose('Photo gallery');
  await choose('Photo gallery', await picture('face.jpg'));
  await expect.element(page.getByRole('img', { name: 'face.jpg' })).toBeVisible();
  expect(store.documents).toMatchObject([
    { name: 'passport.pdf', type: 'document', mimeType: 'application/pdf', isRemote: false },
    { name: 'face.jpg', type: 'photo', mimeType: 'image/jpeg', isRemote: false },
  ]);
  await page.getByRole('button', { name: 'Delete: passport.pdf' }).click();
  expect(store.documents.map(({ name }) => name)).toEqual(['face.jpg']);
});

it('opens the chooser within the press: some browsers open none later', async () => {
  show(new DocumentList());
  await page.getByRole('button', { name: 'Upload a document' }).click();
  const source = page.getByRole('dialog').getByRole('button', { name: 'Photo gallery' });
  await expect.element(source).toBeVisible();
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await source.click();
  await chooseFile();
});

it('keeps what is on the server already', async () => {
  await signInDemo();
  const file = await picture('old.jpg');
  await api.uploadAvatar({ uri: URL.createObjectURL(file), name: 'old.jpg', type: file.type });
  await currentUserStore.fetchUser();
  const id = currentUserStore.currentUser?.avatar ?? '';
  show(new DocumentList([{ id, name: 'old.jpg', type: 'photo', isRemote: true }]));
  await expect.element(page.getByRole('img', { name: 'old.jpg' })).toBeVisible();
  expect(page.getByRole('button', { name: /^Delete/ }).query()).toBeNull();
  const [request] = (await sandbox.requests()).filter(({ path }) => path.startsWith('/pictures/'));
  expect(request?.headers).toMatchObject({ authorization: expect.stringMatching(/^Bearer ./) });
});

it('advises customers from Nigeria', async () => {
  show(new DocumentList());
  await expect.element(page.getByText(/Supported formats/)).toBeVisible();
  const note = page.getByText(/NIN slip/);
  expect(note.query()).toBeNull();
  countryStore.select({ A3: 'NGA' } as Country);
  await expect.element(note).toBeVisible();
});
