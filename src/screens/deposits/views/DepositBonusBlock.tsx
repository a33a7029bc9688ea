import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { InformationView } from '@/components/rows/InformationView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, type ColorName, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import type { DepositFormStore } from '../DepositFormStore';
import { BonusBlock } from './BonusBlock';

/** The bonus on this deposit, while the broker offers one. */
export const DepositBonusBlock = observer(function DepositBonusBlock({
  store,
}: {
  store: DepositFormStore;
}) {
  const t = useAppTranslation();
  const { depositBonusData: data, isDepositBonusEnabled } = store;
  if (!data) return null;
  const { isIncreasedPercentage, bgColor, currency, limitExceeding } = data;
  return (
    <BonusBlock
      data={data}
      isEnabled={isDepositBonusEnabled}
      isHighlighted={isIncreasedPercentage && bgColor !== 'COLOR_NONE'}
      offer={store.offer}
      onToggle={store.setDepositBonusEnabled}
    >
      {isDepositBonusEnabled && <Sums store={store} />}
      {isDepositBonusEnabled && limitExceeding && (
        <InformationView
          text={t('depositBonusLimitExceed', {
            sum: toCurrency(limitExceeding.sumLimit, currency),
          })}
          type="warning"
        />
      )}
    </BonusBlock>
  );
});

/** They change with every digit of the amount. */
const Sums = observer(function Sums({ store }: { store: DepositFormStore }) {
  const t = useAppTranslation();
  const { depositBonusData: data, willReceive, form } = store;
  return (
    <View style={styles.sums}>
      <Sum title={t('yourDeposit')} value={toCurrency(willReceive, form.amount.place.currency)} />
      <Sum
        title={t('bonus')}
        value={toCurrency(data?.bonusAmount || '0', data?.currency)}
        color="eucalyptus700"
      />
    </View>
  );
});

const Sum = ({ title, value, color }: { title: string; value: string; color?: ColorName }) => (
  <View style={styles.sum}>
    <AppText color="textSecondary" fontFamily="f12w400">
      {title}
    </AppText>
    <AppText color={color} fontFamily="f16w500">
      {value}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  sums: { flexDirection: 'row', gap: ms(16) },
  sum: { flex: 1, gap: ms(4) },
});
