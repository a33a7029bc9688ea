/*
 * Pairs one new store with its view for the home screen: refreshing fills the store, and defined
 * `info` makes the widget present.
 */
import type { HomeWidget } from '@/core/home/places';
import { BonusWidgetStore } from './BonusWidgetStore';
import { HomeBonusWidgetView } from './HomeBonusWidgetView';

export function bonus111Widget(): HomeWidget {
  const store = new BonusWidgetStore();
  return {
    render: () => <HomeBonusWidgetView store={store} />,
    refresh: store.fetchBonusInfo,
    isPresent: () => store.info !== undefined,
  };
}
