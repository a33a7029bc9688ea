// One empty screen on the libraries that the app's first screen stands on: what the app itself
// adds to them is the difference that the benchmark measures.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import * as Sentry from '@sentry/react-native';
import axios from 'axios';
import i18next from 'i18next';
import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { AppRegistry, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createMMKV } from 'react-native-mmkv';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Path, Svg } from 'react-native-svg';

Sentry.init({ dsn: `${location.origin.replace('://', '://0123456789abcdef0123456789abcdef@')}/1` });

const Stack = createNativeStackNavigator();
const http = axios.create({ baseURL: '/api' });
const storage = createMMKV();
const store = makeAutoObservable({ title: storage.getString('title') ?? 'Blank' });

const Screen = observer(function Screen() {
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }), [opacity]);
  return (
    <View>
      <Animated.View style={style}>
        <Text>{i18next.t(store.title)}</Text>
      </Animated.View>
      <Svg width={24} height={24}>
        <Path d="M0 0h24v24H0z" />
      </Svg>
    </View>
  );
});

const Blank = Sentry.wrap(function Blank() {
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Screen" component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
});

await i18next.init({ lng: 'en', resources: { en: { translation: { Blank: 'Blank' } } } });
await http.get('/sandbox/outside/success.html');
AppRegistry.registerComponent('Blank', () => Blank);
AppRegistry.runApplication('Blank', { rootTag: document.getElementById('root') });
