import { useAppTranslation } from '@/localization/i18n';
import type { PasswordRules } from '@/utils/validators';
import { PasswordRuleBox, PasswordRuleList } from './PasswordRuleList';

const order = [
  'passwordLength',
  'passwordLowerCase',
  'passwordUpperCase',
  'passwordNumber',
  'passwordSpecialCharacters',
] as const;

/** The rules of the customer's own password. */
export function PasswordRulesView({ validates }: { validates: Partial<PasswordRules> }) {
  const t = useAppTranslation();
  const rules = order.flatMap((rule) => {
    const isMet = validates[rule];
    return isMet === undefined ? [] : { title: t(rule), isMet };
  });
  return (
    <PasswordRuleBox>
      <PasswordRuleList rules={rules} />
    </PasswordRuleBox>
  );
}
