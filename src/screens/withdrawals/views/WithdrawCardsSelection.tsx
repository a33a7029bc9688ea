/*
 * Shows the chosen card with its limit, and lets another be picked from a bottom sheet. A press on
 * the field opens the sheet, which lists the cards as soon as the store's load has them, or offers
 * a deposit where there are none. A pressed row closes the sheet and hands its card to the store;
 * the observer then draws the field anew. The choice is kept in the store alone, and the sheet is
 * moved by its ref.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AccountsEmptyView } from '@/components/accounts/AccountsEmptyView';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { LoadView } from '@/components/loading/LoadView';
import { GatewayLogo } from '@/components/payments/GatewayLogo';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import type { WithdrawalCard } from '@/core/api/types';
import { rootNavigation } from '@/core/navigation/navigation';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { CardPayout } from '../CardPayout';
import { shownCurrency } from '../shownCurrency';
import { CardStatusView } from './CardStatusView';
import { WithdrawSelectButton } from './WithdrawSelectButton';

/**
 * The limit is the card's balance. Just the code is swapped for showing: a balance of 500 in USF
 * is written as 500 in USD, with no conversion.
 */
const limitOf = ({ balance, currency }: WithdrawalCard) =>
  formatCurrency(balance, shownCurrency(currency));

/**
 * The constant assertion keeps the strings as literal types, which would otherwise widen to
 * string.
 */
const none = {
  title: 'withdrawNoCardsTitle',
  description: 'withdrawNoCardsMessage',
  action: 'deposit',
} as const;

/** To which of the customer's bank cards the money goes. */
export const WithdrawCardsSelection = observer(function WithdrawCardsSelection({
  store,
}: {
  store: CardPayout;
}) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  // cards is a load and not a list: LoadView hands its data to the sheet, where a missing
  // destinationInfo counts as an empty list and brings up the empty view.
  const { selectedCard, cards } = store;

  function open() {
    // The keyboard may still be up from typing an amount, and would take room from the sheet.
    Keyboard.dismiss();
    sheet.current?.present();
  }

  function choose(card: WithdrawalCard) {
    sheet.current?.dismiss();
    store.setSelectedCard(card);
  }

  function deposit() {
    // The sheet goes first, so that it doesn't stay open over the deposit screen.
    sheet.current?.dismiss();
    rootNavigation.navigate('DepositScreen');
  }

  return (
    <View style={styles.field}>
      <WithdrawSelectButton card={selectedCard} onPress={open} />
      {selectedCard && (
        <HorizontalListItem title={t('cardWithdrawalLimit')} value={limitOf(selectedCard)} />
      )}
      <AppAutoHeightBottomSheet
        ref={sheet}
        maxHeight={sizes.bottomSheetMaxHeight}
        title={t('credit_card')}
      >
        <LoadView load={cards}>
          {({ destinationInfo = [] }) => (
            <SheetScrollView contentContainerStyle={styles.sheet}>
              {destinationInfo.length === 0 && (
                <AccountsEmptyView state={none} onActionPress={deposit} />
              )}
              {destinationInfo.map((card, index) => (
                <View key={card.destinationID}>
                  {index > 0 && <AppDivider />}
                  <WithdrawCardListItem
                    card={card}
                    isSelected={card.destinationID === selectedCard?.destinationID}
                    onPress={() => choose(card)}
                  />
                </View>
              ))}
            </SheetScrollView>
          )}
        </LoadView>
      </AppAutoHeightBottomSheet>
    </View>
  );
});

interface WithdrawCardListItemProps {
  card: WithdrawalCard;
  /**
   * Found by comparing destinationID and not the objects, so a list that was fetched again still
   * marks the chosen card.
   */
  isSelected: boolean;
  onPress: () => void;
}

function WithdrawCardListItem({ card, isSelected, onPress }: WithdrawCardListItemProps) {
  const t = useAppTranslation();
  return (
    <AppTouchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      <GatewayLogo size={ms(32)} uri={card.logo} />
      <View style={styles.texts}>
        <AppText fontFamily="f16w500" numberOfLines={1}>
          {ltrIsolate(card.mask)}
        </AppText>
        <AppText color="textSecondary" numberOfLines={1}>
          {`${t('withdrawalLimit')} ${ltrIsolate(limitOf(card))}`}
        </AppText>
      </View>
      <CardStatusView isVerified={card.isVerified} />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  field: { gap: ms(8) },
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), paddingVertical: ms(12) },
  texts: { flex: 1, gap: ms(2) },
});
