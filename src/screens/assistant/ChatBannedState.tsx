/*
 * Fills the chat's place with a message and a button that leads to the support chat. It reads no
 * store: whoever renders it decides that the user is banned.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { dismissFittedPresented } from '@/components/sheets/FittedSheet';
import { openSupportChat } from '@/core/support/openSupportChat';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, FlexSpace, ms, sizes } from '@/theme';

/** In place of the chat for whoever may not use it. */
export function ChatBannedState() {
  const t = useAppTranslation();
  // Dismissing comes first; the other way round it could hit what the support chat has just
  // presented.
  function ask() {
    dismissFittedPresented();
    openSupportChat();
  }
  return (
    <View style={styles.column}>
      <FlexSpace />
      <IconView icon="ic_env_sad" scale={3} />
      <AppText color="textSecondary" fontFamily="f16w400" textAlign="center">
        {t('chat_banned_message')}
      </AppText>
      <FlexSpace />
      <PrimaryButton
        type="secondary"
        title={t('contactSupport')}
        onPress={ask}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The bottom padding adds the safe area, which keeps the button clear of the system's own bar.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    gap: ms(32),
    paddingHorizontal: ms(32),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  button: { alignSelf: 'stretch' },
});
