/*
 * Holds the state of the strategy form, loads what it begins with and sends it to the backend. A
 * strategy passed to the constructor turns on editing: the form is then filled from a fresh copy
 * of it, while a new strategy starts from the list of available accounts. Setters store what is
 * typed and drop the complaint about that field. Sending takes a copy of the form, uploads the
 * picture if necessary and then creates or updates the strategy. The result is true or false, and
 * refusals go through refuse, which has error to fill.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { PickedDocument } from '@/components/documents/ChooseUploadTypeSheet';
import { isSameId } from '@/core/accounts/isSameId';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { BackendId, TransferModel } from '@/core/accounts/types';
import { type ApiFieldErrors, type HttpError, isResponseError } from '@/core/api/apiErrors';
import { lookAfter } from '@/core/api/lookAfter';
import { OrderKey } from '@/core/api/OrderKey';
import { refuse } from '@/core/api/refuse';
import { Load } from '@/core/loading/Load';
import { whileSignedIn } from '@/core/session/signOut';
import { toCopyingItem } from '../copying/copyingTypes';
import type { TraderStrategy } from '../types';
import { isTaken, upTo99 } from '../views/strategyTexts';
import { vuzeduvozApi } from '../vuzeduvozApi';

/**
 * Compared with the end of a link, so the host in front of it doesn't matter.
 */
const defaultPicture = 'vuzeduvoz/default.jpg';

/** The fields that show what the backend has against them. */
const fields = ['title', 'description', 'commission', 'percentCommission'];

/** A strategy's own picture; nothing for the one that all have at first. */
const pictureOf = (imageLink?: string): PickedDocument | undefined =>
  !imageLink || imageLink.endsWith(defaultPicture)
    ? undefined
    : { id: imageLink, name: '', type: 'photo', isRemote: true };

/** What a trader says of a new strategy, or changes of a published one. */
export class CreateStrategyStore {
  /**
   * Loaded for a new strategy only; when editing, initialLoad points to strategyLoad instead.
   */
  private readonly accountsLoad = new Load(vuzeduvozApi.fetchAvailableAccounts);
  /**
   * Exists only when editing, and by that decides what initialLoad and accounts return.
   */
  private readonly strategyLoad?: Load<TraderStrategy>;
  /**
   * The explicit undefined makes the property exist before makeAutoObservable runs, which can only
   * observe what is there.
   */
  selectedAccount?: TransferModel = undefined;
  /** US dollars a month. */
  investorCommission = '';
  percentCommission = '';
  /**
   * The switches are kept apart from the amounts: a ticked box with nothing typed is on, yet
   * doesn't count as a commission.
   */
  commissionEnabled = false;
  percentCommissionEnabled = false;
  strategyName = '';
  strategyDescription = '';
  appearanceFile?: PickedDocument = undefined;
  isAgree = false;
  error?: ApiFieldErrors = undefined;
  /**
   * Kept for the life of the form, so that repeated attempts go through the same key object.
   */
  private readonly orderKey = new OrderKey();
  /** The picture that was sent last, with its name at the backend. */
  private uploaded?: { id: string; fileName: string } = undefined;

  constructor(
    private readonly editStrategy?: TraderStrategy,
    private readonly preselectedAccountID?: BackendId,
  ) {
    if (editStrategy) {
      // The strategy passed in only says which one to fetch; the fields are filled from the
      // answer.
      this.strategyLoad = new Load(() => vuzeduvozApi.fetchTraderStrategy(editStrategy));
    }
    // The reference fields are replaced whole and never changed in place. Private names have to be
    // listed in the type argument, as TypeScript leaves them out of the class's public keys.
    // Binding lets views pass the methods as bare callbacks.
    makeAutoObservable<this, 'strategyLoad' | 'uploaded' | 'editStrategy'>(
      this,
      {
        strategyLoad: false,
        selectedAccount: observableRef,
        appearanceFile: observableRef,
        error: observableRef,
        uploaded: false,
        editStrategy: false,
      },
      { autoBind: true },
    );
  }

