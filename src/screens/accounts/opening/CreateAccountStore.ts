import { makeAutoObservable, runInAction } from 'mobx';
import type { AccountKind, AccountPlatform } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import type { Tariff, TariffPlatform } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { openAccount } from '@/core/trading/openAccount';
import { log } from '@/platform/log';
import { findIndex } from '@/utils/collections';
import { fixRateAmount, fixRateTitle, fixTariffName, platformToUI } from '@/utils/money';
import { toTitleCase } from '@/utils/toTitleCase';
import { reasonOfKind, reasonOfPlatform, reasonOfTariff } from './unavailability';

const kinds: AccountKind[] = ['PAAT_REAL', 'PAAT_DEMO'];
const kindTitles = { PAAT_REAL: 'ACCOUNT_TYPE_REAL', PAAT_DEMO: 'ACCOUNT_TYPE_DEMO' } as const;

const isOpen = ({ isDisabled }: TariffPlatform) => !isDisabled;

const isEnabledAccountType = (tariff: Tariff) => tariff.platforms.some(isOpen);

/**
 * A new trading account on its way: what is on offer, what the customer has chosen, and the order.
 * Each choice is a position in the list of the moment, -1 for none.
 */
export class CreateAccountStore {
  selectedAccountType = 0;
  selectedTradingPlatform = 0;
  selectedCurrency = 0;
  selectedLeverage = 0;
  isFixRate = false;
  selectedFixRateValue = 0;
  isSwapFree = true;
  initialFundsAmount = '';
  password = '';
  isCreating = false;
  isInitialLoading = true;
  isUnavailableWarningHidden = false;
  private readonly tariffs = {
    PAAT_REAL: new Load(() => api.fetchCreateAccountData('PAAT_REAL')),
    PAAT_DEMO: new Load(() => api.fetchCreateAccountData('PAAT_DEMO')),
  };

  /** A locked kind is the only one that can be opened. */
  constructor(
    public type: AccountKind,
    readonly isKindLocked = false,
  ) {
    makeAutoObservable<this, 'tariffs'>(this, { tariffs: false }, { autoBind: true });
  }

  /** The offers of the present kind could not be loaded. */
  get hasFailed() {
    const { data, failure } = this.tariffs[this.type];
    return data === undefined && failure !== undefined;
  }

  get accountTypes() {
    return this.tariffsOf(this.type);
  }

  private get selectedTariff() {
    return this.accountTypes[this.selectedAccountType];
  }

  get selectedSettings() {
    return this.selectedTariff?.platforms[this.selectedTradingPlatform]?.accountSettings;
  }

  get tradingPlatformsList() {
    const tariff = this.selectedTariff ?? this.accountTypes[0];
    return (tariff?.platforms ?? []).map((platform) => ({
      id: platform.accountPlatform,
      title: platformToUI(platform.accountPlatform),
      disabled: platform.isDisabled,
    }));
  }

  get getSelectedTradingPlatform(): AccountPlatform {
    return this.tradingPlatformsList[this.selectedTradingPlatform]?.id ?? 'PAAP_INVALID';
  }

  get accountTypesList() {
    return this.accountTypes.map((tariff) => ({
      id: tariff.accountType,
      title: toTitleCase(fixTariffName(tariff.name)),
      disabled: !isEnabledAccountType(tariff),
    }));
  }

  get selectedTariffName() {
    return this.selectedTariff?.name;
  }

  get currencies() {
    return this.currencyItems.map(({ currency }) => currency);
  }

  // Either may be missing from what a tariff offers.
  get leverages() {
    return this.selectedSettings?.leverages?.items ?? [];
  }

  private get currencyItems() {
    return this.selectedSettings?.currencies?.items ?? [];
  }

  private get fixRate() {
    return this.currencyItems[this.selectedCurrency]?.fixRate;
  }

  get isFixRateAvailable() {
    return this.fixRate !== undefined;
  }

  get fixRateValues() {
    return this.fixRate?.values ?? [];
  }

  get fixRateTitles() {
    return this.fixRateValues.map(fixRateTitle);
  }

  get fixRateValue() {
    return fixRateAmount(this.fixRateValues[this.selectedFixRateValue]);
  }

  get isSwapFreeAvailable() {
    return this.selectedSettings?.swapFree !== undefined;
  }

  get tabs() {
    return kinds.map((kind) => ({
      title: kindTitles[kind],
      isDisabled: !this.isKindAvailable(kind),
    }));
  }

  get activeTab() {
    return kinds.indexOf(this.type);
  }

  get hasSomeUnavailable() {
    if (this.isUnavailableWarningHidden) return false;
    return this.accountTypes.some(
      (tariff) => !isEnabledAccountType(tariff) || !tariff.platforms.every(isOpen),
    );
  }

  get isCreateAccountButtonEnabled() {
    if (!this.selectedTariff) return false;
    return this.type === 'PAAT_REAL' || this.initialFundsAmount !== '';
  }

