import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackTouchable } from '@/components/buttons/FeedbackTouchable';
import { fetchBiometricIcon } from '@/core/deviceAuth';
import { localAuthStore } from '@/core/localAuthStore';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { leftToRight } from './leftToRight';

interface KeyboardViewProps {
  onNumberPress: (digit: number) => void;
  onLogOutPress: () => void;
  onBiometryPress: () => void;
}

const digitRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

/** The keypad for the PIN. */
export const KeyboardView = observer(function KeyboardView({
  onNumberPress,
  onLogOutPress,
  onBiometryPress,
}: KeyboardViewProps) {
  const translate = useAppTranslation();
  const [biometricIcon, setBiometricIcon] = useState<IconName>();

  useEffect(() => {
    fetchBiometricIcon().then(setBiometricIcon, () => {});
  }, []);

  // Without a label: error reports name pressed controls by it, and would tell the PIN.
  const digitKey = (digit: number): ReactNode => (
    <FeedbackTouchable key={digit} onPress={() => onNumberPress(digit)} style={styles.key}>
      <AppText fontFamily="f32w500">{digit}</AppText>
    </FeedbackTouchable>
  );

  return (
    <View style={styles.pad}>
      {digitRows.map((row) => (
        <View key={row[0]} style={[styles.row, leftToRight()]}>
          {row.map(digitKey)}
        </View>
      ))}
      <View style={[styles.row, leftToRight()]}>
        <FeedbackTouchable onPress={onLogOutPress} style={styles.key}>
          <AppText color="gray600" textAlign="center" style={styles.forgotten}>
            {translate('cantLogin')}
          </AppText>
        </FeedbackTouchable>
        {digitKey(0)}
        {localAuthStore.isUseBiometric && biometricIcon ? (
          <FeedbackTouchable
            accessibilityLabel={translate('profileBiometric')}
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
