import { StyleSheet, View } from 'react-native';
import type { WithdrawalCard } from '@/core/api/types';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

/** Whether the broker knows the card. */
export function CardStatusView({ isVerified }: Pick<WithdrawalCard, 'isVerified'>) {
  const t = useAppTranslation();
  return (
    <View
      style={[
        styles.chip,
        { backgroundColor: appTheme.color(isVerified ? 'eucalyptus100' : 'fireOpal100') },
      ]}
    >
      <AppText color={isVerified ? 'eucalyptus700' : 'fireOpal600'} fontFamily="f12w500">
        {t(isVerified ? 'verified' : 'unverified')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: ms(8), paddingVertical: ms(2), borderRadius: ms(4) },
});
