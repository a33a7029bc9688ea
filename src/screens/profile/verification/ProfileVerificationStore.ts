import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { type PickedDocument, toUploadFile } from '@/components/documents/ChooseUploadTypeSheet';
import { type ApiFieldErrors, isResponseError, isUnanswered } from '@/core/api/apiErrors';
import { lookAfter } from '@/core/api/lookAfter';
import { OrderKey } from '@/core/api/OrderKey';
import { refuse, showErrorToast } from '@/core/api/refuse';
import { httpError } from '@/core/reporting/errors';
import { currentUserStore } from '@/core/session/currentUserStore';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { formatDate, parseDay } from '@/utils/birthDates';
import { addressSanitize, nameSanitize } from '@/utils/validators';
import {
  type ProfileVerificationStatus,
  profileApi,
  type UserProfile,
  type VerificationAnswer,
  type VerificationInformation,
  type VerificationRequestReply,
} from '../profileApi';

const mostDocuments = 5;

/** A document that has run out is replaced by itself: who the customer is, is known. */
const isDocumentEnough = (status?: ProfileVerificationStatus) => status === 'EXPIRED';

/** The form by which a customer proves who they are. */
export class ProfileVerificationStore {
  isInitialLoading = true;
  isSending = false;
  /** The last request, with what became of it. */
  previousVerification?: VerificationAnswer = undefined;
  firstName = '';
  middleName = '';
  lastName = '';
  address = '';
  idNumber = '';
  countryAlpha3?: string = undefined;
  dateOfBirth?: Date = undefined;
  documents: PickedDocument[] = [];
  /** Messages by field of the last refused request. */
  error?: ApiFieldErrors = undefined;
  /** What the form held before the customer changed it. */
  private known = '';
  private readonly requestKey = new OrderKey();
  /** The stored names of documents, by their ids: a request that is sent again brings no new ones. */
  private readonly uploaded = new Map<string, string>();

  constructor() {
    makeAutoObservable<this, 'uploaded'>(
      this,
      {
        previousVerification: observableRef,
        documents: observableRef,
        error: observableRef,
        uploaded: false,
      },
      { autoBind: true },
    );
  }

  /** One entry for each tile that offers to add a document. */
  get addDocumentButtons() {
    const { length } = this.documents;
    if (length >= mostDocuments) return [];
    return length === 0 ? [1, 2] : [1];
  }

  /** Whoever leaves now loses something. */
  get isHalfFilled() {
    if (this.isInitialLoading || this.isSending) return false;
    return this.documents.length > 0 || JSON.stringify(this.information) !== this.known;
  }

  canSend(status?: ProfileVerificationStatus) {
    const { firstName, lastName, dateOfBirth, idNumber, countryAlpha3, documents } = this;
    const isDocumentThere = idNumber !== '' && documents.length > 0;
    const isPersonKnown = !!(firstName && lastName && dateOfBirth && countryAlpha3);
    return isDocumentThere && (isDocumentEnough(status) || isPersonKnown);
  }

  setFirstName(text: string) {
    this.firstName = nameSanitize(text);
  }

  setMiddleName(text: string) {
    this.middleName = nameSanitize(text);
  }

  setLastName(text: string) {
    this.lastName = nameSanitize(text);
  }

  setAddress(text: string) {
    this.address = addressSanitize(text);
  }

  setIdNumber(text: string) {
    this.idNumber = text;
    this.error = this.error && { ...this.error, documentNumber: undefined };
  }

  setCountry(code: string) {
    this.countryAlpha3 = code;
  }

  setDateOfBirth(date: Date) {
    this.dateOfBirth = date;
  }

  addDocument(document: PickedDocument) {
    this.documents = [...this.documents, document];
  }

  deleteDocument({ id }: PickedDocument) {
    this.documents = this.documents.filter((document) => document.id !== id);
  }

  /** Fills the form with what the broker knows. A document that ends wants a new number. */
  async initializeFromProfile(profile: UserProfile) {
    this.fill(profile);
    const status = profile.verification?.status ?? '';
    const isEnding = ['EXPIRED', 'EXPIRATION_DATE_COMING_UP'].includes(status);
    const failure = await this.fetchInformation(!isEnding);
    runInAction(() => {
      this.isInitialLoading = false;
      this.known = JSON.stringify(this.information);
    });
    if (failure) httpError(failure);
  }

