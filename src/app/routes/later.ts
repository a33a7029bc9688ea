import type { RouteEntry } from '@/core/navigation/navigation';
import { lazyScreen } from '../lazyScreen';

/** Routes whose screens are not built yet, by feature. A feature takes its names out as it comes. */
const names = {
  assistantTab: ['PaymentsTab2'],
} as const;

type Feature = keyof typeof names;

declare module '@/core/navigation/navigation' {
  interface AppRoutes extends Record<(typeof names)[Feature][number], object | undefined> {}
}

/** The routes of a feature that is still to come. */
export const later = (feature: Feature): RouteEntry[] =>
  names[feature].map((name) => ({
    name,
    component: lazyScreen(name, async () => {
      const { PlaceholderScreen } = await import('@/screens/placeholder/PlaceholderScreen');
      return PlaceholderScreen;
    }),
  }));
