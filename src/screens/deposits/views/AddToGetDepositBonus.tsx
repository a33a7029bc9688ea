import { observer } from 'mobx-react-lite';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ReactText } from '@/theme';
import { toCurrency } from '@/utils/money';
import type { DepositFormStore } from '../DepositFormStore';

/** How much is missing for the higher bonus. The text has the sum and the percent in brackets. */
export const AddToGetDepositBonus = observer(function AddToGetDepositBonus({
  store,
}: {
  store: DepositFormStore;
}) {
  const t = useAppTranslation();
  const { bonusConditions: conditions, currency } = store.depositBonusData ?? {};
  if (!conditions?.amountDepositForTooltip) return null;
  const text = t('addToGetDepositBonus', {
    amount: conditions.amountDepositForTooltip,
    percent: conditions.bonusPercentAfter,
  });
  // The text names dollars, whatever the account holds.
  const sum = ltrIsolate(toCurrency(conditions.amountDepositForTooltip, currency));
  return (
    <AppText color="textSecondary" textAlign="center">
      {text.split(/[[\]]/).map((part, index) =>
        index % 2 === 0 ? (
          part
        ) : (
          <ReactText
            key={part}
            color={part.includes('%') ? 'eucalyptus700' : 'textPrimary'}
            fontFamily="f14w500"
          >
            {part.includes('%') ? part : sum}
          </ReactText>
        ),
      )}
    </AppText>
  );
});
