/*
 * Renders the body of a popup from a table of steps keyed by the popup's variant. A press on the
 * button moves to the next step or, on the last one, closes the popup and then navigates to the
 * deposit screen or to the reel. The params bring the end of the countdown and the promo code,
 * while the customer's name comes from the session store. The step reached is local state, so a
 * newly mounted popup starts at the first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useCountdown } from '@/components/countdown/useCountdown';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { getFirstRealAccountDepositTransferModel } from '@/core/accounts/accountsWalletsStore';
import type { PopupBodyProps } from '@/core/home/places';
import { useAppNavigation } from '@/core/navigation/navigation';
import { currentUserStore } from '@/core/session/currentUserStore';
import { AppLocalImage, type LocalImageName } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { newBonusTime } from './newBonusTime';
import { PromoCodeBox } from './result/PromoCode';
import { formatClock } from './widget/WidgetParts';

/** Until the popup has gone. */
const closingMs = 350;

/**
 * One page of a popup. Without `button` nothing in the page leads on, so only a last step may
 * leave it out.
 */
interface Step {
  title: TranslationKey;
  description: TranslationKey;
  picture: LocalImageName;
  button?: TranslationKey;
  hasTimer?: boolean;
  /** The picture comes in from below. */
  isRising?: boolean;
}

/**
 * Spread into the second step too, which keeps the description and picture but must set `button`
 * to undefined, or the copied button would stay.
 */
const won: Step = {
  title: 'bonus150_daily_goal_completed_title',
  description: 'bonus150_daily_goal_completed_description',
  picture: 'bonus_150_sheet_fireworks',
  button: 'bonus150_daily_get_bonus',
};
/**
 * Used for both steps of its popup, which differ in the button alone: the first press moves on,
 * the second leads to the reel.
 */
const profit: Step = {
  title: 'bonus150_completed',
  description: 'bonus150_completed_description',
  picture: 'bonus_150_sheet_cup',
  button: 'bonus150_daily_get_profits',
};

/** What each popup says, step by step. */
const steps: Partial<Record<string, Step[]>> = {
  'bonus150.dayEndedConditionsCompleted': [
    won,
    {
      ...won,
      title: 'bonus150_daily_goal_completed_second_title',
      button: undefined,
      hasTimer: true,
      isRising: true,
    },
  ],
  'bonus150.dayEndedConditionsNotCompleted': [
    {
      title: 'bonus150_daily_goal_not_completed_title',
      description: 'bonus150_daily_goal_not_completed_description',
      picture: 'bonus_150_sheet_thumbs_up',
      hasTimer: true,
    },
  ],
  'bonus150.bonusEndedWithProfit': [profit, { ...profit, button: 'bonus150_daily_spin_the_reel' }],
  'bonus150.bonusEndedWithNoProfit': [
    {
      title: 'bonus150_daily_no_funds_title',
      description: 'bonus150_daily_no_funds_description',
      picture: 'bonus_150_sheet_gift',
      button: 'bonus150_make_deposit',
    },
  ],
};

function Bonus150EntryTimer({ endsTs }: { endsTs?: string | number }) {
  const t = useAppTranslation();
  // Worked out once, on mount, so that the countdown keeps the same end across renders; a later
  // change of `endsTs` has no effect on a mounted timer.
  const [end] = useState(() => newBonusTime(endsTs));
  const left = useCountdown(end);
  return (
    <View style={styles.timer}>
      <AppText color="gray600" fontFamily="f16w400">
        {t('bonus150_daily_new_bonus_in')}
      </AppText>
      <AppText fontFamily="f16w500">{formatClock(left)}</AppText>
    </View>
  );
}

/**
 * Over the 500 ms given below, the picture is opaque after 300 ms and goes on rising until the
 * end.
 */
const rise = {
  from: { opacity: 0, transform: [{ translateY: 24 }] },
  '60%': { opacity: 1 },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};

/** Greets the customer after a day of the challenge, or after the last. */
export function Bonus150EntryBottomSheet({ variant, params, close, showConfetti }: PopupBodyProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [place, setPlace] = useState(0);
  // A variant that isn't in the table gets an empty list, so there is no step and nothing is
  // rendered.
  const all = steps[variant] ?? [];
  const step = all[place];
  // Hooks belong above this return: below it, their number would depend on the variant.
  if (!step) return null;
  const { newBonusTs, promoCode } = params;
  const isWithoutProfit = variant === 'bonus150.bonusEndedWithNoProfit';
  const description = isWithoutProfit && !promoCode ? 'bonus150_no_funds_title' : step.description;

  // With two steps, the press at place 0 passes 0 < 1 and shows place 1; there 1 < 1 fails and the
  // popup closes. With a single step the first press closes it.
  async function press() {
    if (place < all.length - 1) {
      setPlace(place + 1);
      requestAnimationFrame(showConfetti);
      return;
    }
    // Closing comes first and navigation waits, so the next screen doesn't open over a popup that
    // is still leaving.
    close();
    await delay(closingMs);
    if (isWithoutProfit) {
      const account = getFirstRealAccountDepositTransferModel();
      navigation.navigate('DepositScreen', { account });
    } else {
      // With the table above, only the profit popup gets here: the popups for a day end on a step
      // without a button.
      navigation.navigate('Bonus150SpinReelScreen');
    }
  }

  // The picture is keyed by the place, so a new step mounts it afresh and a rising one plays from
  // its start.
  return (
    <SheetScrollView contentContainerStyle={styles.body}>
      <Animated.View
        key={place}
        style={
          step.isRising && {
            animationName: rise,
            animationDuration: 500,
            animationTimingFunction: 'ease-out',
          }
        }
      >
        <AppLocalImage icon={step.picture} size={ms(180)} />
      </Animated.View>
      <AppText accessibilityRole="header" fontFamily="f22w700" textAlign="center">
        {t(step.title)}
      </AppText>
      <AppText color="gray600" fontFamily="f16w400" textAlign="center">
        {t(description, { name: currentUserStore.displayName })}
      </AppText>
      {step.hasTimer && <Bonus150EntryTimer endsTs={newBonusTs} />}
      {isWithoutProfit && !!promoCode && (
        <PromoCodeBox code={String(promoCode)} confirmation="bonus150_daily_promocode_copied" />
      )}
      {step.button && (
        <PrimaryButton onPress={press} style={styles.button} title={t(step.button)} />
      )}
    </SheetScrollView>
  );
}

/**
 * A bottom inset of 0 is falsy, so `||` falls back to ms(12) and the content never touches the
 * edge.
 */
const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(12),
    gap: ms(12),
  },
  timer: { flexDirection: 'row', gap: ms(8) },
  button: { alignSelf: 'stretch', marginTop: ms(8) },
});
