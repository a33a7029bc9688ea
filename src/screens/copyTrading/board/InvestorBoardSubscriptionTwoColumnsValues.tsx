/*
 * Lays out up to two captioned values side by side, the right one with an optional edit link. Both
 * column wrappers are drawn even when empty, so a row with one value still lines up with the rows
 * above and below it.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppText, ms } from '@/theme';

interface TwoColumnsProps {
  leftTitle: string;
  /**
   * Undefined hides the caption along with the value; an empty string keeps the caption.
   */
  leftValue?: string;
  rightTitle?: string;
  rightValue?: string;
  editTitle?: string;
  /** What the edit link says to screen readers. */
  editLabel?: string;
  /**
   * The link needs both this callback and rightTitle, as it is drawn inside the right value.
   */
  onRightValueEditPress?: () => void;
}

/** Two values under their names. */
export const InvestorBoardSubscriptionTwoColumnsValues = ({
  leftTitle,
  leftValue,
  rightTitle,
  rightValue,
  editTitle,
  editLabel = editTitle,
  onRightValueEditPress,
}: TwoColumnsProps) => (
  <View style={styles.row}>
    <View style={styles.left}>
      {leftValue !== undefined && <Value title={leftTitle} value={leftValue} />}
    </View>
    <View style={styles.right}>
      {rightTitle && (
        <Value title={rightTitle} value={rightValue}>
          {onRightValueEditPress && (
            <AppTouchable
              accessibilityLabel={editLabel}
              hitSlop={ms(12)}
              onPress={onRightValueEditPress}
            >
              <AppText color="textLink" fontFamily="f14w500">
                {editTitle}
              </AppText>
            </AppTouchable>
          )}
        </Value>
      )}
    </View>
  </View>
);

/**
 * Children stand after the value on the same line. The value may shrink and is cut to one line,
 * which keeps the edit link visible beside a long text.
 */
function Value({
  title,
  value,
  children,
}: {
  title: string;
  value?: string;
  children?: React.ReactNode;
}) {
  return (
    <>
      <AppText color="gray600" fontFamily="f12w400" numberOfLines={1}>
        {title}
      </AppText>
      <View style={styles.value}>
        <AppText fontFamily="f14w500" numberOfLines={1} style={styles.text}>
          {value}
        </AppText>
        {children}
      </View>
    </>
  );
}

/**
 * The columns share what the gap leaves as 1.3 to 0.7, that is 65% and 35%: of 200 units the left
 * gets 130 and the right 70.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(12) },
  left: { flex: 1.3, gap: ms(2) },
  right: { flex: 0.7, gap: ms(2) },
  value: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  text: { flexShrink: 1 },
});
