/*
 * Draws one fixed page of translated texts around an icon, the same for everybody, as it takes no
 * props and reads no store; whoever renders it decides when it is due.
 */
import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { CongratulationsPaper } from './CongratulationsPaper';

/** While the results are being prepared, and for whoever has no part in them. */
export function FinishContest() {
  const t = useAppTranslation();
  return (
    <View style={styles.page}>
      <CongratulationsPaper />
      <IconView icon="finish" scale={3} />
      <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
        {t('contestIsOver')}
      </AppText>
      <AppText fontFamily="f16w400" textAlign="center">
        {t('checkingResults')}
      </AppText>
      <AppText fontFamily="f20w500" textAlign="center">
        {t('june6th')}
      </AppText>
      <AppText fontFamily="f16w400" textAlign="center">
        {t('stayTuned')}
      </AppText>
    </View>
  );
}

/**
 * The page fills the space its parent leaves, and overflow clips whatever the children draw past
 * its edges, the rounded top corners included.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(12),
    padding: ms(24),
    borderTopStartRadius: ms(24),
    borderTopEndRadius: ms(24),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.eucalyptus200,
  },
});
