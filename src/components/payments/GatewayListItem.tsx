import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { PaymentGateway } from '@/core/payments/types';
import { IconView } from '@/icons/IconView';
import { formatLtrRange } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { coinDecimals, toCurrency } from '@/utils/money';
import { GatewayLogo } from './GatewayLogo';
import { needsVerification } from './useGatewaySelect';

interface GatewayListItemProps {
  item: PaymentGateway;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** With its own decimals: the least payment in coins may be a small part of one. */
function limitText(limit = '', currency: string) {
  const decimals = /\.(\d*[1-9])0*$/.exec(limit)?.[1] ?? '';
  return toCurrency(limit, currency, Math.min(decimals.length, coinDecimals));
}

export const GatewayListItem = observer(function GatewayListItem({
  item,
  isSelected,
  disabled,
  onPress,
}: GatewayListItemProps) {
  const t = useAppTranslation();
  const { name, logo, limits } = item;
  return (
    <AppTouchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={[
        styles.card,
        { borderColor: appTheme.color(isSelected ? 'primary500' : 'gray300') },
        disabled && styles.disabled,
      ]}
    >
      <GatewayLogo uri={logo} size={ms(32)} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.title]}>
          <AppText fontFamily="f16w500" numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {needsVerification(item) && (
            <View style={styles.warning}>
              <IconView icon="ic_warning" size={ms(16)} color={appTheme.colors.orange500} />
              <AppText color="textSecondary" fontFamily="f12w400" numberOfLines={1}>
                {t('verificationRequiredTitle')}
              </AppText>
            </View>
          )}
        </View>
        {limits && (
          <View style={styles.line}>
            <AppText color="textSecondary">{t('limits')}</AppText>
            <AppText color="textSecondary" numberOfLines={1} style={styles.limits}>
              {formatLtrRange(
                limitText(limits.minLimit, limits.currency),
                limitText(limits.maxLimit, limits.currency),
              ).toUpperCase()}
            </AppText>
          </View>
        )}
      </View>
    </AppTouchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(68),
    marginHorizontal: ms(16),
    marginBottom: ms(8),
    padding: ms(12),
    borderWidth: ms(1),
    borderRadius: ms(8),
  },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: ms(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  // A name that leaves no room has the warning below it.
  title: { flexWrap: 'wrap', rowGap: 0 },
  name: { flexShrink: 1 },
  warning: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, gap: ms(4) },
  limits: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
