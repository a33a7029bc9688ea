import { Component, type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { translate } from '@/localization/i18n';
import { errorReporting } from '@/platform/errorReporting';
import { appTheme, ms } from '@/theme';

const blank = <View style={appTheme.mainMasterLayout} />;

/** A screen that could not be fetched or drawn leaves a way back and a way on. */
class ScreenBoundary extends Component<{ children: ReactNode; onRetry: () => void }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={appTheme.mainMasterLayout}>
        <AppNavigationHeader />
        <View style={{ flex: 1, justifyContent: 'center', padding: ms(16) }}>
          <PrimaryButton title={translate('tryAgainButton')} onPress={this.props.onRetry} />
        </View>
      </View>
    );
  }
}

/** Gives a route's screen, fetched when the route is first shown. */
export function lazyScreen(load: () => Promise<ComponentType>) {
  const fetchScreen = () => lazy(async () => ({ default: await load() }));
  let Screen = fetchScreen();

  // biome-ignore lint/correctness/noComponentHookFactories: called once a route, as the tables are built
  function LazyScreen() {
    const [attempt, setAttempt] = useState(0);
    const retry = () => {
      Screen = fetchScreen();
      setAttempt(attempt + 1);
    };
    return (
      <ScreenBoundary key={attempt} onRetry={retry}>
        <Suspense fallback={blank}>
          <Screen />
        </Suspense>
      </ScreenBoundary>
    );
  }
  return () => LazyScreen;
}
