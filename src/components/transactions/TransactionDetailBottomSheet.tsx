/*
 * Shows one transaction in a sheet: its badge, signed amount, status and notice, then the rows
 * that have a value, then the buttons that its actions allow. The sheet keeps no state of the
 * cancellation itself. A press asks first, a confirmed question calls the owner, and the owner's
 * answer decides whether a toast appears and the sheet is asked to close. The signed amount is
 * worked out apart from the sheet, by a plain function of the transaction.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useCopied } from '@/components/buttons/useCopied';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { InformationView, type InformationViewProps } from '@/components/rows/InformationView';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { showHelp } from '@/components/sheets/showHelp';
import type { BackendId } from '@/core/accounts/types';
import type { Transaction } from '@/core/api/types';
import { logEvent } from '@/core/reporting/analytics';
import { openSupportChat } from '@/core/support/openSupportChat';
import { useAppTranslation } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { formatPaymentAmount } from '@/utils/money';
import { TransactionIconListItem } from './TransactionIcon';
import { TransactionStatus } from './TransactionStatus';

interface TransactionDetailBottomSheetProps {
  /**
   * Read again with each render, so a new status or a withdrawn action shows while the sheet is
   * open.
   */
  transaction: Transaction;
  /** Its cancel has not been answered yet. */
  isCancelling: boolean;
  onClosePress: () => void;
  /** True once the withdrawal is cancelled. */
  onCancelPress: (id: BackendId) => Promise<boolean>;
}

// Where the line is full, the time goes to the next one whole.
const timeOf = (seconds: string) => formatSeconds(seconds, 'dd MMMM yyyy, h:mm\u00a0a');

/**
 * Nothing when neither side has an amount, which it shows by its currency. Between currencies only one
 * side has left, and the other has arrived.
 */
export function signedAmount({ direction, srcAmount, dstAmount }: Transaction) {
  // A transfer counts as outgoing, so it is headed by the side that lost money.
  const isOutgoing = direction === 'DIRECTION_OUT' || direction === 'DIRECTION_TRANSFER';
  // The destination stands first and is therefore the fallback below when neither sign fits the
  // direction.
  const sides = [dstAmount, srcAmount].filter((side) => side?.currency);
  // A transfer of -300 USD into +276.45 EUR looks for a negative side, passes over the euros and
  // takes the dollars: -$300. An absent isNegative counts as positive.
  const amount = sides.find((side) => Boolean(side?.isNegative) === isOutgoing) ?? sides[0];
  // The sign comes from the direction and not from the side: a transfer with nothing but +500 USD
  // at its destination falls back to that side and still reads -$500.
  return amount && `${isOutgoing ? '-' : '+'}${formatPaymentAmount(amount.value, amount.currency)}`;
}

/**
 * Stands in for a level that the table below doesn't know, so that the text of the panel still
 * shows.
 */
const plainNotice = { type: 'simple', textType: 'info', hideBG: true } as const;

/**
 * Partial makes a lookup possibly undefined for the compiler, which is why its user needs a
 * fallback.
 */
const notices: Partial<Record<string, InformationViewProps>> = {
  LEVEL_WARNING: { type: 'warning', icon: 'ic_triangel_warning' },
  LEVEL_INFO: { type: 'info', icon: 'ic_info_circle_filled' },
  LEVEL_ERROR: { type: 'error', icon: 'ic_info_circle_filled' },
  LEVEL_NONE: { type: 'info', icon: 'ic_triangel_warning' },
};

