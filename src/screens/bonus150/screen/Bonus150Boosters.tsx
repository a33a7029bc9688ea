/*
 * Shows the progress of the extra tasks on a card, and each task in a sheet that the card opens.
 * Card and sheet both read the boosters from the store as observers, so an open sheet follows a
 * change without new props. A claim goes through the step-up wrapper to the store from either
 * place, and the one started on the card also announces its success. The deposit button closes the
 * sheet and then leaves the challenge.
 */
import { observer } from 'mobx-react-lite';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { withStepUp } from '@/core/api/stepUp';
import { emitter } from '@/core/navigation/emitter';
import { type AppNavigation, useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, ReactText, sizes } from '@/theme';
import { readAmount } from '../amounts';
import { bonus150Store } from '../Bonus150Store';
import type { Bonus150BoosterItem, Bonus150BoostersInfo } from '../bonus150Api';

/** How much of a goal is reached, from 0 to 1. */
const shareOf = (part?: string, whole?: string) =>
  Math.min(readAmount(part) / (readAmount(whole) || 1), 1);

/**
 * A total of zero or a missing one never counts as complete. Without the first check, 0 earned of
 * 0 would pass as done and bring up the completed texts.
 */
function isComplete({ statistics }: Bonus150BoostersInfo) {
  const all = readAmount(statistics?.sumPrizeAmount);
  return all > 0 && readAmount(statistics?.earnedPrizeAmount) >= all;
}

/**
 * Called after an awaited claim and not during a render, so it takes its texts from `translate`
 * and not from the hook.
 */
function showClaimFundsSheet() {
  emitter.emit('showBottomSheetAlertData', {
    image: <AppLocalImage icon="bonus_150_claim_funds" scale={3} style={styles.centered} />,
    title: translate('claim_funds_title'),
    message: translate('claim_funds_message'),
    buttons: [{ title: translate('tradeNow') }],
  });
}

/**
 * Used by the card. The alert follows an outcome of exactly `true`; any other result is passed
 * back with nothing shown from here.
 */
async function claimBoostersAndShowSuccess() {
  const outcome = await bonus150Store.claimBoosters();
  if (outcome === true) showClaimFundsSheet();
  return outcome;
}

function BoosterProgressBar({ item }: { item: Bonus150BoosterItem }) {
  const t = useAppTranslation();
  // Fields missing from the item count as '0' in both the texts and the bar, so a sparse item
  // still draws.
  const { title, prizeAmount = '0', goalAmount = '0', currentGoalAmount = '0', status } = item;
  // The two statuses exclude each other: a finished goal with its money still to come gets a
  // coloured border, and one already paid a coloured background. Other statuses keep the plain
  // look.
  const isClaimable = status === 'STATUS_GOAL_COMPLETED_MONEY_NOT_TRANSFERRED';
  const isPaid = status === 'STATUS_GOAL_COMPLETED_MONEY_TRANSFERRED';
  // Capped at 1, so going past the goal cannot push the fill beyond the bar. With 3 of 12 lots the
  // share is 0.25 and the width 25%. A goal that reads as 0 is divided by 1 instead, which avoids
  // a division by zero.
  const share = shareOf(currentGoalAmount, goalAmount);
  const lots = t('lotsUnit');
  // The current amount lies in a layer over the whole bar, so it stays centred however short the
  // fill is. Once the share is above 0 the fill gets a least width, or the first bit of progress
  // would hardly show; at 0 nothing is filled.
  return (
    <View style={[styles.booster, isClaimable && styles.claimable, isPaid && styles.paid]}>
      <View style={styles.row}>
        <AppText fontFamily="f16w500" numberOfLines={2} style={styles.rest}>
          {title}
        </AppText>
        <AppText fontFamily="f16w500">{`+$${prizeAmount}`}</AppText>
        <AppLocalImage icon="boosters_coin" size={ms(24)} />
      </View>
      <View style={[styles.bar, styles.lowBar, !isClaimable && styles.inset]}>
        <View
          style={[styles.fill, { width: `${share * 100}%` }, share > 0 && { minWidth: ms(6) }]}
        />
        <View style={styles.over}>
          <AppText fontFamily="f12w500">{currentGoalAmount}</AppText>
        </View>
      </View>
      <View style={styles.row}>
        <AppText color="gray600" fontFamily="f12w400" style={styles.rest}>
          {`0 ${lots}`}
        </AppText>
        <AppText color="gray600" fontFamily="f12w400">
          {`${goalAmount} ${lots}`}
        </AppText>
      </View>
    </View>
  );
}

interface Bonus150BoostersSheetProps {
  onDepositPress: () => void;
  /** Of the sheet around it, which gives it. */
  sheetRef?: RefObject<AppSheetHandle | null>;
}

const Bonus150BoostersSheet = observer(function Bonus150BoostersSheet({
  onDepositPress,
  sheetRef,
}: Bonus150BoostersSheetProps) {
  const t = useAppTranslation();
  // Read here and not passed in, because the view is created once, when the sheet opens. Props
  // from that moment would go stale after a claim.
  const boosters = bonus150Store.model?.boosters;
  if (!boosters) return null;
  const { items = [], statistics } = boosters;
  // The claim button shows when the statistics allow it, whatever the single items say.
  // `claimBoosters` is handed over as a bare function, so it has to work without being called on
  // the store.
  return (
    <SheetScrollView contentContainerStyle={styles.sheet}>
      <View style={styles.picture}>
        <AppLocalImage icon="boost_img" size={ms(60)} />
      </View>
      <AppText accessibilityRole="header" fontFamily="f24w500" textAlign="center">
        {t('bonus150_boosters')}
      </AppText>
      <AppText color="textSecondary" fontFamily="f16w400" textAlign="center">
        {isComplete(boosters)
          ? t('bonus150_boosters_description_completed')
          : t('bonus150_boosters_description', { amount: statistics?.sumPrizeAmount ?? '0' })}
      </AppText>
      {items.map((item, index) => (
        <BoosterProgressBar item={item} key={index} />
      ))}
      <PrimaryButton
        onPress={() => {
          // Closes the sheet before the screen beneath it goes away. Without a ref this step does
          // nothing, and the deposit still opens.
          sheetRef?.current?.dismiss();
          onDepositPress();
        }}
        title={t('bonus150_deposit')}
        type="secondary"
      />
      {statistics?.canGetMoney && (
        <PrimaryButton
          isLoading={bonus150Store.isClaiming}
          onPress={() => withStepUp(bonus150Store.claimBoosters)}
          title={t('bonus150_claim')}
        />
      )}
    </SheetScrollView>
  );
});

