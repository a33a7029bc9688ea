/*
 * Shows one of three things in the same box: a spinner, the list of rules, or an error with a way
 * to try again. The choice is made from the store on each render, and the checks within the list
 * follow the store's verdict on the current text.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { PasswordRuleBox, PasswordRuleList } from '@/components/password/PasswordRuleList';
import type { AccountPasswordRequirementsStore } from '@/core/trading/AccountPasswordRequirementsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface MtPasswordRulesViewProps {
  store: AccountPasswordRequirementsStore;
}

/** The backend's rules for a MetaTrader password. */
export const MtPasswordRulesView = observer(function MtPasswordRulesView({
  store,
}: MtPasswordRulesViewProps) {
  const t = useAppTranslation();

  const content = () => {
    // Asked first, so loading hides both the rules and the error.
    if (store.isLoading) {
      return <Spinner style={styles.loading} />;
    }
    if (store.hasRequirements) {
      // The list knows nothing of the store: each item's name becomes the title, and its verdict
      // the mark.
      const rules = store.items.map(({ name, isValid }) => ({ title: name, isMet: isValid }));
      return <PasswordRuleList rules={rules} />;
    }
    // Reached when nothing is loading and there are no rules to show. The press handler is the
    // store's own retry, handed over without its object, so it has to work when called that way.
    return (
      <>
        <AppText accessibilityRole="alert" color="textNegative">
          {t('mt_password_requirements_error')}
        </AppText>
        <AppTouchable hitSlop={ms(8)} onPress={store.retry} style={styles.retry}>
          <AppText color="textLink" fontFamily="f14w500">
            {t('tryAgainButton')}
          </AppText>
        </AppTouchable>
      </>
    );
  };
  return <PasswordRuleBox>{content()}</PasswordRuleBox>;
});

const styles = StyleSheet.create({
  loading: { minHeight: ms(100) },
  retry: { alignSelf: 'flex-start' },
});
