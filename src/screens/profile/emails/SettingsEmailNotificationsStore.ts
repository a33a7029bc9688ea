import { makeAutoObservable } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { type EmailSubscription, emailsApi, type UnsubscribeReason } from './emailsApi';

/** The reason that the customer writes themselves. */
export const otherReason = 'other';

function turnOver(names: Set<string>, name: string) {
  if (!names.delete(name)) names.add(name);
}

/** Which letters the customer wants, and why no longer the others. */
export class SettingsEmailNotificationsStore {
  /** The letters as the backend has them. */
  readonly subscriptionsLoad = new Load(emailsApi.fetchSubscription);
  readonly reasonsLoad = new Load(emailsApi.unsubscribeReasons);
  isProcessing = false;
  other = '';
  /** What the customer has turned over since. */
  private switched = new Set<string>();
  private ticked = new Set<string>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get subscriptions(): EmailSubscription[] {
    const known = this.subscriptionsLoad.data?.subscriptions ?? [];
    return known.map((item) => ({
      ...item,
      isActive: item.isActive !== this.switched.has(item.category),
    }));
  }

  get reasons(): UnsubscribeReason[] {
    const known = this.reasonsLoad.data?.items ?? [];
    return known.map((item) => ({
      ...item,
      isActive: item.isActive !== this.ticked.has(item.name),
    }));
  }

  get isOtherTicked() {
    return this.reasons.some(({ name, isActive }) => name === otherReason && isActive);
  }

  /** Some letters that came until now would no longer come. */
  get shouldAskWhyWantToUnsubscribe() {
    const known = this.subscriptionsLoad.data?.subscriptions ?? [];
    return known.some(({ category, isActive }) => isActive && this.switched.has(category));
  }

  /** Where the backend has no reasons to offer, none is needed. */
  get isUnsubscribeEnabled() {
    const { reasons, other } = this;
    const isGiven = reasons.some(({ name, isActive }) => isActive && name !== otherReason);
    return isGiven || other !== '' || reasons.length === 0;
  }

  fetchInitial() {
    this.reasonsLoad.load();
    this.subscriptionsLoad.load();
  }

  setOther(text: string) {
    this.other = text;
  }

  toggleSubscription({ category }: EmailSubscription) {
    turnOver(this.switched, category);
  }

  toggleReason({ name }: UnsubscribeReason) {
    turnOver(this.ticked, name);
  }

  /** True once the backend has the choice. */
  updatePress() {
    return whileProcessing(this, async () => {
      const answer = await whileSignedIn(
        emailsApi.updateSubscriptions({
          subscriptions: this.subscriptions,
          reasons: this.reasons.filter(({ isActive }) => isActive).map(({ name }) => name),
          reasonOther: this.other || undefined,
        }),
      );
      if (!answer) return false;
      return isResponseError(answer) ? httpError(answer) : true;
    });
  }
}
