import { makeAutoObservable } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { places } from '@/core/home/places';
import { isGoldenMayPromoEnabled } from '@/core/links/campaignLabels';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { customerStore } from '@/core/session/signOut';
import { bannerApi, type ContentKitBanner } from './bannerApi';

const ramadanBanners = [
  'dashboard.promoRamadan2026Started',
  'dashboard.promoRamadan2026Ended',
] as const;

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

  private readonly load = new Load(bannerApi.fetchContestKitBanners, { isQuiet: true });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Nothing before the first fetch; none after one that failed. */
  get banners(): ContentKitBanner[] | undefined {
    return this.load.failure ? [] : this.load.data?.items;
  }

  get regBonusDashboard() {
    return this.find('dashboard.depositBonus.regBonus');
  }

  get regBonusFull() {
    return this.find('finance.depositBonus.regBonus');
  }

  get depositContest() {
    return this.find('finance.deposit.anniversary-contest.join');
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
    await this.load.load();
    if (this.hasRamadan) places.ramadanCampaign?.().then((campaign) => campaign.fetchInitial());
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
    this.load.clear();
  }

  private find(...names: string[]) {
    return this.banners?.find(({ name }) => names.includes(name));
  }
}

export const bannerStore = customerStore(new BannerStore());