/** Leaves the challenge: whoever comes back from the deposit is where it was opened from. */
function openDeposit(navigation: AppNavigation) {
  // The order matters: going back first takes the challenge off the stack, and the deposit screen
  // then lands on what was below. The other way round, the step back would close the deposit
  // screen.
  navigation.goBack();
  navigation.navigate('DepositScreen', {});
}

/** Extra tasks, and what they have earned. */
export const Bonus150Boosters = observer(function Bonus150Boosters() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const boosters = bonus150Store.model?.boosters;
  if (!boosters) return null;
  // Without statistics both amounts read '0', the bar is empty and the claim button is absent.
  const { earnedPrizeAmount = '0', sumPrizeAmount = '0', canGetMoney } = boosters.statistics ?? {};
  const share = shareOf(earnedPrizeAmount, sumPrizeAmount);

  // The callback carries this screen's `navigation` into the sheet, which is drawn by whoever
  // handles the event and so does not look it up itself.
  const openSheet = () =>
    emitter.emit('showBottomSheet', {
      title: '',
      enablePanDownToClose: true,
      view: <Bonus150BoostersSheet onDepositPress={() => openDeposit(navigation)} />,
    });

  // The claim button stands beside the pressable area and not inside it, so a claim does not open
  // the sheet as well. The least width of the fill, `ms(28)`, leaves room for the flash: 15 wide
  // plus a margin of 6 makes 21.
  return (
    <View style={styles.card}>
      <AppTouchable onPress={openSheet} style={styles.open}>
        <View style={styles.row}>
          <AppText fontFamily="f20w500" style={styles.rest}>
            {t('bonus150_boosters')}
          </AppText>
          <IconView icon="ic_arrow_right2" size={ms(20)} color={appTheme.colors.gray700} />
        </View>
        <View style={styles.panel}>
          <AppText>
            {t(
              isComplete(boosters)
                ? 'bonus150_boosters_widget_text_completed'
                : 'bonus150_boosters_widget_text',
            )}
          </AppText>
          <View style={styles.bar}>
            <View
              style={[styles.fill, { width: `${share * 100}%` }, share > 0 && { minWidth: ms(28) }]}
            >
              {readAmount(earnedPrizeAmount) > 0 && (
                <AppLocalImage
                  icon="bonus_150_flash"
                  style={styles.flash}
                  width={ms(15)}
                  height={ms(24)}
                />
              )}
            </View>
            <View style={styles.over}>
              <AppText fontFamily="f14w500">
                {`$${earnedPrizeAmount} `}
                <ReactText color="gray600">{`/ $${sumPrizeAmount}`}</ReactText>
              </AppText>
            </View>
          </View>
        </View>
      </AppTouchable>
      {canGetMoney && (
        <PrimaryButton
          isLoading={bonus150Store.isClaiming}
          onPress={() => withStepUp(claimBoostersAndShowSuccess)}
          size="small"
          title={t('bonus150_claim')}
        />
      )}
    </View>
  );
});

/**
 * `lowBar` and `inset` are applied after `bar` and depend on that order: the later height of 20
 * replaces 28. `bar` clips its content, so a narrow fill keeps within the rounded ends. The
 * sheet's bottom padding is the larger of the safe area and `ms(24)`, so it never falls below the
 * latter.
 */
const styles = StyleSheet.create({
  centered: { alignSelf: 'center', marginBottom: ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  rest: { flex: 1 },
  card: {
    padding: ms(16),
    gap: ms(12),
    borderRadius: ms(16),
    backgroundColor: appTheme.color('gray300'),
  },
  open: { gap: ms(12) },
  panel: {
    padding: ms(12),
    gap: ms(12),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  bar: {
    height: ms(28),
    borderRadius: ms(14),
    overflow: 'hidden',
    backgroundColor: appTheme.color('gray300'),
  },
  lowBar: { height: ms(20) },
  inset: { padding: ms(2) },
  fill: {
    height: '100%',
    justifyContent: 'center',
    borderRadius: ms(14),
    backgroundColor: appTheme.color('primary400'),
  },
  flash: { alignSelf: 'flex-end', marginEnd: ms(6) },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sheet: {
    paddingHorizontal: ms(16),
    paddingBottom: Math.max(sizes.safeAreaBottom, ms(24)),
    gap: ms(12),
  },
  picture: {
    alignSelf: 'center',
    padding: ms(14),
    borderRadius: ms(24),
    backgroundColor: appTheme.color('primary200'),
  },
  booster: {
    padding: ms(12),
    gap: ms(8),
    borderWidth: ms(1),
    borderRadius: ms(12),
    borderColor: appTheme.color('gray400'),
  },
  claimable: { borderColor: appTheme.color('primary500') },
  paid: { backgroundColor: appTheme.color('primary100') },
});
