/*
 * Takes the customer through one draw in three phases. A press on the idle button runs `spin`,
 * which sets the reel turning and asks the store for the outcome. The coefficient then goes to
 * `Reel` as its target, and the reel itself reports when it has come to rest, which opens the
 * finished phase with confetti and the way on to the withdrawal choice. The phase decides the
 * texts, the buttons and whether the back icon shows.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { ConfettiView } from '@/components/pictures/ConfettiView';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { withStepUp } from '@/core/api/stepUp';
import { BONUS_150_TERMS_URL } from '@/core/links/appSharedUrls';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { Bonus150Awaited } from '../Bonus150Awaited';
import { bonus150Store } from '../Bonus150Store';
import { WidgetCard } from '../widget/WidgetParts';
import { ProfitRows } from './ProfitRows';
import { Reel } from './Reel';

/**
 * Merges this route into the shared route map, so that typed navigation accepts its name;
 * `undefined` means it takes no parameters.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    Bonus150SpinReelScreen: undefined;
  }
}

/**
 * Title and description keys by phase. The keys also form the type of `phase`, so a new phase
 * needs an entry here. `as const` keeps the literal key types that `t` is called with.
 */
const texts = {
  idle: ['bonus150_spin_title', 'bonus150_spin_description'],
  spinning: ['bonus150_spin_wait_title', 'bonus150_spin_wait_description'],
  finished: ['bonus150_spin_result_title', undefined],
} as const;

/** Draws the number that multiplies the traded lots. */
export const Bonus150SpinReelScreen = observer(function Bonus150SpinReelScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [phase, setPhase] = useState<keyof typeof texts>('idle');
  // Stays undefined until the store has answered, and the reel keeps turning for that long.
  const [drawn, setDrawn] = useState<string>();
  const { results } = bonus150Store;

  async function spin() {
    setPhase('spinning');
    const outcome = await bonus150Store.spin();
    // Success leaves the phase at 'spinning': the reel still has to slow down onto the number, and
    // its `onStopped` sets 'finished'. Another outcome brings the idle button back for a new try.
    if (outcome === true) setDrawn(bonus150Store.coefficient);
    else setPhase('idle');
    return outcome;
  }

  // Stands below the hooks, which must run in the same order on each render.
  if (!results) return <Bonus150Awaited />;
  const [title, description] = texts[phase];
  const isIdle = phase === 'idle';
  const color = appTheme.color('backgroundContest');
  // The profit card turns transparent after the idle phase but is not removed, so it keeps its
  // height and the layout around the reel holds still. It is then hidden from screen readers and
  // presses too.
  return (
    <View style={[appTheme.mainMasterLayout, { backgroundColor: color }]}>
      <AppStatusBar backgroundColor={color} barStyle="dark-content" changeOnFocus />
      <AppNavigationHeader
        backgroundColor="backgroundContest"
        backIconTint="gray800"
        hideBack={phase === 'spinning'}
      />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View accessibilityLiveRegion="polite" style={styles.texts}>
          <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
            {t(title)}
          </AppText>
          {description && (
            <AppText color="textSecondary" fontFamily="f16w400" textAlign="center">
              {t(description)}
            </AppText>
          )}
        </View>
        <Reel
          isRolling={phase === 'spinning'}
          onStopped={() => setPhase('finished')}
          start="0.00"
          target={drawn}
        />
        <View aria-hidden={!isIdle} style={!isIdle && styles.hidden}>
          <WidgetCard>
            <ProfitRows results={results} />
          </WidgetCard>
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        {isIdle && (
          <>
            <PrimaryButton onPress={() => withStepUp(spin)} title={t('bonus150_spin_now')} />
            <AppTouchable
              accessibilityRole="link"
              hitSlop={ms(8)}
              onPress={() => openLink(BONUS_150_TERMS_URL)}
              style={styles.terms}
            >
              <AppText color="brandDark" fontFamily="f14w500">
                {t('bonus150_terms')}
              </AppText>
            </AppTouchable>
          </>
        )}
        {phase === 'finished' && (
          <PrimaryButton
            onPress={() => navigation.replace('Bonus150ChooseWithdrawalScreen')}
            title={t('bonus150_spin_accept')}
          />
        )}
      </View>
      {phase === 'finished' && <ConfettiView />}
    </View>
  );
});

/**
 * The least height of `buttons` keeps its place while the reel turns and no button is drawn. A
 * bottom safe area of 0 falls back to `ms(16)`.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: ms(16), gap: ms(32) },
  // As high with one line as with three: the reel must not jump.
  texts: { minHeight: ms(128), justifyContent: 'flex-end', gap: ms(8) },
  hidden: { opacity: 0, pointerEvents: 'none' },
  buttons: {
    minHeight: ms(110),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(16),
    gap: ms(16),
  },
  terms: { alignSelf: 'center' },
});
