import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { places } from '../home/places';
import { bannerStore as store } from './bannerStore';

const path = '/contentkit/v1/banners';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

test('names the running campaigns', async () => {
  const fetchInitial = vi.fn();
  places.ramadanCampaign = async () => ({ fetchInitial });
  onTestFinished(() => {
    places.ramadanCampaign = undefined;
  });
  expect(store.depositBonusRegular).toBeUndefined();
  await store.fetchBanners();
  expect(store.depositBonusRegular?.params).toEqual({ extraDepositPercents: 50 });
  expect(store.hasRamadan).toBe(false);
  expect(fetchInitial).not.toHaveBeenCalled();

  await sandbox.set({
    campaigns: {
      registrationBonus: 'active',
      newYear: 'ended',
      anniversary: 'active',
      ramadan: 'ended',
      yearResults: 'active',
    },
  });
  await store.fetchBanners();
  expect(store.regBonusDashboard?.name).toBe('dashboard.depositBonus.regBonus');
  expect(store.regBonusFull?.name).toBe('finance.depositBonus.regBonus');
  expect(store.birthdayBanner?.name).toBe('dashboard.newYear2026Ended');
  expect(store.newYearCards).toBeDefined();
  expect(store.ramadanBanner).toBe('dashboard.promoRamadan2026Ended');
  await expect.poll(() => fetchInitial).toHaveBeenCalledOnce();
  // That promotion is switched off in this version.
  expect(store.goldenMayBanner).toBeUndefined();
});

test('a hidden banner goes; a refused one stays', async () => {
  await store.fetchBanners();
  expect(await store.hideBanner('dashboard.partnerContest2026')).toBe(true);
  await expect.poll(() => store.partnerContestBanner).toBeUndefined();
  await sandbox.script({ path: '/banners/v1/banner/hide', status: 500 });
  const refused = store.hideBanner('dashboard.depositBonus.regular');
  await pressAlert('cancel');
  expect(await refused).toBe(false);
  expect(store.depositBonusRegular).toBeDefined();
});

test('none is left after a failed load, nor for the next customer', async () => {
  await store.fetchBanners();
  appState.logout();
  expect(store.banners).toBeUndefined();
  await signInDemo();
  await sandbox.script({ path, status: 500 });
  await store.fetchBanners();
  expect(store.banners).toEqual([]);
});
