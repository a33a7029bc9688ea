import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { ChristmasTreeType } from '../records';
import { HeaderLogo } from './GameHeader';
import { ShareCarouselView } from './ShareCarouselView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearGameScreen: undefined;
  }
}

/** Where a new player chooses the tree, once and for all. */
export function NewYearGameScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [selectedTree, setSelectedTree] = useState<ChristmasTreeType>('PACTT_PINE');
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={<HeaderLogo />} />
      <View style={styles.words}>
        <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
          {t('Choose your Christmas tree')}
        </AppText>
        <AppText color="gray600" fontFamily="f16w400" textAlign="center">
          {t('Select a tree to decorate. You can only choose once.')}
        </AppText>
      </View>
      <ShareCarouselView onSelect={setSelectedTree} selected={selectedTree} />
      <PrimaryButton
        onPress={() => navigation.replace('NewYearOnboardingScreen', { selectedTree })}
        style={styles.button}
        title={t('continue')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  words: { gap: ms(8), marginTop: ms(8), marginBottom: ms(16), paddingHorizontal: ms(16) },
  button: { marginTop: ms(16), marginHorizontal: ms(16), marginBottom: sizes.safeAreaBottom },
});
