import type { ComponentType, ReactNode } from 'react';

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

/** Body of a popup that the backend keeps ready. */
export interface PopupBodyProps {
  variant: string;
  params: Partial<Record<string, string | number>>;
  /** Closes the popup. */
  close: () => void;
  showConfetti: () => void;
}

type Fetched<Part> = () => Promise<Part>;

/** What features add to screens that are not their own. */
export interface FeaturePlaces {
  /** Each home tab gets a widget of its own. */
  homeWidgets: Partial<Record<HomePlace, Fetched<() => HomeWidget>>>;
  /** By the first word of the popup's name. */
  popups: Partial<Record<string, Fetched<ComponentType<PopupBodyProps>>>>;
  /** Loads a campaign that a banner announces. */
  ramadanCampaign?: Fetched<{ fetchInitial: () => unknown }>;
}

/** Filled by `app/places.ts`. Each part is fetched when it is first wanted. */
export const places: FeaturePlaces = { homeWidgets: {}, popups: {} };
