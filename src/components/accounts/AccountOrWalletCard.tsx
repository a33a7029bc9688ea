import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { FittingText } from '@/components/text/FittingText';
import { AppText, ms } from '@/theme';
import { AccountListItemBackground } from './AccountListItemBackground';

interface AccountOrWalletCardProps extends PropsWithChildren {
  title: string;
  /** An amount runs from left to right in every language. */
  isAmount?: boolean;
  subtitle: string;
  /** Follows the title. */
  marks?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The card of an account or a wallet; the children are its buttons. */
export function AccountOrWalletCard({
  title,
  isAmount,
  subtitle,
  marks,
  style,
  children,
}: AccountOrWalletCardProps) {
  return (
    <InfoContentView style={[styles.card, style]}>
      <AccountListItemBackground />
      <View style={styles.top}>
        <FittingText
          fontFamily={isAmount ? 'f28w500' : 'f20w500'}
          style={[styles.title, isAmount && styles.amount]}
        >
          {title}
        </FittingText>
        {marks}
      </View>
      <AppText color="textSecondary" numberOfLines={1}>
        {subtitle}
      </AppText>
      <View style={styles.buttons}>{children}</View>
    </InfoContentView>
  );
}

interface AccountOrWalletCardButtonProps extends PrimaryButtonProps {
  /** What the card shows: a list has the same buttons over and over. */
  owner?: string;
}

/** The buttons of a card share its width. */
export const AccountOrWalletCardButton = ({ owner, ...props }: AccountOrWalletCardButtonProps) => (
  <PrimaryButton
    accessibilityLabel={owner && `${props.title}: ${owner}`}
    size="small"
    {...props}
    style={styles.button}
  />
);

export const cardHeight = ms(138);

const styles = StyleSheet.create({
  card: { height: cardHeight, borderRadius: ms(12), overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(6), height: ms(34) },
  title: { flex: 1 },
  amount: { writingDirection: 'ltr' },
  // A white one would look smaller within its border.
  button: { flex: 1, borderWidth: 0 },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: ms(8) },
});
