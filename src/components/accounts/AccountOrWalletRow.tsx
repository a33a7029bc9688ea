import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { FirstLetterCircle } from '@/components/selection/FirstLetterCircle';
import { IconView } from '@/icons/IconView';
import { AppText, ms } from '@/theme';

interface AccountOrWalletRowProps {
  /** In the badge at the start. */
  letter?: string;
  /** Given for one of several choices: a checkbox in place of the badge. */
  isChecked?: boolean;
  title: string;
  subtitle?: string;
  amount?: string;
  amountCaption?: string;
  hasDivider?: boolean;
  onPress: () => void;
}

/** A wallet or an account in a list to choose from. */
export function AccountOrWalletRow({
  letter = '',
  isChecked,
  title,
  subtitle,
  amount,
  amountCaption,
  hasDivider,
  onPress,
}: AccountOrWalletRowProps) {
  const isCheckBox = isChecked !== undefined;
  const large = isCheckBox ? 'f16w500' : 'f14w500';
  const small = isCheckBox ? 'f14w400' : 'f12w400';
  return (
    <>
      <AppTouchable
        accessibilityRole={isCheckBox ? 'checkbox' : 'button'}
        aria-checked={isChecked}
        onPress={onPress}
        style={styles.row}
      >
        {isCheckBox ? (
          <IconView
            icon={isChecked ? 'ic_checkbox_checked' : 'ic_checkbox_unchecked'}
            size={ms(24)}
          />
        ) : (
          <View style={styles.badge}>
            <FirstLetterCircle letter={letter} />
          </View>
        )}
        {/* Line by line: what stands under a long amount has the room that its caption leaves. */}
        <View style={styles.lines}>
          <View style={styles.line}>
            <AppText fontFamily={large} numberOfLines={1} style={styles.start}>
              {title}
            </AppText>
            {!!amount && (
              <AppText fontFamily={large} style={styles.amount}>
                {amount}
              </AppText>
            )}
          </View>
          {!!(subtitle || amountCaption) && (
            <View style={styles.line}>
              <AppText
                color="textSecondary"
                fontFamily={small}
                numberOfLines={1}
                style={styles.start}
              >
                {subtitle}
              </AppText>
              {!!amountCaption && (
                <AppText color="textSecondary" fontFamily={small}>
                  {amountCaption}
                </AppText>
              )}
            </View>
          )}
        </View>
      </AppTouchable>
      {hasDivider && <AppDivider color="gray400" />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), height: ms(56) },
  // The badge keeps off the start of its box; this row keeps that distance itself.
  badge: { alignSelf: 'stretch', width: ms(48), marginStart: -ms(16) },
  lines: { flex: 1 },
  line: { flexDirection: 'row', gap: ms(12) },
  start: { flex: 1 },
  amount: { writingDirection: 'ltr', fontVariant: ['tabular-nums'] },
});
