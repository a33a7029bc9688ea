/*
 * Draws the transfer form over an `InternalTransferStore` and leads a transfer from the form
 * through the confirmation sheet to the result. The store decides what may be sent: its `order`
 * exists only while the form is complete and covered. Pressing continue hands that order to the
 * sheet, submitting notes it and closes the sheet, and the sheet's dismissal does the sending. The
 * result screen receives the same store and can come back here with `repeat`, which opens the
 * sheet again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import type { TransferModel } from '@/core/accounts/types';
import { showErrorToast } from '@/core/api/refuse';
import { DEPOSIT_BONUS_TERMS_URL } from '@/core/links/appSharedUrls';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { tellWhoLeft } from '@/core/payments/tellWhoLeft';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { decimalsOf, formatCurrency } from '@/utils/money';
import { openLink } from '@/utils/urls';
import { InternalTransferConfirmationView } from './InternalTransferConfirmationView';
import { InternalTransferStore, type TransferOrder } from './InternalTransferStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    InternalTransferScreen:
      | {
          /**
           * Both sides are wishes: the store matches them against the lists it loads.
           */
          account?: TransferModel;
          toAccount?: TransferModel;
          /** Of the screen that asked for the transfer: runs in place of the way to the payments. */
          onSuccess?: () => void;
          /** Back from the result: the same transfer is to be confirmed once more. */
          repeat?: boolean;
        }
      | undefined;
  }
}