  /** Loads what is on offer. False when nothing of the store's kind is. */
  async fetchInitial() {
    this.isInitialLoading = true;
    await Promise.all(kinds.map((kind) => this.tariffs[kind].load()));
    runInAction(() => {
      this.applyKind(this.type);
      this.isInitialLoading = false;
    });
    return this.isKindAvailable(this.type);
  }

  isKindAvailable(kind: AccountKind) {
    return this.isKindLocked ? kind === this.type : this.tariffsOf(kind).some(isEnabledAccountType);
  }

  setActiveTab(index: number) {
    const kind = kinds[index];
    if (kind && kind !== this.type && this.isKindAvailable(kind)) this.applyKind(kind);
  }

  applyKind(kind: AccountKind) {
    this.type = kind;
    this.isUnavailableWarningHidden = false;
    const { defaultTariff } = this.tariffs[kind].data ?? {};
    const enabled = this.accountTypes.filter(isEnabledAccountType);
    const first = enabled.find(({ name }) => name === defaultTariff) ?? enabled[0];
    this.setSelectedAccountType(first ? this.accountTypes.indexOf(first) : -1);
    this.initialFundsAmount = String(this.selectedSettings?.initialBalance?.default ?? '');
  }

  setSelectedAccountType(index: number) {
    this.selectedAccountType = index;
    const tariff = this.selectedTariff;
    if (!tariff || !isEnabledAccountType(tariff)) return;
    const preferred = tariff.platforms.findIndex(
      (platform) => isOpen(platform) && platform.accountPlatform === tariff.defaultPlatform,
    );
    this.selectedTradingPlatform = preferred < 0 ? tariff.platforms.findIndex(isOpen) : preferred;
    log('[CreateAccountStore.setSelectedTariff]', this.selectedTradingPlatform);
    const { currencies, leverages } = this.selectedSettings ?? {};
    this.selectedCurrency = this.currencies.indexOf(currencies?.default ?? '');
    this.selectedLeverage = this.leverages.indexOf(leverages?.default ?? '');
    this.updateSwapFixRate();
  }

  /** Currency and leverage keep their positions. */
  setSelectedTradingPlatform(index: number) {
    this.selectedTradingPlatform = index;
    this.updateSwapFixRate();
  }

  setSelectedCurrency(index: number) {
    log('[CreateAccountStore.setSelectedCurrency]', index);
    this.selectedCurrency = index;
    this.updateSwapFixRate();
  }

  setLeverage(index: number) {
    this.selectedLeverage = index;
  }

  /** Back to what the platform and the currency begin with. */
  updateSwapFixRate() {
    log('[CreateAccountStore.updateSwapFixRate]');
    const { fixRate } = this;
    this.isSwapFree = this.selectedSettings?.swapFree?.default === true;
    this.isFixRate = fixRate?.default === true;
    const wanted = fixRateAmount(fixRate?.defaultValue);
    this.selectedFixRateValue = findIndex(
      this.fixRateValues,
      (value) => wanted !== undefined && fixRateAmount(value) === wanted,
    );
  }

  toggleFixRate() {
    this.isFixRate = !this.isFixRate;
  }

  toggleSwapFree() {
    this.isSwapFree = !this.isSwapFree;
  }

  setSelectedFixRateValue(index: number) {
    log('[CreateAccountStore.setSelectedFixRateValue]', index);
    this.selectedFixRateValue = index;
  }

  setInitialFundsAmount(text: string) {
    log('[CreateAccountStore.setInitialFundsAmount]');
    this.initialFundsAmount = text;
  }

  setPassword(text = '') {
    this.password = text.trim();
  }

  /** Until the kind changes. */
  setUnavailableWarningHidden() {
    this.isUnavailableWarningHidden = true;
  }

  getAccountKindUnavailableReason(index: number) {
    const kind = kinds[index];
    return kind && reasonOfKind(this.tariffsOf(kind));
  }

  getAccountTypeUnavailableReason(index: number) {
    return reasonOfTariff(this.accountTypes[index]);
  }

  getTradingPlatformUnavailableReason(index: number) {
    return reasonOfPlatform((this.selectedTariff ?? this.accountTypes[0])?.platforms[index]);
  }

  /** The new account; nothing after a failure, which has been shown. */
  async createAccount() {
    const tariffName = this.selectedTariffName;
    if (!tariffName || this.isCreating) return undefined;
    this.isCreating = true;
    const account = await openAccount({
      accountType: this.type,
      accountPlatform: this.getSelectedTradingPlatform,
      tariffName,
      leverage: this.leverages[this.selectedLeverage],
      currency: this.currencies[this.selectedCurrency],
      isFixRate: this.isFixRate,
      fixRateValue: this.isFixRate ? this.fixRateValue : undefined,
      isSwapFree: this.isSwapFree,
      initialBalance: this.initialFundsAmount || undefined,
      password: this.password || undefined,
    });
    runInAction(() => {
      this.isCreating = false;
    });
    return account;
  }

  private tariffsOf(kind: AccountKind) {
    return this.tariffs[kind].data?.items ?? [];
  }
}
