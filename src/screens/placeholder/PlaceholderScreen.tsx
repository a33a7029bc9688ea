/*
 * Fills the place of an unfinished screen with a header, an icon, a short notice and the name of
 * the route. It takes all it needs from the navigation, so one component can serve any number of
 * routes.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { currentLanguage } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

/** Stands in for a screen that is not built yet. */
export function PlaceholderScreen() {
  // Shown as it is, untranslated, to tell which route was reached.
  const { name } = useRoute();
  // The type of the enclosing navigator decides on the back button: directly inside the tabs there
  // is no earlier screen to return to, so the header hides it.
  const navigation = useAppNavigation();
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader hideBack={navigation.getState().type === 'tab'} />
      <View style={styles.body}>
        <IconView icon="gear_update" scale={3} />
        <AppText fontFamily="f20w500" textAlign="center" style={styles.title}>
          {currentLanguage() === 'ar'
            ? 'ما زلنا نعمل على هذه الشاشة'
            : 'This screen is still being built'}
        </AppText>
        <AppText color="textSecondary" textAlign="center">
          {name}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: ms(32), gap: ms(8) },
  title: { marginTop: ms(16) },
});
