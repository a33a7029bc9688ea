/*
 * Shows the form for a withdrawal to a bank card and sends it off. Source, amount and card live in
 * the `WithdrawStore` that arrives as a route parameter, while the photos of unverified cards live
 * in this screen, in one `DocumentsStore` per card. On confirming, photos are uploaded first, then
 * the order is compared with what was confirmed, and only then is it handed to the store and
 * created.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { FormScreen } from '@/components/screen/FormScreen';
import { showErrorToast } from '@/core/api/refuse';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { decimalsOf, toSymbol } from '@/utils/money';
import { DocumentsStore } from './DocumentsStore';
import { shownCurrency } from './shownCurrency';
import { useCreateWithdraw } from './useCreateWithdraw';
import { AvailableBalanceFailure } from './views/AvailableBalanceFailure';
import { WithdrawCardsSelection } from './views/WithdrawCardsSelection';
import { WithdrawUploadDocumentView } from './views/WithdrawUploadDocumentView';
import type { WithdrawStore } from './WithdrawStore';

/**
 * Merges the route into the app's list, which gives `useRouteParams` its type here. The parameter
 * is the live store itself, shared with whoever opened the screen.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawCartScreen: { store: WithdrawStore };
  }
}

/** Photos that prove one card prove no other. */
function createPhotos() {
  // Stores stay in the map, so going back to an earlier card finds its photos again. The key
  // `undefined` serves the time before a card is chosen.
  const stores = new Map<string | undefined, DocumentsStore>();
  return (cardID?: string) => {
    // Two photos make a set: the front and the back.
    const store = stores.get(cardID) ?? new DocumentsStore(2);
    stores.set(cardID, store);
    return store;
  };
}

/** Sends money to one of the customer's bank cards. */
export const WithdrawCartScreen = observer(function WithdrawCartScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'WithdrawCartScreen'>();
  const { places, card } = store;
  const { selectedCard, fromCurrency, calculated } = card;
  // `createPhotos` is passed without being called, so React runs it once. A new map on each render
  // would lose the photos already added.
  const [photosOf] = useState(createPhotos);
  const documents = photosOf(selectedCard?.destinationID);
  const createWithdraw = useCreateWithdraw(store);
  // `selectedCard` follows the reloaded list, so the photo block disappears as soon as the card is
  // reported as verified.
  const needsPhotos = selectedCard !== undefined && !selectedCard.isVerified;
  const cardCurrency = selectedCard && shownCurrency(selectedCard.currency);

  useEffect(() => store.card.load(), [store]);
  useArrival(store.places.lookAgain);
  useArrival(card.lookAgain);

  // Takes the order before the upload, because the form can change while the photos are on their
  // way.
  async function confirm() {
    const { order } = card;
    // A second press during the upload or the creation does nothing.
    if (!order || documents.isSending || store.isCreating) return;
    // A verified card gives an empty list, which passes the check below; `undefined` means that
    // not every photo arrived.
    const fileNames = needsPhotos ? await documents.sendDocuments() : [];
    // Whoever left during the upload gets neither a withdrawal nor an error toast.
    if (!navigation.isFocused()) return;
    if (!fileNames) {
      showErrorToast(t('failUploadCardImages'));
      return;
    }
    // What the customer has confirmed goes out, or nothing.
    if (JSON.stringify(card.order) !== JSON.stringify(order)) return;
    // The names join only now: both orders compared above have an empty `fileNames`, so a
    // difference there means another amount, source or card. An amount changed from 100 to 200
    // during the upload, for instance, ends without a withdrawal.
    store.confirmCard({ ...order, fileNames });
    await createWithdraw();
  }

  return (
    <FormScreen
      footer={
        <PrimaryButton
          disabled={!card.order || (needsPhotos && !documents.isComplete)}
          isLoading={documents.isSending || store.isCreating || card.isCalculating}
          onPress={confirm}
          title={t('confirm')}
        />
      }
      isSending={documents.isSending || store.isCreating}
      title={t('withdraw')}
    >
      <View style={styles.column}>
        <InternalTransferAccountSelection
          {...places.sources}
          onSelect={card.setFrom}
          reserveBalanceSpace={false}
          selected={places.chosen}
          title={t('from')}
          type="from"
        />
        <WithdrawCardsSelection store={card} />
        <View style={styles.amount}>
          <NumberInput
            decimals={decimalsOf(fromCurrency)}
            errorText={card.amountError}
            onChange={card.setAmount}
            placeholder={t(selectedCard ? 'withdrawalAmountPlaceholder' : 'amount')}
            startPrefix={fromCurrency && toSymbol(fromCurrency)}
            value={card.amount}
          />
          {calculated && fromCurrency && card.shouldShowExchangeRate && (
            <AppText color="textSecondary">
              {t('exchangeRate', {
                fromCurrency,
                toCurrency: cardCurrency ?? '',
                rate: calculated.exchangeRate,
              })}
            </AppText>
          )}
        </View>
        {selectedCard && (
          <PrimaryInput
            disabled
            errorText={card.receiverError}
            placeholder={t('recipientAmountPlaceholder')}
            startPrefix={toSymbol(cardCurrency)}
            value={card.receiverAmount}
          />
        )}
        <AvailableBalanceFailure available={card.available} />
        {needsPhotos && <WithdrawUploadDocumentView store={documents} />}
        <View style={styles.features}>
          <HorizontalListItem title={t('commission')} value="$5" />
          <HorizontalListItem title={t('processTime')} value={t('processTimeValue')} />
        </View>
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  column: { gap: ms(16) },
  amount: { gap: ms(8) },
  features: {
    gap: ms(8),
    padding: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
