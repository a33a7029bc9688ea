import type { NavigationState } from '@react-navigation/native';
import { type ComponentType, type ReactNode, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { shouldReplayWhenOffline } from '@/core/api/network';
import { forgetAnswers } from '@/core/loading/forgetAnswers';
import type { RouteEntry, RouteName } from '@/core/navigation/navigation';
import { signInEra } from '@/core/session/signOut';
import { firstScreen } from '@/platform/firstScreen';
import { savesData } from '@/platform/savesData';
import { appTheme } from '@/theme';
import { delay } from '@/utils/delay';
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
export async function fetchScreen(name: string) {
  const source = sources.get(name);
  if (source) source.ahead = fetchFrom(source).catch(() => {});
  await source?.ahead;
}

/** Leaves what shows, and the next press, their precedence. */
const pauseMs = 50;

/** Fetches routes' screens one at a time, while the customer reads. Gives what ends it. */
export function fetchAhead(routes: RouteEntry[]) {
  let isOver = savesData();
  firstScreen.after(async () => {
    for (const { name } of routes) {
      await delay(pauseMs);
      if (isOver) return;
      await fetchScreen(name);
    }
  });
  return () => {
    isOver = true;
  };
}

/** After so long the new screen shows by itself, with its header, that it is loading. */
const patienceMs = 1000;

interface HeldScreensProps {
  state: NavigationState;
  children: ReactNode;
}

/**
 * Keeps the last screen visible until the new one is fetched and drawn. A screen that the customer goes
 * back to shows at once.
 */
function HeldScreens({ state, children }: HeldScreensProps) {
  const { key = '', name = '' } = state.routes[state.index] ?? {};
  const [seen, setSeen] = useState(() =>
    // Nothing showed before the first one. Only the app's very first may still stay away a moment.
    firstScreen.isDrawn || sources.get(name)?.screen ? [key] : [],
  );
  const [last, setLast] = useState<ReactNode>();
  const [era, setEra] = useState(signInEra);
  // After a sign-out nothing of the last customer is held.
  if (era !== signInEra()) {
    setEra(signInEra());
    setSeen((keys) => [...keys, key]);
  }
  const isShown = seen.includes(key);
  if (isShown && last !== children) setLast(children);

  useEffect(() => {
    if (isShown) return;
    const show = () => startTransition(() => setSeen((keys) => [...keys, key]));
    const timer = setTimeout(show, patienceMs);
    fetchScreen(name).then(show);
    return () => clearTimeout(timer);
  }, [isShown, key, name]);

  const browserProps = { inert: !isShown } as ViewProps;
  return (
    <View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[appTheme.masterLayout, !isShown && styles.leaving]}
      {...browserProps}
    >
      {isShown ? children : last}
    </View>
  );
}

// So a press shows at once that it counts.
const styles = StyleSheet.create({ leaving: { opacity: 0.8 } });

/** Every navigator's `layout`. */
export const holdScreens = (props: HeldScreensProps) => <HeldScreens {...props} />;

function FetchedScreen({ name, source }: { name: string; source: Source }) {
  const [Screen, setScreen] = useState(() => source.screen);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (Screen) return;
    const show = (screen: ComponentType) => setScreen(() => screen);
    const fail = async (cause: Error & { isFinal?: boolean }): Promise<void> => {
      if (await shouldReplayWhenOffline()) return fetchFrom(source).then(show, fail);
      // For a file that it lacks, a host may send the start page.
      source.needsRestart = cause.isFinal || /^HTTP (200|404|410) /.test(cause.message);
      setFailure(cause);
    };
    fetchFrom(source).then(show, fail);
  }, [Screen, source]);
  useEffect(() => {
    if (!Screen) return;
    firstScreen.stands();
    for (const next of following[name as RouteName] ?? []) fetchScreen(next);
  }, [Screen, name]);

  if (failure) throw failure;
  return Screen ? <Screen /> : <LoadingScreen />;
}

/** Gives a route's screen, fetched at the latest when the route is opened. */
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
