import type { HomeWidget } from '@/core/home/places';
import { RamadanHomeWidget } from './RamadanHomeWidget';
import { ramadanStore } from './ramadanStore';

/** The campaign's place on the home tab. */
export const ramadanWidget = (): HomeWidget => ({
  render: () => <RamadanHomeWidget />,
  isPresent: () => ramadanStore.model !== undefined,
});
