/*
 * Builds a home widget around one ContestStore, made once per call and handed to the widget on
 * each render.
 */
import type { HomeWidget } from '@/core/home/places';
import { ContestStore } from './ContestStore';
import { ContestWidget, isContestAnnounced } from './ContestWidget';

export function anniversaryContestWidget(): HomeWidget {
  const store = new ContestStore();
  return {
    render: () => <ContestWidget store={store} />,
    isPresent: isContestAnnounced,
  };
}
