import { StyleSheet, View } from 'react-native';
import { currentStep } from '@/components/system/currentStep';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

const titles = ['account', 'details', 'replenishment'] as const;

interface CopyingAccountStepsProps {
  /** From 1. */
  step: number;
  completedStep: number;
}

/** How far the customer is on the way to a running copy. */
export function CopyingAccountSteps({ step, completedStep }: CopyingAccountStepsProps) {
  const t = useAppTranslation();
  return (
    <View role="list" style={styles.row}>
      {titles.map((title, index) => {
        const number = index + 1;
        const isCompleted = number <= completedStep;
        const isCurrent = number === step;
        const isReached = isCompleted || isCurrent;
        return (
          <View key={title} role="listitem" style={styles.step} {...currentStep(isCurrent)}>
            {number < titles.length && (
              <View style={styles.track}>
                <View
                  style={[styles.passed, { width: isCompleted ? '100%' : isCurrent ? '50%' : 0 }]}
                />
              </View>
            )}
            <View style={[styles.ring, isCurrent && styles.currentRing]}>
              <View style={[styles.badge, isReached && styles.reached]}>
                {isCompleted ? (
                  <IconView icon="ic_check_mark" size={ms(16)} color={appTheme.colors.white} />
                ) : (
                  <AppText color="white" fontFamily="f14w500">
                    {number}
                  </AppText>
                )}
              </View>
            </View>
            <AppText color={isReached ? 'gray700' : 'gray550'} fontFamily="f12w500">
              {t(title)}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const ringSize = ms(36);
const badgeSize = ms(28);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: ms(4) },
  // From the middle of this badge to that of the next.
  track: {
    position: 'absolute',
    top: ringSize / 2 - 1,
    start: '50%',
    width: '100%',
    height: 2,
    backgroundColor: appTheme.colors.gray400,
  },
  passed: { height: 2, backgroundColor: appTheme.colors.primary500 },
  ring: {
    width: ringSize,
    height: ringSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ringSize / 2,
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  currentRing: { backgroundColor: appTheme.colors.primary200 },
  badge: {
    width: badgeSize,
    height: badgeSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badgeSize / 2,
    backgroundColor: appTheme.colors.gray500,
  },
  reached: { backgroundColor: appTheme.colors.primary500 },
});
