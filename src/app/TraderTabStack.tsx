import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName } from '@/core/navigation/navigation';
import { holdScreens } from './lazyScreen';
import { traderTab } from './routes';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    /** A screen of the tab's own stack; with `initial` false the first one lies below it. */
    TradeTab: { screen: RouteName; params?: object; initial?: false } | undefined;
  }
}

const Stack = createNativeStackNavigator();

/** The trade tab: the choice of an account, and the web terminal above it. */
export const TraderTabStack = () => (
  <Stack.Navigator layout={holdScreens} screenOptions={{ headerShown: false }}>
    {traderTab.map(({ name, component, options }) => (
      <Stack.Screen key={name} name={name} getComponent={component} options={options} />
    ))}
  </Stack.Navigator>
);
