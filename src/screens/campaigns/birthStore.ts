import { actionBound, computed, makeObservable } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { customerStore, whileSignedIn } from '@/core/session/signOut';
import { birthApi } from './birthApi';
import { CampaignStore, unhurried } from './CampaignStore';
import type { GameInfo, OwnedToy, Toy, TreeToy } from './records';

/** Where a new ornament hangs until somebody drags it. */
const firstPlace = { x: '0.2', y: '0.2' };

const without = ({ participantToyID }: Toy, toys: TreeToy[]) =>
  toys.filter((toy) => toy.participantToyID !== participantToyID);

/** The New Year campaign, whose customers also decorate a tree. */
export class BirthdayStore extends CampaignStore {
  readonly game = new Load(() => this.fetchSavedGame());
  /** Grows with every change of the tree. */
  private changes = 0;
  private saving?: Promise<void> = undefined;

  constructor() {
    super(birthApi, 'BirthdayStore');
    makeObservable(this, {
      gameInfo: computed,
      ornamentLevels: computed,
      isLoadingGame: computed,
      fetchGameInfo: actionBound,
      hangToy: actionBound,
      moveToy: actionBound,
      takeOffToy: actionBound,
    });
  }

  get gameInfo() {
    return this.game.data;
  }

  /** What the customer owns, by the store's level it came from. */
  get ornamentLevels() {
    return ornamentLevelsOf(this.gameInfo);
  }

  get isLoadingGame() {
    return this.game.isLoading;
  }

  /** True after an answer. A failure is shown and leaves what is known. */
  fetchGameInfo() {
    return this.game.load();
  }

  hangToy({ type, participantToyID, level }: OwnedToy) {
    const toy = { type, participantToyID, level };
    const coordinates = { ...firstPlace, modifiedTs: String(Date.now()) };
    this.decorate((toys) => [...toys, { ...toy, coordinates }]);
  }

  /** To this centre, a part of the tree's width and height, and on top of the others. */
  moveToy(moved: TreeToy, x: number, y: number) {
    const coordinates = { ...moved.coordinates, x: String(x), y: String(y) };
    this.decorate((toys) => [...without(moved, toys), { ...moved, coordinates }]);
  }

  async takeOffToy(taken: Toy) {
    this.decorate((toys) => without(taken, toys));
    await this.saving;
    await this.fetchGameInfo();
  }

  override clear() {
    super.clear();
    this.game.clear();
    this.changes = 0;
    this.saving = undefined;
  }

  // The backend tells of the tree as it was saved last.

  protected override async fetchInfo() {
    await this.saving;
    return super.fetchInfo();
  }

  private decorate(change: (toys: TreeToy[]) => TreeToy[]) {
    const { gameInfo, info } = this;
    if (!gameInfo?.christmasTree) return;
    const toys = change(gameInfo.christmasTree.toys ?? []);
    this.game.set(withToys(gameInfo, toys));
    // The page of the contest shows the same tree.
    if (info?.christmasTree) {
      this.campaign.set({ ...info, christmasTree: { ...info.christmasTree, toys } });
    }
    this.changes += 1;
    this.saving ??= this.saveTree();
  }

  /** One call at a time: what changes meanwhile goes out after it. */
  private async saveTree() {
    let saved: number;
    do {
      saved = this.changes;
      const toys = this.gameInfo?.christmasTree?.toys ?? [];
      const answer = await whileSignedIn(birthApi.saveTree(toys));
      if (!answer) return;
      if (isResponseError(answer)) {
        this.saving = undefined;
        httpError(answer);
        await this.fetchGameInfo();
        return;
      }
    } while (saved !== this.changes);
    this.saving = undefined;
  }

  private async fetchSavedGame() {
    await this.saving;
    return unhurried(birthApi.fetchGameInfo());
  }
}

/** A level without ornaments comes without a list of them. */
const ornamentLevelsOf = (game?: GameInfo) =>
  (game?.myOrnaments?.levels ?? []).map(({ value, toys = [] }) => ({ value, toys }));

/** The game with these ornaments on the tree, which are marked among the owned ones. */
function withToys(game: GameInfo, toys: TreeToy[]): GameInfo {
  const hung = new Set(toys.map(({ participantToyID }) => participantToyID));
  const levels = ornamentLevelsOf(game).map(({ value, toys: owned }) => ({
    value,
    toys: owned.map((toy) => ({ ...toy, isHanged: hung.has(toy.participantToyID) })),
  }));
  return { ...game, christmasTree: { ...game.christmasTree, toys }, myOrnaments: { levels } };
}

export const birthStore = customerStore(new BirthdayStore());
