/*
 * Draws a round badge from a look, which joins an icon with its tint and background. Screens that
 * know the kind of movement take one of the shared looks, while a transaction has its look chosen
 * by its direction. A direction outside the table gets a look of its own.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { appTheme, type ColorName, ms } from '@/theme';

interface TransactionIconProps {
  icon: IconName;
  tint: ColorName;
  background: ColorName;
  size?: number;
}

/** A round badge for a kind of money movement. */
export function TransactionIcon({ icon, tint, background, size = ms(32) }: TransactionIconProps) {
  // A radius of half the size makes the circle, and the icon takes 70% of it: a size of 64 gives a
  // radius of 32 and an icon of 44.8.
  return (
    <View
      style={[
        styles.badge,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: appTheme.color(background),
        },
      ]}
    >
      <IconView icon={icon} size={size * 0.7} color={appTheme.color(tint)} />
    </View>
  );
}

type Look = Omit<TransactionIconProps, 'size'>;

/**
 * Checked with satisfies and not annotated, so the three names stay known to the compiler and can
 * be taken out without a check for undefined.
 */
export const moneyLooks = {
  deposit: { icon: 'ic_action_deposit', tint: 'eucalyptus600', background: 'eucalyptus200' },
  withdraw: { icon: 'ic_action_withdraw', tint: 'primary600', background: 'primary200' },
  transfer: { icon: 'ic_action_transfer', tint: 'primary600', background: 'primary200' },
} satisfies Record<string, Look>;

const directions: Partial<Record<string, Look>> = {
  DIRECTION_IN: moneyLooks.deposit,
  DIRECTION_OUT: moneyLooks.withdraw,
  DIRECTION_TRANSFER: moneyLooks.transfer,
};
/**
 * The colours of a withdrawal with the icon of a deposit, a pair that none of the known directions
 * has.
 */
const unknown: Look = { ...moneyLooks.withdraw, icon: 'ic_action_deposit' };

/** Which way the money of a transaction went. */
export const TransactionIconListItem = ({
  direction,
  size,
}: {
  direction: string;
  /**
   * Left out, it reaches the badge as undefined and takes the default there.
   */
  size?: number;
}) => <TransactionIcon {...(directions[direction] ?? unknown)} size={size} />;

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
