import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { PaymentForm } from '@/core/payments/types';
import { IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import { GatewayLogo } from './GatewayLogo';

interface GatewayHeadingProps {
  form: Pick<PaymentForm, 'gatewayLogo' | 'gatewayName'>;
  /** The gateway's own page, opened outside the app. */
  link?: string;
}

/** By whom the customer pays. */
export function GatewayHeading({ form: { gatewayLogo, gatewayName }, link }: GatewayHeadingProps) {
  if (!gatewayLogo && !gatewayName) return null;
  return (
    <View style={styles.heading}>
      <GatewayLogo uri={gatewayLogo} size={ms(44)} isRound />
      <View style={styles.line}>
        <AppText
          accessibilityRole="header"
          fontFamily="f18w500"
          textAlign="center"
          style={styles.name}
        >
          {gatewayName}
        </AppText>
        {!!link && (
          <AppTouchable
            accessibilityLabel={gatewayName}
            accessibilityRole="link"
            hitSlop={ms(12)}
            onPress={() => openLink(link)}
          >
            <IconView
              icon="arrow_top_right_on_square"
              size={ms(20)}
              color={appTheme.colors.primary500}
            />
          </AppTouchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: ms(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  name: { flexShrink: 1 },
});
