import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import type { DepositBonusWidget } from '@/core/api/types';
import { IconView } from '@/icons/IconView';
import { ltrIsolate, textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { toCurrency } from '@/utils/money';

interface BonusTiersProps {
  conditions: NonNullable<DepositBonusWidget['bonusConditions']>;
  currency?: string;
}

/** From which sum on a deposit earns the higher bonus. */
export function BonusTiers({ conditions, currency = 'USD' }: BonusTiersProps) {
  const t = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const { bonusPercentBefore, bonusPercentAfter, sumDeposit } = conditions;
  const value = toCurrency(sumDeposit, currency);
  const bonus = (percent: string | number) =>
    t('bonusValue', { value: ltrIsolate(`+${percent}%`) });

  return (
    <>
      <AppDivider color="gray400" />
      <AppTouchable
        aria-expanded={isExpanded}
        hitSlop={ms(8)}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.row}
      >
        <AppText fontFamily="f14w500" style={styles.text}>
          {t('whyDoINeedBonus?')}
        </AppText>
        <IconView
          icon={isExpanded ? 'ic_arrow_up' : 'ic_arrow_down'}
          size={ms(20)}
          color={appTheme.colors.gray600}
        />
      </AppTouchable>
      {isExpanded && (
        <>
          <AppText color="textSecondary">{t('whyDoINeedBonusDescription')}</AppText>
          <View style={styles.tiers}>
            <View style={styles.line}>
              <AppText fontFamily="f12w400" style={styles.text}>
                {t('depositUnder', { value })}
              </AppText>
              <AppText fontFamily="f12w400" style={styles.text} textAlign={textAlignEnd()}>
                {t('depositFrom', { value })}
              </AppText>
            </View>
            <View style={styles.bar}>
              <View style={styles.filled} />
            </View>
            <View style={styles.line}>
              <AppText fontFamily="f14w500" style={styles.text}>
                {bonus(bonusPercentBefore)}
              </AppText>
              <AppText
                color="eucalyptus700"
                fontFamily="f14w500"
                style={styles.text}
                textAlign={textAlignEnd()}
              >
                {bonus(bonusPercentAfter)}
              </AppText>
            </View>
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  text: { flex: 1 },
  tiers: { gap: ms(8) },
  line: { flexDirection: 'row', gap: ms(8) },
  bar: {
    height: ms(8),
    alignItems: 'flex-end',
    borderRadius: ms(4),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.gray400,
  },
  filled: { width: '50%', height: '100%', backgroundColor: appTheme.colors.eucalyptus500 },
});
