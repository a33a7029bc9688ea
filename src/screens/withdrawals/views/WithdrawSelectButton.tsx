/*
 * Draws the pressable field that names the chosen card by mask and status, and leaves the choosing
 * to its caller. For a screen reader the same facts are joined into one label.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { WithdrawalCard } from '@/core/api/types';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { CardStatusView } from './CardStatusView';

interface WithdrawSelectButtonProps {
  /**
   * Missing until a card is chosen; the field then shows its caption alone.
   */
  card?: WithdrawalCard;
  onPress: () => void;
}

/** The field in which the card is chosen. */
export function WithdrawSelectButton({ card, onPress }: WithdrawSelectButtonProps) {
  const t = useAppTranslation();
  // Undefined without a card, and dropped from the label by the filter. An unverified card masked
  // •• 1111 is read as the caption, the mask and the status, parted by commas; without a card the
  // caption stands there with no comma after it.
  const status = card && t(card.isVerified ? 'verified' : 'unverified');
  return (
    <AppTouchable
      accessibilityLabel={[t('to'), card?.mask, status].filter(Boolean).join(', ')}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.box}
    >
      <View style={styles.texts}>
        <AppText color="textTertiary">{t('to')}</AppText>
        {card && (
          <View style={styles.line}>
            <AppText numberOfLines={1} style={styles.mask}>
              {ltrIsolate(card.mask)}
            </AppText>
            <CardStatusView isVerified={card.isVerified} />
          </View>
        )}
      </View>
      <IconView icon="ic_down2" size={ms(24)} color={appTheme.colors.gray700} />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(56),
    paddingHorizontal: ms(12),
    paddingVertical: ms(4),
    borderWidth: ms(1),
    borderRadius: ms(4),
    borderColor: appTheme.colors.gray400,
  },
  texts: { flex: 1, gap: ms(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  mask: { flexShrink: 1 },
});
