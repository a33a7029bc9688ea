import { makeAutoObservable } from 'mobx';
import { type ApiResult, isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { Toggles } from '@/core/loading/Toggles';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { createStopCopying } from '../stopCopying';
import type { CopySubscription, StrategyFullModel, StrategyLink } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';
import { type CounterKind, pendingStrategyCounters } from './pendingStrategyCounters';

export const infoTab = 0;
export const historyTab = 1;

/** How a strategy tells what the customer thinks of it, and how many think so. */
const counters = {
  likes: { flag: 'isLiked', count: 'numLikes', send: vuzeduvozApi.toggleStrategyLike },
  favorites: {
    flag: 'isFavorites',
    count: 'numFavorites',
    send: vuzeduvozApi.toggleFavoriteStrategy,
  },
} as const;

/** As the model has it, or once the customer has turned it. */
function counterOf(model: StrategyFullModel, kind: CounterKind, isTurnedOn?: boolean) {
  const { flag, count } = counters[kind];
  const wasOn = model[flag] === true;
  const isOn = isTurnedOn ?? wasOn;
  return { isOn, count: (model[count] ?? 0) + Number(isOn) - Number(wasOn) };
}

/** The count with what the customer's own press has just changed. */
const countOf = (model: StrategyFullModel, kind: CounterKind) =>
  pendingStrategyCounters.resolve(model.strategyID, kind, counterOf(model, kind));

async function fetchStrategy(strategyID: string): Promise<ApiResult<StrategyFullModel>> {
  const answer = await vuzeduvozApi.fetchInvestorStrategy(strategyID);
  if (isResponseError(answer)) return answer;
  const { data } = answer;
  return {
    ...answer,
    data: {
      ...data,
      numLikes: countOf(data, 'likes'),
      numFavorites: countOf(data, 'favorites'),
    },
  };
}

export function showLikeNotAllowed() {
  toastPresenter({ props: { title: translate('noAllowLikeError'), type: 'warning' } });
}

/** One strategy as an investor sees it. */
export class StrategyDetailStore {
  readonly strategy: Load<StrategyFullModel>;
  readonly stopCopying = createStopCopying({
    refresh: () => this.fetch(),
    running: () => this.fullModel?.subscriptions ?? [],
  });
  activeTab = infoTab;
  /** The backend has refused a like. */
  isLikeForbiddenByServer = false;
  private readonly opinions = new Toggles((kind: CounterKind, isOn) => this.send(kind, isOn));

  constructor(readonly item: StrategyLink) {
    this.strategy = new Load(() => fetchStrategy(item.strategyID));
    makeAutoObservable(this, { stopCopying: false, item: false }, { autoBind: true });
  }

  get fullModel() {
    return this.strategy.data;
  }

  get tabs() {
    return [{ title: 'info' }, { title: 'strategyHistory' }, { title: 'balanceOperations' }];
  }

  /** Only investors like a strategy. */
  get isAllowToLike() {
    return !this.isLikeForbiddenByServer && !!this.fullModel?.subscriptions?.length;
  }

  /** Its trades and balance operations are open to this customer. */
  get hasOpenLists() {
    const { subscriptions, isAvailableListsOperations } = this.fullModel ?? {};
    return !!subscriptions?.length || isAvailableListsOperations === true;
  }

  /** As the customer has turned it last, before the backend has accepted it. */
  counter(model: StrategyFullModel, kind: CounterKind) {
    return counterOf(model, kind, this.opinions.of(kind));
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  fetch() {
    return this.strategy.load();
  }

  async toggleLike() {
    const refusal = await this.toggle('likes');
    if (refusal?.response?.status === 403) {
      this.forbidLikes();
      showLikeNotAllowed();
    } else if (refusal) {
      httpError(refusal);
    }
  }

  async toggleFavorite() {
    const refusal = await this.toggle('favorites');
    if (refusal) httpError(refusal);
  }

  /** True once the backend has the new proportion. */
  async updateProportion({ subscriptionID }: CopySubscription, proportion: number) {
    const answer = await whileSignedIn(
      vuzeduvozApi.updateStrategyProportion(subscriptionID, proportion),
    );
    if (!answer) return false;
    // Also after a failure: the copy may have ended elsewhere, or have the new one all the same.
    this.fetch();
    return !isResponseError(answer) || httpError(answer);
  }

  /** Gives the refusal, if there is one. */
  private async toggle(kind: CounterKind) {
    const { fullModel } = this;
    return fullModel && this.opinions.turn(kind, !this.counter(fullModel, kind).isOn);
  }

  private async send(kind: CounterKind, isOn: boolean) {
    const { flag, count, send } = counters[kind];
    const answer = await whileSignedIn(send(this.item.strategyID, isOn));
    if (!answer || isResponseError(answer)) return answer;
    const { fullModel } = this;
    if (!fullModel) return undefined;
    const counter = counterOf(fullModel, kind, isOn);
    this.strategy.set({ ...fullModel, [flag]: isOn, [count]: counter.count });
    pendingStrategyCounters.remember(fullModel.strategyID, kind, counter);
    return undefined;
  }

  private forbidLikes() {
    this.isLikeForbiddenByServer = true;
  }
}
