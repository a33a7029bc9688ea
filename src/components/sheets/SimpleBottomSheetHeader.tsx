import { StyleSheet, View } from 'react-native';
import { AppText, appTheme, ms, SafeAreaSpacer } from '@/theme';

export const simpleBottomSheetContentGap = ms(24);
export const simpleBottomSheetSubtitleGap = ms(8);
export const simpleBottomSheetEmptyHeaderHeight = ms(8) + ms(6) + ms(24);

interface SimpleBottomSheetHeaderProps {
  title?: string;
  /** Space below the title. */
  contentGap?: number;
  hideHandle?: boolean;
  respectTopSafeArea?: boolean;
}

export function SimpleBottomSheetHeader({
  title,
  contentGap = simpleBottomSheetContentGap,
  hideHandle = false,
  respectTopSafeArea = false,
}: SimpleBottomSheetHeaderProps) {
  return (
    <View style={!title && { height: simpleBottomSheetEmptyHeaderHeight }}>
      {respectTopSafeArea && <SafeAreaSpacer type="top" />}
      {!hideHandle && (
        <View style={[styles.handle, { backgroundColor: appTheme.color('gray400') }]} />
      )}
      {title ? (
        <AppText
          role="heading"
          fontFamily="f20w500"
          textAlign="center"
          style={[styles.title, { marginBottom: contentGap }]}
        >
          {title}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 64,
    height: ms(6),
    borderRadius: ms(3),
    marginTop: ms(8),
    marginBottom: ms(18),
  },
  title: { paddingHorizontal: ms(16) },
});
