import type { HomeWidget } from '@/core/home/places';
import { bonus150Store } from './Bonus150Store';
import { Bonus150HomeWidget } from './widget/Bonus150HomeWidget';

export const bonus150Widget = (): HomeWidget => ({
  render: () => <Bonus150HomeWidget />,
  refresh: bonus150Store.fetchInfo,
  isPresent: () => bonus150Store.model !== undefined,
});
