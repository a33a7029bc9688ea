import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { type PickedDocument, toUploadFile } from '@/components/documents/ChooseUploadTypeSheet';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { whileSignedIn } from '@/core/session/signOut';

/** The photos that prove a bank card. */
export class DocumentsStore {
  isSending = false;
  documents: PickedDocument[] = [];
  /** The backend's names of those that have arrived, which are not sent again. */
  private readonly fileNames = new Map<PickedDocument, string>();

  constructor(private readonly maxCount: number) {
    makeAutoObservable<this, 'fileNames'>(
      this,
      { documents: observableRef, fileNames: false },
      { autoBind: true },
    );
  }

  get isComplete() {
    return this.documents.length === this.maxCount;
  }

  /** The sides of the card that are still to be added. */
  get addDocumentButtons(): ('front' | 'back')[] {
    if (this.isComplete) return [];
    return this.documents.length === 0 ? ['front', 'back'] : ['back'];
  }

  addDocument(document: PickedDocument) {
    if (!this.isComplete) this.documents = [...this.documents, document];
  }

  deleteDocument({ id }: PickedDocument) {
    this.documents = this.documents.filter((document) => document.id !== id);
  }

  /** Gives the backend's names; nothing when a document has not arrived. */
  async sendDocuments() {
    const { documents, fileNames } = this;
    this.isSending = true;
    for (const document of documents) {
      if (!fileNames.has(document) && !(await this.send(document))) break;
    }
    runInAction(() => {
      this.isSending = false;
    });
    const names = documents.flatMap((document) => fileNames.get(document) ?? []);
    return names.length === documents.length ? names : undefined;
  }

  /** False after a sign-out: what is left would go to the next customer. */
  private async send(document: PickedDocument) {
    const answer = await whileSignedIn(api.uploadCardPhoto(toUploadFile(document)));
    if (answer && !isResponseError(answer)) this.fileNames.set(document, answer.data.fileName);
    return answer !== undefined;
  }
}
