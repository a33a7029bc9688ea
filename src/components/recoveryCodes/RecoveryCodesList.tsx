import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, toRgba } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';

interface RecoveryCodesListProps {
  recoveryCodes: readonly string[];
  /** Stand-ins of codes: nobody can read or copy them. */
  isBlurred?: boolean;
}

/** Backup codes in a column, each with its number and a button that copies it. */
export function RecoveryCodesList({ recoveryCodes, isBlurred = false }: RecoveryCodesListProps) {
  const t = useAppTranslation();
  return (
    <View role="list" aria-hidden={isBlurred} style={[styles.codes, isBlurred && styles.dimmed]}>
      {recoveryCodes.map((code, index) => (
        <View key={code} role="listitem" style={styles.code}>
          <AppText color="gray600" textAlign={textAlignEnd()} style={styles.position}>
            {index + 1}.
          </AppText>
          <AppText fontFamily="f16w500" style={[styles.digits, isBlurred && styles.blurred]}>
            {code}
          </AppText>
          <AppTouchable
            accessibilityLabel={`${t('ai_copy_text')} ${index + 1}`}
            hitSlop={ms(8)}
            onPress={isBlurred ? undefined : () => copyToClipboard(code, 'codeCopied')}
          >
            <IconView icon="ic_copy" size={ms(24)} color={appTheme.colors.brandDark} />
          </AppTouchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  codes: { alignSelf: 'center', gap: ms(12) },
  code: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  position: { minWidth: ms(24) },
  digits: { flexGrow: 1, fontVariant: ['tabular-nums'] },
  dimmed: { opacity: 0.6 },
  // The shadow alone is drawn. Older phones know no other blur.
  blurred: {
    color: 'transparent',
    textShadowColor: toRgba(appTheme.colors.textPrimary, 0.7),
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: ms(8),
  },
});