  /** What the form begins with. */
  get initialLoad(): Load<unknown> {
    return this.strategyLoad ?? this.accountsLoad;
  }

  /** The strategy as it is published. */
  get originalStrategy() {
    return this.strategyLoad?.data;
  }

  /** Those whose trades may be published; of a published strategy its own. */
  get accounts() {
    // An update is sent with the strategy's ID and no account, so the blank account ID here is
    // never sent. Before anything has loaded the list is empty.
    const own = this.originalStrategy?.copyableAccount;
    const accounts = own ? [{ ...own, accountID: '' }] : (this.accountsLoad.data?.items ?? []);
    return accounts.map(toCopyingItem);
  }

  get isButtonEnabled() {
    // An empty amount parses to NaN, which fails each comparison below and so counts as no
    // commission.
    const percent = Number.parseFloat(this.percentCommission);
    // One of the two is enough: $1 with 0% passes, $0.55 with 0% doesn't. Dollars have no upper
    // limit here, so 5000 enables the button and is left to the backend to refuse.
    const isPaid =
      Number.parseFloat(this.investorCommission) >= 1 || (percent >= 1 && percent <= 99);
    return this.isAgree && this.strategyName !== '' && !!this.selectedAccount && isPaid;
  }

  async fetchInitial() {
    // After a failed load the form stays as it is; the view can call this again to retry.
    if (!(await this.initialLoad.load())) return;
    if (this.editStrategy) {
      this.setEditStrategy();
      return;
    }
    const preselected = this.accounts.find(({ accountID }) =>
      isSameId(accountID, this.preselectedAccountID),
    );
    if (preselected) this.selectAccount(accountTransferModel(preselected));
  }

  /** For each time that the form comes on screen: its accounts show what they hold. */
  lookAgain() {
    if (!this.editStrategy) this.accountsLoad.lookAgain();
  }

  /** Fills the form with what is published, whatever has been changed in it. */
  setEditStrategy() {
    const strategy = this.originalStrategy;
    // Until the strategy has loaded there is nothing to fill in, and the form is left alone.
    if (!strategy) return;
    const { title, description = '', commission, percentCommission } = strategy;
    const [account] = this.accounts;
    // The agreement box isn't shown when editing, but isButtonEnabled still asks for it.
    this.isAgree = true;
    this.strategyName = title;
    this.strategyDescription = description;
    // Each switch has to be set before its amount, which reads it on the next line.
    this.commissionEnabled = isTaken(commission);
    this.investorCommission = this.commissionEnabled ? commission : '';
    this.percentCommissionEnabled = isTaken(percentCommission);
    this.percentCommission = this.percentCommissionEnabled ? percentCommission : '';
    this.selectedAccount = account && accountTransferModel(account);
    this.appearanceFile = pictureOf(strategy.imageLink);
    // The fields above were assigned without their setters, so old complaints have to be dropped
    // here.
    this.error = undefined;
  }

  selectAccount(account: TransferModel) {
    this.selectedAccount = account;
  }

  setCommissionEnabled(isEnabled: boolean) {
    this.commissionEnabled = isEnabled;
    // Emptying the amount keeps a switched-off commission from enabling the button, and clears its
    // complaint too.
    if (!isEnabled) this.setInvestorCommission('');
  }

  setPercentCommissionEnabled(isEnabled: boolean) {
    this.percentCommissionEnabled = isEnabled;
    if (!isEnabled) this.setPercentCommission('');
  }

  setInvestorCommission(dollars: string) {
    this.investorCommission = dollars;
    this.clearError('commission');
  }

  setPercentCommission(percents: string) {
    // Limited before it is stored, so the input shows the limited value: 150 becomes 99.
    this.percentCommission = upTo99(percents);
    this.clearError('percentCommission');
  }

  setStrategyName(text: string) {
    this.strategyName = text;
    this.clearError('title');
  }

  setStrategyDescription(text: string) {
    this.strategyDescription = text;
    this.clearError('description');
  }

  setAppearanceFile(file?: PickedDocument) {
    this.appearanceFile = file;
  }

  setAgree(isAgree: boolean) {
    this.isAgree = isAgree;
  }

