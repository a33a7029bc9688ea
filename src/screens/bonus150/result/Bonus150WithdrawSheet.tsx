/*
 * Lets the customer pick a destination and sends the whole profit there. Opening the sheet mounts
 * the component, which loads the destinations into the store; the observer then renders again with
 * them. The chosen destination is worked out on each render, and `transfer` sends it with the
 * amount and closes the sheet on success.
 */
import { observer } from 'mobx-react-lite';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import type { TransferModel } from '@/core/accounts/types';
import { withStepUp } from '@/core/api/stepUp';
import { asTransferSources } from '@/core/bonuses/bonusApi';
import { emitter } from '@/core/navigation/emitter';
import { keepChosenTransferModel } from '@/core/payments/PlaceChoice';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { bonus150Store } from '../Bonus150Store';

interface Bonus150WithdrawSheetProps {
  /** As the backend sent it. */
  amount: string;
  /** Of the sheet around it, which gives it. */
  sheetRef?: RefObject<AppSheetHandle | null>;
}

/** Sends the profit to one of the customer's wallets or accounts. */
const Bonus150WithdrawSheet = observer(function Bonus150WithdrawSheet({
  amount,
  sheetRef,
}: Bonus150WithdrawSheetProps) {
  const t = useAppTranslation();
  const [picked, setPicked] = useState<TransferModel>();
  // Before the destinations arrive an empty object stands in, so the selection can be drawn at
  // once; `isHeld` marks that state.
  const sources = asTransferSources(bonus150Store.destinations.data ?? {});
  // Derived and not kept in state, so it follows a reloaded list as well as a new pick. It can be
  // undefined, which disables the button.
  const to = keepChosenTransferModel(picked, undefined, sources);

  useEffect(() => {
    bonus150Store.destinations.load();
  }, []);

  // Reports false without a request when there is no destination. Otherwise the store's outcome is
  // handed back, and the sheet stays open unless that is exactly `true`, so the choice is kept for
  // another try.
  async function transfer() {
    if (!to) return false;
    const outcome = await bonus150Store.transfer({
      destinationType:
        to.type === 'wallet' ? 'DESTINATION_TYPE_WALLET' : 'DESTINATION_TYPE_ACCOUNT',
      destinationID: to.id,
      amount,
    });
    if (outcome === true) sheetRef?.current?.dismiss();
    return outcome;
  }

  return (
    <View style={styles.body}>
      <AppText accessibilityRole="header" fontFamily="f20w500" textAlign="center">
        {t('bonus150_withdraw')}
      </AppText>
      <InternalTransferAccountSelection
        {...sources}
        isHeld={!bonus150Store.destinations.data}
        onSelect={setPicked}
        selected={to}
        title={t('to')}
        type="to"
      />
      <PrimaryInput disabled placeholder={t('amount')} value={`$${amount}`} />
      <PrimaryButton
        disabled={!to}
        isLoading={bonus150Store.isTransferring}
        onPress={() => withStepUp(transfer)}
        title={t('bonus150_withdraw_confirm')}
      />
    </View>
  );
});

/**
 * Passes no `sheetRef`: the sheet's host adds it to the view. The amount remains the string it was
 * given, and the dollar sign is added for display alone.
 */
export const openWithdrawSheet = (amount: string) =>
  emitter.emit('showBottomSheet', {
    title: '',
    enablePanDownToClose: true,
    view: <Bonus150WithdrawSheet amount={amount} />,
  });

const styles = StyleSheet.create({
  body: {
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(16),
    gap: ms(16),
  },
});
