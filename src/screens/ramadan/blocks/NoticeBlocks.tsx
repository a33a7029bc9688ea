/*
 * Holds the charity progress, the notices for special days, the steps to join, the
 * disqualification card and the opportunities. The components read ramadanStore and choose by day
 * type, participant status or isInvited whether to show, while Notice and Step are plain building
 * blocks that work from props. The charity block and the notices lead on through LearnMoreButton,
 * which loads the winners before it navigates.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DisqualifiedCard } from '@/components/cards/DisqualifiedCard';
import { Heading, Panel } from '@/components/cards/Panel';
import { AppLocalImage, type LocalImageName } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import { ramadanStore } from '../ramadanStore';
import { LearnMoreButton } from './LearnMoreButton';
import { ramadanColors } from './ramadanColors';

/** How much the customers' trading has brought in for charity. */
export const RamadanCharity = observer(function RamadanCharity({
  hideButton,
}: {
  /**
   * Leaves out the way to the winners and keeps the rest of the block.
   */
  hideButton?: boolean;
}) {
  const t = useAppTranslation();
  const { promo, charity } = ramadanStore.model ?? {};
  // Stays hidden until the record has charity data, and again once the status is ENDED. RESULTS
  // doesn't hide it.
  if (!charity || promo?.status === 'ENDED') return null;
  // Going through String lets parseInt take a number or a text: 12.9 gives 12 and '45%' gives 45.
  // A value that doesn't begin with a number gives NaN, which || turns into 0.
  const percent = Number.parseInt(String(charity.progressBarPercentage), 10) || 0;
  // Keeps the value within 0 to 100, so 130 becomes 100 and -5 becomes 0. The bar's width and the
  // value told to screen readers both use it and so agree.
  const filled = Math.min(Math.max(percent, 0), 100);
  const { gray300, eucalyptus500 } = appTheme.colors;
  // The amount below the bar is shown as it was collected; the limit of 100 affects the bar only.
  return (
    <View style={styles.charity}>
      <Heading title="velmoraCharity" />
      <AppText color="gray600" textAlign="center">
        {t('velmoraCharityDescription')}
      </AppText>
      <View style={styles.progress}>
        <View style={styles.months}>
          <AppText color="gray600" fontFamily="f12w400">
            February 2026
          </AppText>
          <AppText color="gray600" fontFamily="f12w400">
            March 2026
          </AppText>
        </View>
        <View
          role="progressbar"
          aria-label={t('velmoraCharity')}
          aria-valuenow={filled}
          style={[styles.track, { backgroundColor: gray300 }]}
        >
          <View style={[styles.fill, { width: `${filled}%`, backgroundColor: eucalyptus500 }]} />
        </View>
      </View>
      <AppText fontFamily="f22w500">{toCurrency(charity.collectedAmount, 'usd')}</AppText>
      <AppText color="gray600" fontFamily="f12w400" textAlign="center">
        {t('collectedForGoodDeeds')}
      </AppText>
      {!hideButton && <LearnMoreButton title="learnMore" />}
    </View>
  );
});

interface NoticeProps {
  title: TranslationKey;
  message: TranslationKey;
}

/**
 * The button's title also picks its look: LearnMoreButton draws 'seeDetails' in the default type
 * and other titles, such as the charity block's, as secondary.
 */
function Notice({ title, message }: NoticeProps) {
  const t = useAppTranslation();
  return (
    <Panel color={ramadanColors.mint} style={styles.notice}>
      <Heading font="f20w500" title={title} />
      <AppText textAlign="center">{t(message)}</AppText>
      <LearnMoreButton title="seeDetails" />
    </Panel>
  );
}

/** Calls those who don't take part yet to the day with the larger prizes. */
export const RamadanSuperFriday = observer(function RamadanSuperFriday() {
  const { model, today } = ramadanStore;
  const member = model?.participant.status;
  // Shows on a SUPER_FRIDAY only; with today unknown there is nothing to announce. A disqualified
  // customer can't make use of the call.
  if (today?.dayType !== 'SUPER_FRIDAY' || member === 'DISQUALIFIED') return null;
  // Both have to be ACTIVE for the notice to go, as RamadanChallenge then shows the day's prizes
  // instead. During REGISTRATION a participant who is already ACTIVE still gets it.
  if (model?.promo.status === 'ACTIVE' && member === 'ACTIVE') return null;
  return <Notice title="superFridayTitle" message="superFridayDescription" />;
});

export const RamadanWeekend = observer(function RamadanWeekend() {
  const { model, today } = ramadanStore;
  // Unlike the Friday notice, this one is also for active participants, for whom RamadanChallenge
  // is hidden at the weekend. Only the disqualified are left out.
  if (today?.dayType !== 'WEEKEND' || model?.participant.status === 'DISQUALIFIED') return null;
  return <Notice title="ramadanWeekend1" message="ramadanWeekend2" />;
});

