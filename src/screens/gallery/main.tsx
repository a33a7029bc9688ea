import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppRegistry } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CropperHost } from '@/components/documents/CropperHost';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { BaseLoadingView } from '@/components/sheets/BaseLoadingView';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { SimpleTextViewSheet } from '@/components/sheets/SimpleTextViewSheet';
import { AlertHost } from '@/components/system/AlertHost';
import { ToastHost } from '@/components/toasts/ToastHost';
import { appDirection } from '@/localization/direction';
import { setDefaultLanguage } from '@/localization/i18n';
import { appTheme } from '@/theme';
import { loadFonts } from '@/theme/loadFonts';
import { GalleryScreen } from './GalleryScreen';

const Stack = createNativeStackNavigator();

/** The development page, at /gallery of the browser app: every shared piece in all its states. */
function Gallery() {
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={appTheme.masterLayout} {...{ dir: appDirection() }}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <SheetProvider addGlobalSheetView>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="GalleryScreen" component={GalleryScreen} />
            </Stack.Navigator>
            <SimpleTextViewSheet />
            <BaseBottomSheetViewer />
            <ToastHost />
          </SheetProvider>
        </NavigationContainer>
        <BaseLoadingView />
        <CropperHost />
        <AlertHost />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

Promise.all([loadFonts(), setDefaultLanguage()]).finally(() => {
  AppRegistry.registerComponent('Gallery', () => Gallery);
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
});
