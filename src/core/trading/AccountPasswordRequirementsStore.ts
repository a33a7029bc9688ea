import { makeAutoObservable, runInAction } from 'mobx';
import type { AccountPlatform } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { MtPasswordRequirement } from '../api/types';
import { Load } from '../loading/Load';
import { httpError } from '../reporting/errors';
import { whileSignedIn } from '../session/signOut';

/** Whether a password meets a rule. A pattern that is none is met by no password. */
export function isRequirementValid({ regex = '' }: { regex?: string }, password: string) {
  try {
    return new RegExp(regex).test(password);
  } catch {
    return false;
  }
}

/** What the backend wants of a MetaTrader password, and whether the typed one meets it. */
export class AccountPasswordRequirementsStore {
  isGenerating = false;
  /** The password that was tested last. */
  private password = '';
  private refusal?: string = undefined;
  private readonly rules = new Load((platform: AccountPlatform) =>
    api.mtPasswordRequirements(platform),
  );

  /** Nothing is asked for before `fetch`. */
  constructor(public initialPlatform: AccountPlatform = 'PAAP_INVALID') {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** No rules have been answered yet, also when none were asked for. */
  get isLoading() {
    return this.rules.isInitialLoading;
  }

  /** The rules that are listed by name. */
  get items() {
    return this.test(this.rules.data?.items);
  }

  /** The rules that speak up only when they are broken. */
  get requirementWithErrorItems() {
    const { requirementWithErrorItems, itemsWithError } = this.rules.data ?? {};
    return this.test(requirementWithErrorItems ?? itemsWithError);
  }

  get hasRequirements() {
    return this.items.length + this.requirementWithErrorItems.length > 0;
  }

  get isValid() {
    const rules = [...this.items, ...this.requirementWithErrorItems];
    return this.hasRequirements && rules.every(({ isValid }) => isValid);
  }

  /** Stands under the field. */
  get error() {
    if (this.refusal) return this.refusal;
    if (!this.password) return undefined;
    return this.requirementWithErrorItems.find(({ isValid, error }) => !isValid && error)?.error;
  }

  /** Loads the rules of a platform, which judge the last tested password at once. */
  async fetch(platform: AccountPlatform) {
    if (platform === 'PAAP_INVALID') return;
    if (this.rules.isLoading && platform === this.initialPlatform) return;
    this.initialPlatform = platform;
    this.refusal = undefined;
    this.rules.clear();
    await this.rules.load(platform);
  }

  retry() {
    return this.fetch(this.initialPlatform);
  }

  validates(password: string) {
    this.password = password;
    this.refusal = undefined;
  }

  setError(error?: string) {
    this.refusal = error;
  }

  /** Nothing after a failure, which has been shown. */
  async generatePassword() {
    this.isGenerating = true;
    const answer = await whileSignedIn(api.generateAccountMtPassword2(this.initialPlatform));
    runInAction(() => {
      this.isGenerating = false;
    });
    if (!answer) return undefined;
    if (!isResponseError(answer)) return answer.data.password;
    httpError(answer);
  }

  private test(rules: MtPasswordRequirement[] = []) {
    return rules.map((rule) => ({ ...rule, isValid: isRequirementValid(rule, this.password) }));
  }
}
