import { StyleSheet, View } from 'react-native';
import { currentStep } from '@/components/system/currentStep';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

interface StepProps {
  number: 1 | 2;
  title: string;
  isCurrent: boolean;
  isReached: boolean;
}

function Step({ number, title, isCurrent, isReached }: StepProps) {
  const backgroundColor = appTheme.color(isReached ? 'primary700' : 'gray400');
  return (
    <View style={styles.step} {...currentStep(isCurrent)}>
      <View
        style={[styles.line, number === 1 ? styles.toEnd : styles.toStart, { backgroundColor }]}
      />
      <View
        style={[
          styles.ring,
          { backgroundColor: appTheme.color(isCurrent ? 'primary300' : 'clear') },
        ]}
      >
        <View style={[styles.circle, { backgroundColor }]}>
          <AppText fontFamily="f16w500" color="white">
            {number}
          </AppText>
        </View>
      </View>
      <AppText textAlign="center" color={isReached ? 'textPrimary' : 'textSecondary'}>
        {title}
      </AppText>
    </View>
  );
}

/** Which of the two steps of the set-up is on. */
export function Progress2FA({ stage }: { stage: 1 | 2 }) {
  const t = useAppTranslation();
  return (
    <View style={styles.steps}>
      <Step number={1} title={t('2FASwitch')} isCurrent={stage === 1} isReached />
      <Step number={2} title={t('backupCodes')} isCurrent={stage === 2} isReached={stage === 2} />
    </View>
  );
}

const ring = ms(3);
const size = ms(40) + 2 * ring;
const thickness = ms(2);

const styles = StyleSheet.create({
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: ms(8) },
  line: { position: 'absolute', top: (size - thickness) / 2, height: thickness, width: '50%' },
  toEnd: { end: 0 },
  toStart: { start: 0 },
  ring: { padding: ring, borderRadius: size / 2 },
  circle: {
    width: ms(40),
    height: ms(40),
    borderRadius: ms(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
