import { type ComponentType, useDeferredValue, useEffect, useState } from 'react';
import { View } from 'react-native';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { forgetAnswers } from '@/core/loading/forgetAnswers';
import type { RouteName } from '@/core/navigation/navigation';
import { firstScreen } from '@/platform/firstScreen';
import { appTheme } from '@/theme';
import { afterNextFrame } from '@/utils/afterNextFrame';
import { restartHere } from './restartHere';
import { following } from './routes/following';

interface Source {
  load: () => Promise<ComponentType>;
  screen?: ComponentType;
  /**
   * Only a new start can fetch it: the host answers, but has that of another build by now, or the
   * browser has given the file up.
   */
  needsRestart?: boolean;
  /** A fetch ahead of the first use. It ends well in any case. */
  ahead?: Promise<unknown>;
}

const sources = new Map<string, Source>();

async function fetchFrom(source: Source) {
  await source.ahead;
  source.screen ??= await source.load();
  return source.screen;
}

/** Fetches a route's screen ahead of its first use, which repeats what fails here. */
export function fetchScreen(name: string) {
  const source = sources.get(name);
  if (source) source.ahead = fetchFrom(source).catch(() => {});
}

/** For less, a header would only flicker. */
const briefMs = 400;

/** Empty at first; on a slow line with the way back. */
function ArrivingScreen() {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), briefMs);
    return () => clearTimeout(timer);
  }, []);

  return isSlow ? <LoadingScreen /> : <View style={appTheme.mainMasterLayout} />;
}

/**
 * Answers the press that opened it with an empty screen, whose contents follow without holding the
 * page up. React's own `lazy` holds a screen that has arrived back for up to 300 ms.
 */
function FetchedScreen({ name, source }: { name: string; source: Source }) {
  const [fetched, setFetched] = useState(() => source.screen);
  const [failure, setFailure] = useState<unknown>();
  // Nothing was pressed for the first one.
  const Screen = useDeferredValue(fetched, firstScreen.isDrawn ? undefined : fetched);

  useEffect(() => {
    if (fetched) return;
    const fail = (cause: Error & { isFinal?: boolean }) => {
      // For a file that it lacks, a host may send the start page.
      source.needsRestart = cause.isFinal || /^HTTP (200|404|410) /.test(cause.message);
      setFailure(cause);
    };
    afterNextFrame(() => fetchFrom(source).then((screen) => setFetched(() => screen), fail));
  }, [fetched, source]);
  useEffect(() => {
    if (!Screen) return;
    firstScreen.stands();
    for (const next of following[name as RouteName] ?? []) fetchScreen(next);
  }, [Screen, name]);

  if (failure) throw failure;
  return Screen ? <Screen /> : <ArrivingScreen />;
}

/** Gives a route's screen, fetched when the route is first shown. */
export function lazyScreen(name: string, load: () => Promise<ComponentType>) {
  const source: Source = { load };
  sources.set(name, source);

  // biome-ignore lint/correctness/noComponentHookFactories: called once a route, as the tables are built
  function LazyScreen() {
    const [attempt, setAttempt] = useState(0);
    // What could not be fetched or drawn leaves a way back and a way on.
    const retry = () => {
      if (source.needsRestart) return restartHere();
      if (source.screen) forgetAnswers();
      setAttempt(attempt + 1);
    };
    const failed = <LoadingScreen onRetry={retry} />;
    return (
      <ErrorBoundary key={attempt} fallback={failed}>
        <FetchedScreen name={name} source={source} />
      </ErrorBoundary>
    );
  }
  return () => LazyScreen;
}
