import { observer } from 'mobx-react-lite';
import { type ComponentType, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { emitter } from '@/core/navigation/emitter';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, ReactText } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { formatWidgetCurrency, formatWidgetNumber, readAmount } from '../amounts';
import { bonus150Store } from '../Bonus150Store';
import type { Bonus150ResultsInfo } from '../bonus150Api';
import {
  Bonus150RealMoneySheet,
  Bonus150TitleWithQuestion,
  RealMoneyFormula,
  type RealMoneySheetHandle,
} from '../RealMoney';
import { Bonus150LotsProgress, Bonus150WidgetInfoRow, WidgetCard } from '../widget/WidgetParts';
import { openWithdrawSheet } from './Bonus150WithdrawSheet';
import { ProfitRows } from './ProfitRows';
import { PromoCodeBox, PromoCodeCard } from './PromoCode';

interface ResultsProps {
  results: Bonus150ResultsInfo;
}

function NoFunds({ results }: ResultsProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <>
      <WidgetCard>
        <AppText fontFamily="f16w500" textAlign="center">
          {t('bonus150_no_funds_title')}
        </AppText>
        <ProfitRows results={results} />
      </WidgetCard>
      <WidgetCard style={styles.centered}>
        <AppLocalImage icon="bonus_150_coins" scale={4} />
        {results.promoCode && (
          <>
            <AppText color="textSecondary" textAlign="center">
              {t('bonus150_promo_code_hint')}
            </AppText>
            <PromoCodeBox code={results.promoCode.value ?? ''} />
          </>
        )}
        <PrimaryButton
          onPress={() => navigation.navigate('DepositScreen', {})}
          size="small"
          style={styles.button}
          title={t('bonus150_make_deposit')}
        />
      </WidgetCard>
    </>
  );
}

function BeforeReel({ results }: ResultsProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<RealMoneySheetHandle>(null);
  const sumLots = formatWidgetNumber(results.sumLots);
  return (
    <>
      <WidgetCard>
        <AppText fontFamily="f16w500" textAlign="center">
          {t('bonus150_spin_cta')}
        </AppText>
        <ProfitRows results={results} />
      </WidgetCard>
      <WidgetCard>
        <Bonus150TitleWithQuestion
          centered
          onQuestionPress={() => sheet.current?.present()}
          title={t('bonus150_spin_to_get')}
        />
        <RealMoneyFormula sumLots={sumLots} />
        <PrimaryButton
          onPress={() => navigation.navigate('Bonus150SpinReelScreen')}
          size="small"
          title={t('bonus150_spin_title')}
        />
        <Bonus150RealMoneySheet ref={sheet} sumLots={sumLots} />
      </WidgetCard>
    </>
  );
}

function BeforeChoice({ results }: ResultsProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const end = Number(results.autoTradingEnabledTs);
  return (
    <WidgetCard>
      <AppText>
        {t('bonus150_choose_whithdraw', {
          date: end ? formatSeconds(end, 'MMMM dd, yyyy') : '',
        })}
      </AppText>
      <PrimaryButton
        endIcon="ic_arrow_long_right"
        onPress={() => navigation.navigate('Bonus150ChooseWithdrawalScreen')}
        size="small"
        title={t('choose')}
      />
    </WidgetCard>
  );
}

const amountMarker = '%bonus150_withdraw_amount%';

/** The amount stands out of its sentence. */
function Bonus150TradeToWithdrawText({ amount }: { amount: string }) {
  const t = useAppTranslation();
  const sentence = t('bonus150_widget_trade_to_withdraw', { amount: amountMarker });
  const pieces = sentence.includes(amountMarker)
    ? sentence.split(amountMarker)
    : [`${sentence} `, ''];
  return (
    <AppText fontFamily="f16w400" textAlign="center">
      {pieces.flatMap((piece, index) => [
        index > 0 && (
          <ReactText fontFamily="f16w500" key={index}>
            {amount}
          </ReactText>
        ),
        piece,
      ])}
    </AppText>
  );
}

function TradeOn({ results: { promoCode, tradingWithdrawal } }: ResultsProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  if (!tradingWithdrawal) return null;
  return (
    <>
      <PromoCodeCard promoCode={promoCode} />
      <WidgetCard>
        <Bonus150TradeToWithdrawText
          amount={formatWidgetCurrency(tradingWithdrawal.withdrawalAmount)}
        />
        <Bonus150LotsProgress
          lotsLeft={tradingWithdrawal.leftLots}
          progress={readAmount(tradingWithdrawal.progressBarPercentage)}
          sumLots={tradingWithdrawal.sumLots}
        />
        <PrimaryButton
          onPress={() => navigateToTab(navigation, 'TradeTab')}
          size="small"
          title={t('trade')}
        />
      </WidgetCard>
    </>
  );
}

