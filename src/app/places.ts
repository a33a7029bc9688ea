import { type FeaturePlaces, places } from '@/core/home/places';

/**
 * What features add to the home tab, to popups and to campaigns of banners, with their `import()`:
 * nothing of it loads before a banner, a popup or the tab asks for it.
 */
const parts: FeaturePlaces = {
  homeWidgets: {
    newYear: async () =>
      (await import('@/screens/campaigns/yearResults/newYearWidget')).newYearWidget,
    gift: async () => (await import('@/screens/giftShop/giftWidget')).giftWidget,
    allContests: async () =>
      (await import('@/screens/contests/list/allContestsWidget')).allContestsWidget,
    contest: async () =>
      (await import('@/screens/contests/anniversary/anniversaryContestWidget'))
        .anniversaryContestWidget,
    birthday: async () => (await import('@/screens/campaigns/homeCards')).birthdayWidget,
    goldenMay: async () => (await import('@/screens/campaigns/homeCards')).goldenMayWidget,
    ramadan: async () => (await import('@/screens/ramadan/ramadanWidget')).ramadanWidget,
    bonus111: async () => (await import('@/screens/bonus111/bonus111Widget')).bonus111Widget,
    bonus150: async () => (await import('@/screens/bonus150/bonus150Widget')).bonus150Widget,
  },
  popups: {
    bonus150: async () =>
      (await import('@/screens/bonus150/Bonus150EntryBottomSheet')).Bonus150EntryBottomSheet,
  },
  ramadanCampaign: async () => (await import('@/screens/ramadan/ramadanStore')).ramadanStore,
};

Object.assign(places, parts);
