import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { WillReceiveBlock } from '@/components/payments/WillReceiveBlock';
import { ltrIsolate } from '@/localization/direction';
import { AppText, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import type { DepositFormStore } from '../DepositFormStore';

/** What lands on the customer's wallet or account, with the bonus on top. */
export const DepositWillReceive = observer(function DepositWillReceive({
  store,
}: {
  store: DepositFormStore;
}) {
  const { depositBonusData: bonus, isDepositBonusEnabled, willReceive, form } = store;
  return (
    <WillReceiveBlock
      amount={willReceive}
      currency={form.amount.place.currency}
      title="youWillReceive"
    >
      {bonus && isDepositBonusEnabled && (
        <View style={styles.bonus}>
          <AppText color="textSecondary">{ltrIsolate(`+${bonus.bonusPercent}% bonus`)}</AppText>
          <AppText color="eucalyptus700" fontFamily="f14w500">
            {toCurrency(bonus.bonusAmount, bonus.currency)}
          </AppText>
        </View>
      )}
    </WillReceiveBlock>
  );
});

const styles = StyleSheet.create({ bonus: { flexDirection: 'row', gap: ms(8) } });