/** Asks twice: the profit of the other bonus is lost with it. */
function askToClose111() {
  const confirm = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate('bonus150_close_bonus111_confirm_title'),
      message: translate('bonus150_close_bonus111_confirm_message'),
      buttons: [
        { title: translate('cancel'), type: 'secondary' },
        { title: translate('bonus150_close_forever'), onPress: bonus150Store.closeBonus111 },
      ],
    });
  emitter.emit('showBottomSheetAlertData', {
    title: translate('bonus150_bonus111_alert_title'),
    message: translate('bonus150_bonus111_alert_message'),
    buttons: [
      { title: translate('bonus150_close_bonus111'), type: 'secondary', onPress: confirm },
      { title: translate('sharedOkay') },
    ],
  });
}

const Blocked = observer(function Blocked({
  results: { promoCode, tradingWithdrawal },
}: ResultsProps) {
  const t = useAppTranslation();
  if (!tradingWithdrawal) return null;
  return (
    <>
      <PromoCodeCard promoCode={promoCode && { ...promoCode, isUsed: false }} />
      <WidgetCard>
        <Bonus150WidgetInfoRow
          label={t('bonus150_widget_withdrawal_amount')}
          value={formatWidgetCurrency(tradingWithdrawal.withdrawalAmount)}
        />
        <Bonus150LotsProgress
          fillColor="gray500"
          labelColor="textTertiary"
          lotsLeft={tradingWithdrawal.leftLots}
          progress={readAmount(tradingWithdrawal.progressBarPercentage)}
          sumLots={tradingWithdrawal.sumLots}
          trackColor="gray300"
        />
        <AppDivider />
        <View style={styles.text}>
          <AppText fontFamily="f16w500">{t('bonus150_widget_bonus111_title')}</AppText>
          <AppText color="textSecondary">{t('bonus150_widget_bonus111_description')}</AppText>
        </View>
        <PrimaryButton
          isLoading={bonus150Store.isClosingBonus111}
          onPress={askToClose111}
          size="small"
          title={t('bonus150_widget_close_bonus111')}
          type="secondary"
        />
      </WidgetCard>
    </>
  );
});

function ReadyToWithdraw({ results: { tradingWithdrawal } }: ResultsProps) {
  const t = useAppTranslation();
  const {
    leftLots = '0',
    progressBarPercentage = '1',
    sumLots,
    withdrawalAmount,
  } = tradingWithdrawal ?? {};
  return (
    <WidgetCard>
      <AppLocalImage icon="bonus_150_coin_image_final" scale={3.4} style={styles.picture} />
      <AppText fontFamily="f18w500" textAlign="center">
        {t('bonus150_withdraw_now', { amount: formatWidgetCurrency(withdrawalAmount) })}
      </AppText>
      <Bonus150LotsProgress
        isGoalAchieved
        lotsLeft={leftLots}
        progress={readAmount(progressBarPercentage)}
        sumLots={sumLots}
      />
      <PrimaryButton
        disabled={!withdrawalAmount}
        onPress={() => openWithdrawSheet(withdrawalAmount ?? '0')}
        size="small"
        title={t('bonus150_withdraw')}
      />
    </WidgetCard>
  );
}

function Withdrawn() {
  const t = useAppTranslation();
  return (
    <WidgetCard style={styles.centered}>
      <AppLocalImage icon="bonus_150_coin_image_final" scale={3.4} />
      <AppText fontFamily="f20w500" textAlign="center">
        {t('bonus150_widget_congratulations')}
      </AppText>
      <AppText color="textSecondary" textAlign="center">
        {t('bonus150_widget_withdrawn_all')}
      </AppText>
    </WidgetCard>
  );
}

const bodies: Partial<Record<string, ComponentType<ResultsProps>>> = {
  STATUS_NO_FUNDS: NoFunds,
  STATUS_YES_FUNDS_NO_WHEEL: BeforeReel,
  STATUS_YES_FUNDS_YES_WHEEL_NO_CHOICE: BeforeChoice,
  STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_NOT_COMPLETED: TradeOn,
  STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_BLOCKED: Blocked,
  STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_COMPLETED: ReadyToWithdraw,
  STATUS_YES_FUNDS_YES_WHEEL_CHOICE_MONEY_TRANSFERRED: Withdrawn,
};

/** The outcome of the challenge, and the next step towards the money. */
export function Bonus150EndedStateContent({ results }: ResultsProps) {
  const Body = bodies[results.status ?? ''];
  return Body ? <Body results={results} /> : null;
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  picture: { alignSelf: 'center' },
  button: { alignSelf: 'stretch' },
  text: { gap: ms(4) },
});
