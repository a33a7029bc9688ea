import { bannerStore } from '@/core/banners/bannerStore';
import type { HomeWidget } from '@/core/home/places';
import { HomeNewYearWidget } from './HomeNewYearWidget';

/** The year's results on the home tab. */
export const newYearWidget = (): HomeWidget => ({
  render: () => <HomeNewYearWidget />,
  isPresent: () => bannerStore.newYearCards !== undefined,
});
