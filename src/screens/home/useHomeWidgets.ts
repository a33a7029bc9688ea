import { observable, runInAction } from 'mobx';
import { useCallback, useState } from 'react';
import { type HomePlace, type HomeWidget, places } from '@/core/home/places';
import { useArrival } from '@/core/navigation/useArrival';
import { errorReporting } from '@/platform/errorReporting';

/** The widgets of other features on one home tab, each fetched when its place is first wanted. */
export class HomeWidgets {
  private readonly shown = observable.map<HomePlace, HomeWidget>({}, { deep: false });
  private readonly fetches = new Map<HomePlace, Promise<HomeWidget | undefined>>();

  /** The widget once it has arrived; observed. */
  get(place: HomePlace) {
    return this.shown.get(place);
  }

  fetch(place: HomePlace) {
    const running = this.fetches.get(place) ?? this.create(place);
    this.fetches.set(place, running);
    return running;
  }

  refresh = (...wanted: HomePlace[]) =>
    Promise.all(wanted.map(async (place) => (await this.fetch(place))?.refresh?.()));

  private async create(place: HomePlace) {
    try {
      const widget = (await places.homeWidgets[place]?.())?.();
      if (widget) runInAction(() => this.shown.set(place, widget));
      return widget;
    } catch (error) {
      // The tab works without it, and asks again when it is next opened.
      this.fetches.delete(place);
      errorReporting.captureException(error);
      return undefined;
    }
  }
}

/** Fetches what the home tab wants to show now, and holds what it has. */
export function useHomeWidgets(wanted: HomePlace[]) {
  const [widgets] = useState(() => new HomeWidgets());
  const names = wanted.join();
  useArrival(
    useCallback(() => {
      for (const place of names.split(',')) if (place) widgets.fetch(place as HomePlace);
    }, [names, widgets]),
  );
  return widgets;
}
