import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { StyledText } from '@/components/text/StyledText';
import { AccountCardSection } from '@/components/trading/AccountCardSection';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { DEPOSIT_BONUS_TERMS_URL } from '@/core/links/appSharedUrls';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, fonts, ms, ReactText } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { toCurrency } from '@/utils/money';
import { openLink } from '@/utils/urls';

interface ExplainedAmountProps {
  title: TranslationKey;
  explanation: TranslationKey;
  amount: string;
}

function ExplainedAmount({ title, explanation, amount }: ExplainedAmountProps) {
  const t = useAppTranslation();
  const explain = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t(title),
      message: t(explanation),
      buttons: [{ title: t('sharedOkay') }],
    });
  return (
    <AppTouchable onPress={explain} style={styles.line}>
      <AppText color="gray600">{t(title)}</AppText>
      <IconView icon="ic_question_mark_circle" size={ms(20)} color={appTheme.colors.gray500} />
      <AppText fontFamily="f14w500" style={styles.amount} textAlign={textAlignEnd()}>
        {amount}
      </AppText>
    </AppTouchable>
  );
}

/** The bonus that an account carries, and when its profit can be had. */
export const AccountDetailsDepositBonus = observer(function AccountDetailsDepositBonus({
  store,
}: {
  store: RealAccountDetailsStore;
}) {
  const t = useAppTranslation();
  const { depositBonusInfo, currency } = store.fullAccountModel ?? {};
  if (!depositBonusInfo) return null;
  const { bonusAmount, profitAmount, profitPayoutTs } = depositBonusInfo;
  const date = formatSeconds(profitPayoutTs, 'MMMM dd, yyyy');
  return (
    <AccountCardSection title={t('depositBonus')}>
      <ExplainedAmount
        title="bonus"
        explanation="accountBonusDetailsSheetDescription"
        amount={toCurrency(bonusAmount, currency)}
      />
      <ExplainedAmount
        title="withdrawableBonus"
        explanation="accountBonusDetailsSheetWithdrawDescription"
        amount={toCurrency(profitAmount, currency)}
      />
      {Number(profitPayoutTs) > 0 && (
        <StyledText
          text={t('bonusGoesToBalance', { date })}
          styles={[fonts.f14w400, { color: appTheme.colors.gray700 }]}
        />
      )}
      <AppTouchable accessibilityRole="link" onPress={() => openLink(DEPOSIT_BONUS_TERMS_URL)}>
        <AppText color="gray600">
          {t('accountBonusDetailsDescription')}{' '}
          <ReactText color="brandDark">{t('viewDetails')}</ReactText>
        </AppText>
      </AppTouchable>
    </AccountCardSection>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(8), minHeight: ms(24) },
  amount: { flex: 1 },
});
