import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { isGoldenMayPromoEnabled } from '@/core/links/campaignLabels';
import { createNewest } from '@/core/loading/newest';
import { httpError } from '@/core/reporting/errors';
import { onSignOut } from '@/core/session/signOut';
import { bannerApi, type ContentKitBanner } from './bannerApi';

const ramadanBanners = [
  'dashboard.promoRamadan2026Started',
  'dashboard.promoRamadan2026Ended',
] as const;

/** Loads the Ramadan campaign. Its feature puts the real call here. */
export const ramadanCampaign = { fetchInitial: (): unknown => undefined };

/** The promotions that the backend shows to the customer now. */
export class BannerStore {
  static readonly birthBanners = [
    'dashboard.newYear2026Active',
    'dashboard.newYear2026Ended',
    'dashboard.newYear2026Results',
  ];
  static readonly goldenMayBanners = [
    'dashboard.anniversary2026Active',
    'dashboard.anniversary2026Ended',
    'dashboard.anniversary2026Results',
  ];

  /** Nothing before the first fetch. */
  banners?: ContentKitBanner[] = undefined;
  private readonly newest = createNewest();

  constructor() {
    makeAutoObservable<this, 'newest'>(
      this,
      { banners: observableRef, newest: false },
      { autoBind: true },
    );
  }

  get regBonusDashboard() {
    return this.find('dashboard.depositBonus.regBonus');
  }

  get regBonusFull() {
    return this.find('finance.depositBonus.regBonus');
  }

  get depositBonusRegular() {
    return this.find('dashboard.depositBonus.regular');
  }

  get partnerContestBanner() {
    return this.find('dashboard.partnerContest2026');
  }

  get newYearCards() {
    return this.find('dashboard.promoYour2025');
  }

  get birthdayBanner() {
    return this.find(...BannerStore.birthBanners);
  }

  get goldenMayBanner() {
    return isGoldenMayPromoEnabled ? this.find(...BannerStore.goldenMayBanners) : undefined;
  }

  /** The name alone: it tells whether the campaign runs or is over. */
  get ramadanBanner() {
    return this.find(...ramadanBanners)?.name;
  }

  get hasRamadan() {
    return this.ramadanBanner !== undefined;
  }

  async fetchBanners() {
    const isNewest = this.newest.begin();
    const answer = await bannerApi.fetchContestKitBanners();
    if (!isNewest()) return true;
    runInAction(() => {
      this.banners = isResponseError(answer) ? [] : answer.data.items;
    });
    if (this.hasRamadan) ramadanCampaign.fetchInitial();
    return true;
  }

  /** Takes a banner away for good; false when the backend refused. */
  async hideBanner(name: string) {
    const answer = await bannerApi.bannerHide(name);
    if (isResponseError(answer)) return httpError(answer);
    this.fetchBanners();
    return true;
  }

  clear() {
    this.banners = undefined;
  }

  private find(...names: string[]) {
    return this.banners?.find(({ name }) => names.includes(name));
  }
}

export const bannerStore = new BannerStore();

onSignOut(bannerStore.clear);