interface StepProps extends NoticeProps {
  isDone: boolean;
}

function Step({ title, message, isDone }: StepProps) {
  const t = useAppTranslation();
  // Read out as one element, a checkbox with its state, instead of an icon and two texts. It is
  // marked disabled because it reports progress and can't be pressed.
  return (
    <View accessible aria-checked={isDone} role="checkbox" aria-disabled style={styles.step}>
      <IconView icon={isDone ? 'ic_ramadan_check_2' : 'ic_ramadan_check'} size={ms(32)} />
      <View style={styles.stepTexts}>
        <AppText fontFamily="f16w500">{t(title)}</AppText>
        <AppText color="gray600" fontFamily="f12w400">
          {t(message)}
        </AppText>
      </View>
    </View>
  );
}

export const RamadanHowToJoin = observer(function RamadanHowToJoin() {
  const t = useAppTranslation();
  const { model, isInvited } = ramadanStore;
  if (!model || !isInvited) return null;
  // The flags are independent, so the steps can be ticked in either order: a deposit made before
  // joining shows the first as done and the second as open.
  const { isMadeDeposit, isJoined } = model.participant;
  return (
    <View style={styles.section}>
      <Heading title="ramadanJoinScreenTitle" />
      <AppText textAlign="center">{t('ramadanJoinScreenMessage')}</AppText>
      <Step
        isDone={isMadeDeposit}
        title="ramadanJoinScreenSelectOneTitle"
        message="ramadanJoinScreenSelectOneMessage"
      />
      <Step
        isDone={isJoined}
        title="ramadanJoinScreenSelectTwoTitle"
        message="ramadanJoinScreenSelectTwoMessage"
      />
    </View>
  );
});

export const RamadanDisqualifiedBlock = observer(function RamadanDisqualifiedBlock() {
  // Compares with one exact status, so a missing record shows no card.
  if (ramadanStore.model?.participant.status !== 'DISQUALIFIED') return null;
  return <DisqualifiedCard icon="ic_disqualified_2" />;
});

/**
 * Size the picture and the card alike. The card may become narrower through its maxWidth of 100%,
 * and its hidden overflow then cuts the picture off.
 */
const opportunityWidth = ms(343);
const opportunityHeight = ms(140);

/**
 * The title key is also the React key of its card, so it has to be unique in this list.
 */
const opportunities: [title: TranslationKey, message: TranslationKey, picture: LocalImageName][] = [
  ['news1Title', 'news1Message', 'ramadan_opportunity_2'],
  ['news2Title', 'news2Message', 'ramadan_opportunity_1'],
  ['news3Title', 'news3Message', 'ramadan_opportunity_3'],
];

export const RamadanOpportunities = observer(function RamadanOpportunities() {
  const t = useAppTranslation();
  if (!ramadanStore.isInvited) return null;
  // The picture is positioned absolutely and comes first, so the texts are drawn over it. In a
  // right-to-left layout the start edge is on the right; the picture is flipped as well, so that
  // it mirrors along with the text.
  return (
    <View style={styles.section}>
      <Heading title="ramadanJoinScreenNewsBlockTitle" />
      {opportunities.map(([title, message, picture]) => (
        <View key={title} style={styles.opportunity}>
          <AppLocalImage
            icon={picture}
            height={opportunityHeight}
            width={opportunityWidth}
            style={[styles.picture, isRtlLayout() && styles.mirrored]}
          />
          <AppText color="white" fontFamily="f16w500" style={styles.words}>
            {t(title)}
          </AppText>
          <AppText color="white" style={styles.words}>
            {t(message)}
          </AppText>
        </View>
      ))}
    </View>
  );
});

/**
 * The hidden overflow of the track rounds the ends of the fill. An opportunity has a minimum
 * height only, so long texts make the card grow beyond the picture, and the teal ground shows
 * there. The limit of 55% keeps the words to the start side of the picture.
 */
const styles = StyleSheet.create({
  charity: {
    alignItems: 'center',
    gap: ms(8),
    minHeight: 200,
    padding: ms(16),
    borderWidth: 1,
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray300,
  },
  progress: { alignSelf: 'stretch', gap: ms(4), marginVertical: ms(12) },
  months: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: ms(20), borderRadius: ms(4), overflow: 'hidden' },
  fill: { height: '100%' },
  notice: { alignItems: 'center', paddingVertical: ms(24) },
  section: { gap: ms(16) },
  step: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(48) },
  stepTexts: { flex: 1 },
  opportunity: {
    alignSelf: 'center',
    justifyContent: 'flex-end',
    gap: ms(4),
    width: opportunityWidth,
    maxWidth: '100%',
    minHeight: opportunityHeight,
    padding: ms(16),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: ramadanColors.teal,
  },
  picture: { position: 'absolute', top: 0, start: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  words: { maxWidth: '55%' },
});
