import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type FontName, ms } from '@/theme';

interface BlockCardProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** What each block of a contest's page stands on. */
export const BlockCard = ({ style, children }: BlockCardProps) => (
  <View style={[styles.card, style]}>{children}</View>
);

interface NoticeCardProps extends PropsWithChildren {
  icon: IconName;
  title: string;
  titleFont?: FontName;
  message?: string;
  messageColor?: 'gray600';
}

/** A picture with the news below it. */
export const NoticeCard = ({
  icon,
  title,
  titleFont = 'f28w500',
  message,
  messageColor,
  children,
}: NoticeCardProps) => (
  <BlockCard style={styles.notice}>
    <IconView icon={icon} scale={3} />
    <AppText accessibilityRole="header" fontFamily={titleFont} textAlign="center">
      {title}
    </AppText>
    {!!message && (
      <AppText color={messageColor} fontFamily="f16w400" textAlign="center">
        {message}
      </AppText>
    )}
    {children}
  </BlockCard>
);

const styles = StyleSheet.create({
  card: {
    padding: ms(16),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.textPrimaryInverse,
  },
  notice: { alignItems: 'center', gap: ms(12), paddingVertical: ms(24) },
});