/** Moves money between two of the customer's own wallets and accounts. */
export const InternalTransferScreen = observer(function InternalTransferScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { repeat, ...opened } = useRouteParams<'InternalTransferScreen'>() ?? {};
  // Keeps the parameters of the first drawing. The result screen returns with `account` and
  // `repeat` alone, and reading them anew would lose `onSuccess`.
  const [{ account, toAccount, onSuccess }] = useState(opened);
  // One store for the life of the screen, so the typed amount and the chosen sides are still there
  // for a repeat.
  const [store] = useState(() => new InternalTransferStore(account, toAccount));
  const sheet = useRef<AppSheetHandle<TransferOrder>>(null);
  // Set by the submit button and by nothing else. It tells a confirmed dismissal from a sheet that
  // was merely closed.
  const submitted = useRef<TransferOrder>(undefined);
  const { sources, destinations, from, to, calculation } = store;
  // True only after the sources have loaded; while they are on their way, an absent `from` means
  // nothing yet.
  const hasNothingToGive = sources.data !== undefined && !from;
  // Read while drawing, so that the observer follows it. The store replaces the object at each
  // change, which makes the effect below run.
  const { error } = store;

  useEffect(() => {
    logEvent('InternalTransferScreen');
    store.fetchSources();
  }, [store]);
  // Can be passed without its object because the store binds its methods.
  useArrival(store.lookAgain);

  useEffect(() => {
    if (hasNothingToGive) navigation.goBack();
  }, [hasNothingToGive, navigation]);

  // What is wrong stands on the form below.
  useEffect(() => {
    if (Object.values(error).some(Boolean)) sheet.current?.dismiss();
  }, [error]);

  function askToConfirm() {
    // Of the moment of the press: an effect may know an older drawing.
    const { order } = store;
    // A repeat can end here as well. With 100 on the account and 80 sent, the reloaded balance of
    // 20 no longer covers another 80, and no sheet opens. A transfer whose answer got lost is let
    // through by the store in spite of the balance.
    if (!order) return;
    Keyboard.dismiss();
    logEvent('bottomsheet_confirmation');
    sheet.current?.present(order);
  }

  // An effect event sees the latest `askToConfirm` without making the effect depend on it. The
  // parameter is cleared first: if it stayed true, a second repeat would change nothing and the
  // effect wouldn't run.
  const repeatTransfer = useEffectEvent(() => {
    navigation.setParams({ repeat: undefined });
    askToConfirm();
  });
  useEffect(() => {
    if (repeat) repeatTransfer();
  }, [repeat]);

  function submit(confirmed: TransferOrder) {
    // Must come before the dismissal, which starts `transfer`, and that reads this value.
    submitted.current = confirmed;
    sheet.current?.dismiss();
  }

  // Runs at every dismissal of the sheet, also after a swipe or an error. Without a noted order
  // nothing is sent.
  async function transfer() {
    const confirmed = submitted.current;
    // Emptied before the wait, so that closing the sheet another time can't send the same order
    // twice.
    submitted.current = undefined;
    const result = confirmed && (await store.sendTransfer(confirmed));
    if (!result) {
      // Whoever has left doesn't see what stands at the amount.
      if (!navigation.isFocused() && store.error.amount) showErrorToast(store.error.amount);
      return;
    }
    // The customer may have moved on during the request. Opening the result would pull them away
    // from another screen, so they are told in passing. A pending approval goes before the status.
    if (!navigation.isFocused()) {
      const { isPendingApprove, transferStatus = 'fail' } = store;
      tellWhoLeft('internalTransfer', isPendingApprove ? 'pending' : transferStatus);
      return;
    }
    // The result screen reads the status from the store, whereas `isPendingApprove` is handed over
    // as it is now.
    navigation.navigate('InternalTransferTransactionStatusScreen', {
      store,
      ...result,
      onSuccess,
      isPendingApprove: store.isPendingApprove,
    });
  }

  const title = t('internalTransfer');
  if (!sources.data) {
    // Retry is offered after a failure, not while the first load is still running.
    return <LoadingScreen title={title} onRetry={sources.failure && store.fetchSources} />;
  }
  // The sources are there but none can be chosen; the effect above is already going back.
  if (!from) return null;
  return (
    <FormScreen
      footer={
        <PrimaryButton
          disabled={!store.order}
          isLoading={store.isTransferring}
          onPress={askToConfirm}
          title={t('continue')}
        />
      }
      isSending={store.isTransferring}
      title={title}
    >
      <View style={styles.column}>
        <InternalTransferAccountSelection
          {...sources.data}
          onSelect={store.setFrom}
          selected={from}
          title={t('from')}
          type="from"
        />
        {from.hasDepositBonus && (
          <InformationView
            element={
              <AppMarkdownText
                onLinkPress={() => openLink(DEPOSIT_BONUS_TERMS_URL)}
                style={styles.notice}
                text={t('internal_transfer_account_bonus_description')}
                textAlign="auto"
                textColor="gray600"
              />
            }
            style={styles.box}
            type="simple"
          />
        )}
        {destinations.data ? (
          <InternalTransferAccountSelection
            {...destinations.data}
            onSelect={store.setTo}
            selected={to}
            title={t('to')}
            type="to"
          />
        ) : (
          <View style={styles.destination}>
            {destinations.failure ? (
              <FailedView onRetry={store.fetchDestinations} />
            ) : (
              <LoadingView />
            )}
          </View>
        )}
        <NumberInput
          decimals={decimalsOf(store.fromCurrency)}
          endComponents={[<AppText key="currency">{store.fromCurrency}</AppText>]}
          errorText={
            store.isEnteredAmountGreaterFromBalance
              ? t('insufficientFundsInTheAccount')
              : store.error.amount
          }
          onChange={store.setAmount}
          placeholder={t('amount')}
          value={store.amount}
        />
        {calculation && (
          <HorizontalListItem
            title={t('toDebit')}
            value={formatCurrency(calculation.calculatedAmount, store.toCurrency)}
          />
        )}
      </View>
      <AppAutoHeightBottomSheet<TransferOrder>
        onDismiss={transfer}
        ref={sheet}
        title={t('confirmation')}
      >
        {(shown) => (
          <InternalTransferConfirmationView onSubmit={() => submit(shown)} order={shown} />
        )}
      </AppAutoHeightBottomSheet>
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  column: { gap: ms(8) },
  notice: { flex: 1 },
  box: { marginBottom: ms(12) },
  // As high as the field that follows.
  destination: { minHeight: ms(102) },
});
