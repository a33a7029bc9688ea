/*
 * Joins the password input, the list of rules and the control that generates a password. Typed and
 * generated text both go through change, which has the store judge the text and then hands it to
 * the parent. So the parent owns the text, while the store owns the verdict, its error and the
 * generating flag.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { PasswordInput } from '@/components/password/PasswordInput';
import type { AccountPasswordRequirementsStore } from '@/core/trading/AccountPasswordRequirementsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { MtPasswordRulesView } from './MtPasswordRulesView';

interface MTCreatePasswordViewProps {
  store: AccountPasswordRequirementsStore;
  password: string;
  setPassword: (password: string) => void;
  /** Shown while the rules have nothing to say. */
  error?: string;
  onSubmitPress?: () => void;
}

/** A new MetaTrader password: typed or generated, and judged by the backend's rules. */
export const MTCreatePasswordView = observer(function MTCreatePasswordView({
  store,
  password,
  setPassword,
  error,
  onSubmitPress,
}: MTCreatePasswordViewProps) {
  const t = useAppTranslation();

  const change = (text: string) => {
    // Blanks at the ends reach neither the store nor the parent: '  trader#2026 ' is judged and
    // kept as 'trader#2026'. Blanks inside the text stay, for the rules to judge.
    const trimmed = text.trim();
    store.validates(trimmed);
    setPassword(trimmed);
  };
  const generate = async () => {
    const generated = await store.generatePassword();
    // An empty result leaves the field and its verdict as they were. The spinner stands in for the
    // button while the store generates, so it cannot be pressed twice.
    if (generated) change(generated);
  };

  return (
    <View style={styles.column}>
      <PasswordInput
        copiedText="copied"
        onChange={change}
        onSubmitPress={onSubmitPress}
        passwordError={store.error ?? error}
        placeholder="yourPassword"
        value={password}
      />
      <MtPasswordRulesView store={store} />
      {store.isGenerating ? (
        <Spinner style={styles.generate} />
      ) : (
        <AppTouchable hitSlop={ms(8)} onPress={generate} style={styles.generate}>
          <AppText color="textLink" fontFamily="f14w500">
            {t('generatePassword')}
          </AppText>
        </AppTouchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { gap: ms(12) },
  generate: { alignSelf: 'flex-start', minHeight: ms(24), justifyContent: 'center' },
});
