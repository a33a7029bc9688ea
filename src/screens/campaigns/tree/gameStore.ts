import { makeAutoObservable } from 'mobx';
import { isUnanswered } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { emitter } from '@/core/navigation/emitter';
import { rootNavigation } from '@/core/navigation/navigation';
import { httpError } from '@/core/reporting/errors';
import { customerStore } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { birthApi } from '../birthApi';
import { birthStore } from '../birthStore';
import type { ChristmasTreeType } from '../records';

const countOwned = (wanted: string) =>
  birthStore.ornamentLevels.flatMap(({ toys }) => toys).filter(({ type }) => type === wanted)
    .length;

function offerTasks() {
  emitter.emit('showBottomSheetAlertData', {
    title: translate('Oops! Not enough points'),
    icon: 'illustration_error',
    scale: 3,
    message: translate('Earn points by trading or completing additional tasks.'),
    buttons: [
      {
        title: translate('To tasks'),
        type: 'secondary',
        onPress: () => rootNavigation.navigate('BirthdayContestScreen', undefined, { pop: true }),
      },
    ],
  });
}

/** What the tree game sells, and what can be done once only in it. */
class GameStore {
  readonly store = new Load(birthApi.fetchStore);
  private levelBefore = 1;
  private ownedBefore = 0;

  readonly joining = new Operation({
    send: (headers, type: ChristmasTreeType) => birthApi.joinGame(type, headers),
    refresh: birthStore.fetchGameInfo,
    isDone: () => birthStore.gameInfo?.isJoined === true,
  });

  /** Brings the tree to its next level. */
  readonly upgrading = new Operation({
    send: (headers) => {
      this.levelBefore = this.treeLevel;
      return birthApi.upgrade(headers);
    },
    // Which level is the next to open may have changed with it.
    refresh: () => Promise.all([birthStore.fetchGameInfo(), this.store.data && this.store.load()]),
    isDone: () => this.treeLevel > this.levelBefore,
  });

  readonly buying = new Operation({
    send: (headers, type: string) => {
      this.bought = type;
      this.ownedBefore = countOwned(type);
      return birthApi.buyToy(type, headers);
    },
    // The second knows how many coins are left.
    refresh: () => Promise.all([birthStore.fetchGameInfo(), birthStore.fetch()]),
    isDone: () => countOwned(this.bought) > this.ownedBefore,
    refuse: (refusal) => {
      const toys = this.store.data?.levels.flatMap((level) => level.toys ?? []);
      const price = toys?.find(({ type }) => type === this.bought)?.price ?? 0;
      const coins = birthStore.info?.participant?.statistics?.points ?? 0;
      if (isUnanswered(refusal) || price <= coins) return httpError(refusal);
      offerTasks();
      return false;
    },
  });
  private bought = '';

  constructor() {
    makeAutoObservable<this, 'levelBefore' | 'ownedBefore' | 'bought'>(this, {
      levelBefore: false,
      ownedBefore: false,
      bought: false,
    });
  }

  get treeLevel() {
    return birthStore.gameInfo?.christmasTree?.level?.current ?? 1;
  }

  clear() {
    this.store.clear();
  }
}

export const gameStore = customerStore(new GameStore());
