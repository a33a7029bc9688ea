import type { HomeWidget } from '@/core/home/places';
import { GiftWidgetView } from './GiftWidgetView';
import { giftStore } from './giftStore';

/** The gift shop's place on the home tab. */
export const giftWidget = (): HomeWidget => ({
  render: () => <GiftWidgetView />,
  refresh: giftStore.fetchWidgetData,
  isPresent: () => giftStore.giftData !== undefined,
});
