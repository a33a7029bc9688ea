import { StyleSheet, View } from 'react-native';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { openSupportChat } from '@/core/support/openSupportChat';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';

/** What to know about the backup codes, beside every list of them. */
export function RecoveryCodesWarning() {
  const t = useAppTranslation();
  const { orange100, orange500 } = appTheme.colors;
  return (
    <View style={[styles.box, { backgroundColor: orange100 }]}>
      <IconView icon="ic_warning" size={ms(24)} color={orange500} />
      <AppMarkdownText
        onLinkPress={openSupportChat}
        style={styles.text}
        text={t('codesWarning')}
        textAlign="auto"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: ms(12), padding: ms(16), borderRadius: ms(12) },
  text: { flex: 1 },
});
