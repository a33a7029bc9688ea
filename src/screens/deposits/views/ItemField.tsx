import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { useCopied } from '@/components/buttons/useCopied';
import { iconLabel } from '@/components/headers/iconLabel';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { AppText, appTheme, ms } from '@/theme';
import { CopyIcon } from './CopyIcon';

interface ItemFieldProps {
  title?: string;
  value: string;
  warning: string;
}

/** A text to be copied to the letter, with what can go wrong. */
export function ItemField({ title, value, warning }: ItemFieldProps) {
  const { isCopied, copy } = useCopied(value);
  return (
    <View style={styles.field}>
      <AppTouchable
        accessibilityLabel={iconLabel('ic_copy', [title, value].filter(Boolean).join(' '))}
        onPress={copy}
        style={styles.box}
      >
        <View style={styles.text}>
          {!!title && (
            <AppText color="textSecondary" fontFamily="f12w400">
              {title}
            </AppText>
          )}
          <AppText fontFamily="f16w400">{ltrIsolate(value)}</AppText>
        </View>
        <CopyIcon isCopied={isCopied} />
      </AppTouchable>
      <View style={styles.warning}>
        <IconView icon="ic_warning" size={ms(16)} color={appTheme.colors.textAttention} />
        <AppText color="textSecondary" fontFamily="f12w400" style={styles.text}>
          {warning}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: ms(8) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(56),
    padding: ms(12),
    borderWidth: ms(1),
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray400,
  },
  text: { flex: 1 },
  warning: { flexDirection: 'row', gap: ms(8) },
});
