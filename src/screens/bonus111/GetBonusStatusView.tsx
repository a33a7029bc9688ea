import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { BonusCardProps } from './HomeBonusWidgetView';

/** Offers the bonus. */
export const GetBonusStatusView = observer(function GetBonusStatusView({ store }: BonusCardProps) {
  const t = useAppTranslation();
  return (
    <>
      <IconView icon="illustration_bonus_111" scale={3} style={styles.picture} />
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('getBonus111Title')}
      </AppText>
      <AppText color="textSecondary" style={styles.text}>
        {t('getBonus111Description')}
      </AppText>
      <PrimaryButton
        isLoading={store.isFetching}
        onPress={store.openBonusAccount}
        size="small"
        style={styles.button}
        title={t('getBonus111Button')}
      />
    </>
  );
});

const styles = StyleSheet.create({
  picture: { position: 'absolute', bottom: 0, end: 0 },
  text: { maxWidth: '62%' },
  button: { alignSelf: 'flex-start', minWidth: ms(110), paddingHorizontal: ms(16) },
});
