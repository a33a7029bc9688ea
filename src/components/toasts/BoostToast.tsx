import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import type { ToastOptions } from '@/platform/toast';
import { AppText, appTheme, ms, sizes } from '@/theme';

const icons: Record<string, IconName> = {
  success: 'ic_success_toast',
  warning: 'ic_warning_toast',
};

/** The dark card at the top of the screen. */
export function BoostToast({ props, icon, onPress }: ToastOptions) {
  const { title, type = 'success' } = props;
  return (
    <AppTouchable
      activeOpacity={1}
      onPress={onPress}
      style={[
        styles.card,
        {
          width: sizes.screenWidth - ms(16),
          marginTop: sizes.safeAreaTop,
          backgroundColor: appTheme.color('gray700'),
        },
      ]}
    >
      <IconView
        icon={(icon as IconName | undefined) ?? icons[type] ?? 'ic_error_toast'}
        size={ms(40)}
      />
      <AppText
        fontFamily="f14w500"
        color="backgroundPrimary"
        numberOfLines={10}
        style={styles.title}
      >
        {title}
      </AppText>
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ms(12),
    minHeight: ms(64),
    paddingHorizontal: ms(16),
    paddingVertical: ms(12),
    borderRadius: ms(10),
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  title: { flex: 1, minWidth: 0 },
});
