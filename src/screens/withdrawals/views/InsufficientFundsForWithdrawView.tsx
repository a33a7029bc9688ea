/*
 * Warns by a text with links that there is no money to take out, and follows the pressed link by
 * its target: deposit opens the deposit screen for the given account, anything else the support
 * chat.
 */
import { InformationView } from '@/components/rows/InformationView';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import type { TransferModel } from '@/core/accounts/types';
import { useAppNavigation } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';

/** There is nothing to withdraw from. */
export function InsufficientFundsForWithdrawView({ account }: { account?: TransferModel }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();

  function follow(target: string) {
    // Replaces this screen, so that back from the deposit doesn't return to a withdrawal without
    // money.
    if (target === 'deposit') navigation.replace('DepositScreen', { account });
    else openSupportChat();
  }

  return (
    <InformationView
      element={
        <AppMarkdownText
          onLinkPress={follow}
          style={commonStyles.flexOne}
          text={t('insufficientFundsForWithdraw')}
          textAlign="auto"
        />
      }
      type="warning"
    />
  );
}