  /** Gives the answer; "arrived" when it was lost but the request wasn't; nothing after a failure. */
  async send(
    status?: ProfileVerificationStatus,
  ): Promise<VerificationRequestReply | 'arrived' | undefined> {
    if (this.isSending || !this.canSend(status)) return undefined;
    this.error = undefined;
    this.isSending = true;
    try {
      return await this.uploadAndSend(isDocumentEnough(status));
    } finally {
      runInAction(() => {
        this.isSending = false;
      });
    }
  }

  private async uploadAndSend(isShort: boolean) {
    // What stands on the form now is what is sent, however long the documents take.
    const { documents, information } = this;
    const fileNames = await this.upload(documents);
    if (!fileNames) return undefined;
    if (fileNames.length < documents.length) {
      showErrorToast(translate('failUploadCardImages'));
      return undefined;
    }
    const { documentNumber } = information;
    const request = isShort ? { fileNames, documentNumber } : { ...information, fileNames };
    const answer = await whileSignedIn(
      this.requestKey.send(request, (headers) =>
        'country' in request
          ? profileApi.sendVerificationInformation(currentUserStore.isVerified, request, headers)
          : profileApi.sendVerificationDocument(request, headers),
      ),
    );
    if (!answer) return undefined;
    if (isResponseError(answer)) {
      const shown = await lookAfter(answer, profileApi.fetchVerificationInformation);
      // The last request that the backend has is the one just sent.
      if (shown && String(shown.fileNames) === String(fileNames)) return 'arrived' as const;
      if (!isUnanswered(answer)) this.uploaded.clear();
      const person = isShort ? [] : ['firstName', 'middleName', 'lastName', 'address'];
      refuse(this, answer, 'documentNumber', ...person);
      return undefined;
    }
    runInAction(() => {
      this.documents = [];
    });
    await this.fetchInformation(!isShort);
    return answer.data;
  }

  private get information(): Omit<VerificationInformation, 'fileNames'> {
    return {
      firstName: this.firstName,
      lastName: this.lastName,
      middleName: this.middleName || undefined,
      address: this.address || undefined,
      country: this.countryAlpha3 ?? '',
      documentNumber: this.idNumber,
      dateOfBirth: this.dateOfBirth ? formatDate(this.dateOfBirth, 'yyyy-MM-dd') : '',
    };
  }

  /** Gives the stored names of those that have arrived; nothing after a sign-out. */
  private async upload(documents: readonly PickedDocument[]) {
    for (const document of documents) {
      if (this.uploaded.has(document.id)) continue;
      const answer = await whileSignedIn(
        profileApi.uploadVerificationDocument(toUploadFile(document)),
      );
      if (!answer) return undefined;
      if (!isResponseError(answer)) this.uploaded.set(document.id, answer.data.fileName);
    }
    return documents.flatMap(({ id }) => this.uploaded.get(id) ?? []);
  }

  /** Reads the last request back into the form. Gives the failure, if there is one. */
  private async fetchInformation(withDocumentNumber: boolean) {
    const answer = await whileSignedIn(profileApi.fetchVerificationInformation());
    if (!answer) return undefined;
    const isFailed = isResponseError(answer);
    if (isFailed && answer.response?.status !== 404) return answer;
    // The next request goes by what the customer is then.
    currentUserStore.fetchUser();
    this.take(isFailed ? undefined : answer.data, withDocumentNumber);
    return undefined;
  }

  private take(previous: VerificationAnswer | undefined, withDocumentNumber: boolean) {
    this.documents = [];
    this.previousVerification = previous;
    if (!previous) return;
    this.fill(previous);
    this.address = previous.address ?? '';
    if (withDocumentNumber) this.idNumber = previous.documentNumber ?? '';
  }

  /** Names that the broker knows are taken as they are: only what is typed must be Latin. */
  private fill({
    firstName = '',
    middleName = '',
    lastName = '',
    country,
    dateOfBirth,
  }: Pick<UserProfile, 'firstName' | 'middleName' | 'lastName' | 'country' | 'dateOfBirth'>) {
    Object.assign(this, { firstName, middleName, lastName, countryAlpha3: country });
    this.dateOfBirth = parseDay(dateOfBirth) ?? this.dateOfBirth;
  }
}
