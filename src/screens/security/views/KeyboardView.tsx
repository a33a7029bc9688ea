import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FeedbackTouchable } from '@/components/buttons/FeedbackTouchable';
import { fetchBiometricIcon } from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { FingerDown } from '@/platform/FingerDown';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { AppText, appTheme, leftToRight, ms, sizes } from '@/theme';

interface KeyboardViewProps {
  onNumberPress: (digit: number) => void;
  onLogOutPress: () => void;
  onBiometryPress: () => void;
  /** Its rows stand close together. */
  isLow: boolean;
}

const digitRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

/** A quick thumb may hit two keys close to each other: for `taps` all of them are one control. */
const keypad = {};

interface DigitKeyProps {
  digit: number;
  onPress: (digit: number) => void;
}

/** Takes its digit as the finger comes down: quick thumbs press while another key is still held. */
function DigitKey({ digit, onPress }: DigitKeyProps) {
  const [isDown, setDown] = useState(false);

  const press = taps.meant(() => {
    haptic();
    onPress(digit);
  }, keypad);

  return (
    <FingerDown
      onDown={(finger) => {
        setDown(true);
        press(finger);
      }}
      onUp={() => setDown(false)}
    >
      {/* Without a label: error reports name pressed controls by it, and would tell the PIN. */}
      <Pressable
        accessibilityRole="button"
        // Mouse, keyboard and screen reader press without touches.
        onPress={(event) => {
          if (!('touches' in event.nativeEvent)) press(event);
        }}
        style={({ pressed }) => [
          styles.key,
          (isDown || pressed) && { backgroundColor: appTheme.color('gray300') },
        ]}
      >
        <AppText fontFamily="f32w500">{digit}</AppText>
      </Pressable>
    </FingerDown>
  );
}

/** The keypad for the PIN. */
export const KeyboardView = observer(function KeyboardView({
  onNumberPress,
  onLogOutPress,
  onBiometryPress,
  isLow,
}: KeyboardViewProps) {
  const t = useAppTranslation();
  const [biometricIcon, setBiometricIcon] = useState<IconName>();

  useEffect(() => {
    fetchBiometricIcon().then(setBiometricIcon, () => {});
  }, []);

  return (
    <View style={[styles.pad, isLow && styles.low]}>
      {digitRows.map((row) => (
        <View key={row[0]} style={[styles.row, leftToRight()]}>
          {row.map((digit) => (
            <DigitKey key={digit} digit={digit} onPress={onNumberPress} />
          ))}
        </View>
      ))}
      <View style={[styles.row, leftToRight()]}>
        <FeedbackTouchable onPress={onLogOutPress} style={styles.key}>
          <AppText color="gray600" textAlign="center" style={styles.forgotten}>
            {t('cantLogin')}
          </AppText>
        </FeedbackTouchable>
        <DigitKey digit={0} onPress={onNumberPress} />
        {localAuthStore.isUseBiometric && biometricIcon ? (
          <FeedbackTouchable
            accessibilityLabel={t('profileBiometric')}
            onPress={onBiometryPress}
            style={styles.key}
          >
            <IconView icon={biometricIcon} size={ms(32)} color={appTheme.colors.gray600} />
          </FeedbackTouchable>
        ) : (
          <View style={styles.key} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  pad: { gap: ms(32), paddingBottom: sizes.safeAreaBottom + ms(24) },
  low: { gap: ms(8), paddingHorizontal: ms(24) },
  row: { justifyContent: 'center', gap: ms(32) },
  key: {
    width: ms(56),
    height: ms(56),
    borderRadius: ms(28),
    alignItems: 'center',
    justifyContent: 'center',
  },
  forgotten: { width: ms(80) },
});
