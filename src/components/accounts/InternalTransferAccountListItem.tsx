import { translateText, useAppTranslation } from '@/localization/i18n';
import { fixRateLabel, formatCurrency, platformToUI, tariffToLocale } from '@/utils/money';
import { AccountOrWalletRow } from './AccountOrWalletRow';
import type { SelectionAccount } from './selectionAccount';

interface InternalTransferAccountListItemProps {
  item: SelectionAccount;
  onPress: () => void;
}

export function InternalTransferAccountListItem({
  item,
  onPress,
}: InternalTransferAccountListItemProps) {
  const t = useAppTranslation();
  const { platform, tariffName, isFixRate, fixRateValue } = item;
  const kind = [
    platform && platformToUI(platform),
    tariffName && translateText(tariffToLocale(tariffName)),
  ]
    .filter(Boolean)
    .join(' ');
  return (
    <AccountOrWalletRow
      letter={tariffName?.charAt(0)}
      title={item.accountName}
      subtitle={isFixRate ? `${kind}, ${fixRateLabel(fixRateValue)}` : kind}
      amount={formatCurrency(item.balance, item.currency)}
      amountCaption={t('balance')}
      onPress={onPress}
    />
  );
}