export function TransactionDetailBottomSheet({
  transaction,
  isCancelling,
  onClosePress,
  onCancelPress,
}: TransactionDetailBottomSheetProps) {
  const t = useAppTranslation();
  // Without dependencies it logs once for a mount, and not again when the transaction changes.
  useEffect(() => logEvent('bottomsheet_transaction_details'), []);
  // A transaction without actions gets an empty list, so the lookups below find nothing instead of
  // throwing.
  const { direction, status, infoPanel, actions = [] } = transaction;
  const amount = signedAmount(transaction);
  // The notice in the scrolled part and the button under it hang on this one flag, so neither
  // shows without the other.
  const canCancel = actions.includes('ACTION_CANCEL');
  // The first of each pair is both the translation key and the React key, so it must stay unique.
  // A row with an empty value is left out, and for that an absent transactionID becomes '' and not
  // the text "undefined".
  const details = [
    ['created', timeOf(transaction.createdTs)],
    ['from', transaction.srcName],
    ['to', transaction.dstName],
    ['type', transaction.type],
    ['statusUpdated', timeOf(transaction.updatedTs)],
    ['transactionId', String(transaction.transactionID ?? '')],
  ] as const;

  // The buttons stand outside the scroll view, so they stay in reach however long the details are.
  return (
    <>
      <SheetScrollView nestedScrollEnabled contentContainerStyle={styles.details}>
        <View style={styles.top}>
          <TransactionIconListItem direction={direction} size={ms(64)} />
          <AppText
            role="heading"
            aria-label={[transaction.type, amount].filter(Boolean).join(' ')}
            fontFamily="f28w500"
            textAlign="center"
            style={styles.amount}
          >
            {amount}
          </AppText>
          <TransactionStatus status={status} fontFamily="f16w500" hasIcon />
        </View>
        {infoPanel && (
          <InformationView {...(notices[infoPanel.level] ?? plainNotice)} text={infoPanel.text} />
        )}
        <View style={styles.rows}>
          {details.map(
            ([title, value]) =>
              !!value && (
                <HorizontalListItem key={title} multiline title={t(title)} value={value} />
              ),
          )}
        </View>
        {canCancel && (
          <View style={[styles.notice, { backgroundColor: appTheme.color('gray300') }]}>
            <AppText color="textSecondary">{t('cancelOperationNotice')}</AppText>
          </View>
        )}
      </SheetScrollView>
      <View style={styles.actions}>
        {canCancel && (
          <CancelButton
            isBusy={isCancelling}
            cancel={async () => {
              // On false the sheet stays open and no toast appears.
              if (!(await onCancelPress(transaction.id))) return;
              toastPresenter({ props: { title: t('cancelOperationSuccess') } });
              // The answer may come when the customer has already opened another transaction, so
              // the owner decides whether there is still something to close.
              onClosePress();
            }}
          />
        )}
        {actions.includes('ACTION_COPY_DETAILS') && (
          <CopyButton text={transaction.detailsForCopy} />
        )}
        {actions.includes('ACTION_CONTACT_CUSTOMER_CARE') && (
          <PrimaryButton title={t('contactSupport')} onPress={openSupportChat} />
        )}
      </View>
    </>
  );
}

/** Asks before it cancels. */
function CancelButton({ isBusy, cancel }: { isBusy: boolean; cancel: () => Promise<void> }) {
  const t = useAppTranslation();
  // The press opens the question and nothing more. The button titled 'cancel' turns the question
  // down and has no handler; the request starts from 'confirm' alone.
  const ask = () =>
    showHelp({
      title: t('cancelOperationConfirmTitle'),
      message: t('cancelOperationConfirmMessage'),
      buttons: [
        { title: t('cancel'), type: 'secondary' },
        { title: t('confirm'), onPress: () => void cancel() },
      ],
    });
  // Disabled until the answer is in, so that a second press can't ask for the same cancellation
  // again.
  return (
    <PrimaryButton
      type="text"
      title={t('cancelOperation')}
      disabled={isBusy}
      isLoading={isBusy}
      onPress={ask}
    />
  );
}

/** Says for a moment that it has copied. */
function CopyButton({ text }: { text: string }) {
  const t = useAppTranslation();
  const { isCopied, copy } = useCopied(text);
  return (
    <PrimaryButton
      type="secondary"
      title={t(isCopied ? 'successCopied' : 'copyDetails')}
      startIcon={isCopied ? 'ic_success_toast' : undefined}
      tintIcon="eucalyptus400"
      onPress={copy}
    />
  );
}

/**
 * The buttons come last in the sheet, so their padding adds the safe area of the screen.
 */
const styles = StyleSheet.create({
  details: { gap: ms(16), paddingHorizontal: ms(16), paddingBottom: ms(16) },
  top: { alignItems: 'center', gap: ms(8) },
  amount: { writingDirection: 'ltr' },
  rows: { gap: ms(12) },
  notice: { padding: ms(12), borderRadius: ms(8) },
  actions: { gap: ms(12), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});
