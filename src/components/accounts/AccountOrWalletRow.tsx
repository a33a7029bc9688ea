import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { FirstLetterCircle } from '@/components/selection/FirstLetterCircle';
import { pressBySpace } from '@/components/selection/pressBySpace';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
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
  return (
    <>
      <AppTouchable
        accessibilityRole={isCheckBox ? 'checkbox' : 'button'}
        aria-checked={isChecked}
        onPress={onPress}
        style={styles.row}
        {...pressBySpace(isCheckBox ? onPress : undefined)}
      >
        {isCheckBox ? (
          <IconView icon={isChecked ? 'ic_checkbox_checked_1' : 'ic_checkbox_unchecked_1'} />
        ) : (
          <View style={styles.badge}>
            <FirstLetterCircle letter={letter} />
          </View>
        )}
        <View style={styles.texts}>
          <AppText fontFamily="f14w500" numberOfLines={1}>
            {title}
          </AppText>
          {!!subtitle && (
            <AppText color="textSecondary" fontFamily="f12w400" numberOfLines={1}>
              {subtitle}
            </AppText>
          )}
        </View>
        {!!amount && (
          <View>
            <AppText fontFamily="f14w500" style={styles.amount} textAlign={textAlignEnd()}>
              {amount}
            </AppText>
            {!!amountCaption && (
              <AppText color="textSecondary" fontFamily="f12w400" textAlign={textAlignEnd()}>
                {amountCaption}
              </AppText>
            )}
          </View>
        )}
      </AppTouchable>
      {hasDivider && <AppDivider color="gray400" />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), height: ms(56) },
  // The badge keeps off the start of its box; this row keeps that distance itself.
  badge: { alignSelf: 'stretch', width: ms(48), marginStart: -ms(16) },
  texts: { flex: 1 },
  amount: { writingDirection: 'ltr', fontVariant: ['tabular-nums'] },
});
