import { type PropsWithChildren, type ReactNode, type RefObject, useState } from 'react';
import { StyleSheet, type Text, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { AppText, appTheme, type ColorName, ms, sizes } from '@/theme';
import { NavigationHeaderIconButton } from './NavigationHeaderIconButton';
import { useScreenTitle } from './useScreenTitle';

interface AppNavigationHeaderProps {
  /** A text, or a view that spans the title row. */
  title?: ReactNode;
  titleAlign?: 'left' | 'center';
  titleColor?: ColorName;
  titleNumberOfLines?: number;
  onTitlePress?: () => void;
  titleIcon?: IconName;
  hideBack?: boolean;
  backIcon?: IconName;
  backIconTint?: ColorName;
  backButtonSize?: number;
  onBackPress?: () => void;
  right?: () => ReactNode;
  isLoading?: boolean;
  /** A short row with a close button, for a screen shown as a panel. */
  modal?: boolean;
  titleRowHeight?: number;
  backgroundColor?: ColorName;
  /** Where screen readers begin, in place of the title. */
  start?: RefObject<Text | null>;
}

export function AppNavigationHeader({
  title,
  titleAlign,
  titleColor = 'textPrimary',
  titleNumberOfLines = 2,
  onTitlePress,
  titleIcon,
  hideBack,
  backIcon = 'ic_back',
  backIconTint = 'textPrimary',
  backButtonSize,
  onBackPress,
  right,
  isLoading,
  modal,
  titleRowHeight = sizes.headerHeight,
  backgroundColor = 'backgroundPrimary',
  start,
  children,
}: PropsWithChildren<AppNavigationHeaderProps>) {
  const navigation = useAppNavigation();
  const heading = useScreenTitle(typeof title === 'string' ? title : undefined, start);
  const [endWidth, setEndWidth] = useState(0);
  const isBackShown = !hideBack && navigation.canGoBack();
  const rowHeight = modal ? sizes.modalHeaderHeight : titleRowHeight;

  const titleStart = () => {
    if (isBackShown) return ms(44);
    if (titleAlign !== 'left') return 0;
    return titleIcon ? ms(72) : ms(16);
  };

  return (
    <View style={{ minHeight: rowHeight, backgroundColor: appTheme.color(backgroundColor) }}>
      <View style={[styles.row, { height: rowHeight, marginTop: modal ? 0 : sizes.safeAreaTop }]}>
        {titleIcon && <IconView icon={titleIcon} size={ms(40)} style={styles.titleIcon} />}
        {typeof title === 'string'
          ? title !== '' && (
              <View pointerEvents="box-none" style={styles.title}>
                <AppTouchable
                  onPress={onTitlePress}
                  accessibilityRole={onTitlePress && 'button'}
                  style={{ marginStart: titleStart(), marginEnd: endWidth + ms(16) }}
                >
                  <AppText
                    ref={heading}
                    accessibilityRole="header"
                    fontFamily="f22w500"
                    color={titleColor}
                    textAlign={titleAlign === 'center' ? 'center' : undefined}
                    numberOfLines={titleNumberOfLines}
                  >
                    {title}
                  </AppText>
                </AppTouchable>
              </View>
            )
          : title != null && (
              <View pointerEvents="box-none" style={styles.title}>
                {title}
              </View>
            )}
        {isBackShown && (
          <NavigationHeaderIconButton
            kind="back"
            icon={modal ? 'ic_alert_close' : backIcon}
            tint={backIconTint}
            buttonSize={backButtonSize}
            rawHitSlop={backHitSlop()}
            style={[styles.back, modal && styles.close]}
            onPress={onBackPress ?? navigation.goBack}
          />
        )}
        {(right || isLoading) && (
          <View
            style={styles.end}
            onLayout={({ nativeEvent }) => setEndWidth(nativeEvent.layout.width)}
          >
            {right?.()}
            {isLoading && <Spinner />}
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

/** Far into the title, on whichever side that stands. */
function backHitSlop() {
  const [left, right] = isRtlLayout() ? [120, 12] : [12, 120];
  return { top: 12, bottom: 12, left, right };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  titleIcon: { marginStart: ms(16) },
  title: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  back: { marginStart: ms(12) },
  close: {
    position: 'absolute',
    start: 0,
    width: sizes.modalHeaderHeight,
    height: sizes.modalHeaderHeight,
  },
  end: {
    position: 'absolute',
    top: ms(5),
    bottom: 0,
    end: ms(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
});
