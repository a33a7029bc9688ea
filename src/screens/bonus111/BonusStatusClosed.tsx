import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { BonusLine, dollars } from './BonusCardParts';
import type { BonusCardProps } from './HomeBonusWidgetView';

/** All of the profit has been taken out: nothing is lost with the card. */
export const BonusStatusClosed = observer(function BonusStatusClosed({ store }: BonusCardProps) {
  const t = useAppTranslation();
  const { totalWithdrawn } = store.info?.profitStatistics ?? {};
  return (
    <>
      <View style={styles.header}>
        <AppText accessibilityRole="header" fontFamily="f18w500">
          {t('bonus111Title')}
        </AppText>
        <CloseButton of={t('bonus111Title')} onPress={store.closeBonus} style={styles.close} />
      </View>
      <View style={styles.text}>
        <AppText color="primary500" fontFamily="f20w500">
          {t('congratulations')}
        </AppText>
        <AppText color="textSecondary">{t('all_profit_withdrawn')}</AppText>
      </View>
      <BonusLine title={t('totalProfitWithdrawn')} value={dollars(totalWithdrawn)} />
    </>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  close: {
    width: ms(32),
    height: ms(32),
    margin: -ms(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { gap: ms(4) },
});