  /** True once the strategy is published as the form has it when this begins. */
  createStrategy() {
    this.error = undefined;
    return this.editStrategy
      ? this.updateStrategy(this.editStrategy.strategyID)
      : this.publishStrategy();
  }

  private clearError(field: string) {
    // The object is copied because error is observed by reference; changing it in place would
    // redraw nothing.
    if (this.error?.[field] !== undefined) this.error = { ...this.error, [field]: undefined };
  }

  /** The picture's name at the backend, empty without a picture; nothing when it didn't get there. */
  private async uploadPhoto() {
    const picture = this.appearanceFile;
    // Callers must compare the result with undefined, since the empty string is falsy but means
    // success without a picture.
    if (!picture) return '';
    const { id, name, isRemote } = picture;
    // A picture already at the backend isn't sent again: a link ending in "/sunrise" gives
    // "sunrise".
    if (isRemote) return id.slice(id.lastIndexOf('/') + 1);
    // A second attempt with the same picture reuses the name from the first upload.
    if (this.uploaded?.id !== id) {
      const file = { uri: id, name, type: 'image/jpeg' };
      const answer = await whileSignedIn(vuzeduvozApi.uploadStrategyPreview(file));
      if (!answer) return undefined;
      if (isResponseError(answer)) {
        refuse(this, answer);
        return undefined;
      }
      // Remembered only after success, so a failed upload is tried again next time.
      this.uploaded = { id, fileName: answer.data.fileName };
    }
    return this.uploaded.fileName;
  }

  private async updateStrategy(strategyID: string) {
    // Copied before the upload is awaited, so edits made meanwhile don't slip into this request. A
    // commission that is switched off becomes undefined and drops out of the JSON body.
    const form = {
      title: this.strategyName,
      description: this.strategyDescription,
      commission: this.commissionEnabled ? this.investorCommission : undefined,
      percentCommission: this.percentCommissionEnabled ? this.percentCommission : undefined,
      strategyID,
    };
    const imageName = await this.uploadPhoto();
    if (imageName === undefined) return false;
    const answer = await whileSignedIn(vuzeduvozApi.updateStrategy({ ...form, imageName }));
    if (!answer) return false;
    return !isResponseError(answer) || refuse(this, answer, ...fields);
  }

  private async publishStrategy() {
    // The button already requires an account; this also tells the compiler that there is one.
    if (!this.selectedAccount) return false;
    const form = {
      title: this.strategyName,
      description: this.strategyDescription,
      copyableAccountID: this.selectedAccount.id,
      commission: this.investorCommission,
      percentCommission: this.percentCommission || undefined,
    };
    const imageName = await this.uploadPhoto();
    if (imageName === undefined) return false;
    // The key's headers and the request are made from the same object, so they describe the same
    // order.
    const order = { ...form, imageName };
    const answer = await whileSignedIn(
      vuzeduvozApi.createStrategy(order, this.orderKey.headersFor(order)),
    );
    if (!answer) return false;
    if (!isResponseError(answer)) return true;
    this.orderKey.hearRefusal(answer);
    // A lost answer also arrives as an error. If the strategy turns out to be listed, this counts
    // as success and refuse is never called.
    return (await this.isPublished(answer, order)) || refuse(this, answer, ...fields);
  }

  /** Without an answer the trader's strategies tell whether this one is among them. */
  private async isPublished(
    failure: HttpError,
    { title, copyableAccountID }: { title: string; copyableAccountID: BackendId },
  ) {
    // Listed strategies are compared by account name, so the ID is first traced back to the name
    // shown in the form.
    const account = this.accounts.find((item) => isSameId(item.accountID, copyableAccountID));
    const answer = await lookAfter(failure, vuzeduvozApi.fetchTraderStrategies);
    // Titles are compared without outer spaces. If the list can't be had the result is undefined,
    // and the caller goes on to refuse.
    return answer?.items?.some(
      ({ copyableAccount, ...strategy }) =>
        strategy.title.trim() === title.trim() && copyableAccount?.name === account?.accountName,
    );
  }
}
