import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';
import { useSecondsLeft } from './useSecondsLeft';

/** Seconds until a code may be sent again. Every new record starts the countdown anew. */
export interface ResendCounter {
  counter: number;
}

interface InputCounterButtonProps {
  counter: ResendCounter;
  /** Shows with the icon once the countdown is over. Until then the field's label needs their room. */
  text?: string;
  icon?: IconName;
  tint?: ColorName;
  textColor?: ColorName;
  isLoading?: boolean;
  onPress?: () => void;
  onFinished?: () => void;
}

/** Stands at the end of a code field and sends the code again. */
export function InputCounterButton({
  counter,
  text,
  icon,
  tint,
  textColor,
  isLoading,
  onPress,
  onFinished,
}: InputCounterButtonProps) {
  const t = useAppTranslation();
  const end = useMemo(() => Date.now() + counter.counter * 1000, [counter]);
  const count = useSecondsLeft(end, onFinished);
  const isCounting = count > 0;

  if (isLoading) return <Spinner />;
  return (
    <AppTouchable
      accessibilityRole="button"
      aria-disabled={isCounting}
      hitSlop={ms(12)}
      onPress={isCounting ? undefined : onPress}
      style={styles.button}
    >
      <AppText color={textColor} fontFamily="f14w500">
        {isCounting ? t('inputCounter', { count }) : text}
      </AppText>
      {icon && !isCounting && <IconView icon={icon} size={ms(24)} color={appTheme.color(tint)} />}
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
});
