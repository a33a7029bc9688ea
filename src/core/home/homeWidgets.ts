import type { ReactNode } from 'react';

/** Places in the home column that belong to other features. The column gives them their order. */
export type HomePlace =
  | 'newYear'
  | 'bonus150'
  | 'birthday'
  | 'goldenMay'
  | 'ramadan'
  | 'allContests'
  | 'contest'
  | 'gift'
  | 'bonus111';

/** What a feature shows on the home tab, with the state that lives as long as the tab. */
export interface HomeWidget {
  /** Nothing while there is nothing to show. */
  render: () => ReactNode;
  /** Loads what the widget shows. */
  refresh?: () => unknown;
  /** Whether there is something to show; observed. */
  isPresent?: () => boolean;
}

const creators = new Map<HomePlace, () => HomeWidget>();

/** A feature takes its place once, when its module loads; each home tab gets a widget of its own. */
export function registerHomeWidget(place: HomePlace, create: () => HomeWidget) {
  creators.set(place, create);
}

export type HomeWidgets = Partial<Record<HomePlace, HomeWidget>>;

export const createHomeWidgets = (): HomeWidgets =>
  Object.fromEntries([...creators].map(([place, create]) => [place, create()]));
