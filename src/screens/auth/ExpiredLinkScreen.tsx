import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useScreenTitle } from '@/components/headers/useScreenTitle';
import { localAuthStore } from '@/core/session/localAuthStore';
import { FittingPicture } from '@/icons/FittingPicture';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ExpiredLinkScreen: undefined;
  }
}

/** Where an expired confirmation link leads somebody who is not signed in. */
export function ExpiredLinkScreen() {
  const t = useAppTranslation();
  const title = t('link_expired_title');
  const heading = useScreenTitle(title);
  return (
    <View style={[appTheme.mainMasterLayout, styles.page]}>
      <AppText ref={heading} accessibilityRole="header" fontFamily="f28w500">
        {title}
      </AppText>
      <AppText color="gray600" style={styles.description}>
        {t('link_expired_description')}
      </AppText>
      <FittingPicture icon="time" />
      <PrimaryButton
        onPress={() => localAuthStore.setLoginState('unauthorized')}
        title={t('link_expired_button')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingHorizontal: ms(16),
    paddingTop: sizes.safeAreaTop + ms(32),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  description: { marginTop: ms(12) },
});
