/*
 * Renders the informative parts of a contest page: prizes, trading conditions, steps, gifts and
 * terms. The store-driven blocks are observers that read one part of fullModel and return null
 * while it is missing or the contest's state does not call for them, so a parent can mount them
 * without checking first. SynteticsGifts decides from the contest it is handed instead, and the
 * footer depends on no contest at all. Nothing here writes to the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BlockCard } from '@/components/cards/BlockCard';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { ContestPicture } from '../ContestPicture';
import { CaptionValue } from './CaptionValue';
import type { ContestDetailsStore } from './ContestDetailsStore';

interface BlockProps {
  store: ContestDetailsStore;
}

/**
 * A function rather than a constant, so the screen width is read when a block renders and not once
 * when the module loads. If ms(32) comes to 32, a screen 390 wide gives 358.
 */
const cardWidth = () => sizes.screenWidth - ms(32);

/** The prizes for the teams. */
export const DemoContestDetailsChooseRightTeamBlock = observer(
  function DemoContestDetailsChooseRightTeamBlock({ store }: BlockProps) {
    // The optional chain covers the time before the model has loaded as well as a contest without
    // this block. The prize texts serve as React keys further down, so they have to differ from
    // one another.
    const block = store.fullModel?.teamBlock;
    if (!block || !store.isNews) return null;
    // The height follows from the width, which keeps the proportions on any screen: a width of 358
    // gives about 150. The picture is positioned absolutely and comes first in the card, so the
    // texts lie over it and it adds nothing to the card's height.
    const picture = { width: cardWidth(), height: cardWidth() * 0.42 };
    return (
      <BlockCard style={styles.tall}>
        <ContestPicture picture={block.image} style={[styles.ground, picture]} />
        <AppText accessibilityRole="header" fontFamily="f22w500">
          {block.title}
        </AppText>
        {block.listPrizes?.map((prize) => (
          <AppText key={prize}>{prize}</AppText>
        ))}
      </BlockCard>
    );
  },
);

export const DemoContestDetailsTradingBlock = observer(function DemoContestDetailsTradingBlock({
  store,
}: BlockProps) {
  // Hooks must run in the same order on every render, so this one stays above the early return.
  const t = useAppTranslation();
  const block = store.fullModel?.tradingBlock;
  // Wider than the isNews test of the prizes: the conditions stay for a participant while trading
  // runs, and come back for an onlooker once the results are out. Somebody who took part and sees
  // the results does not get them.
  const isShown = store.isNews || store.activeParticipant() || store.resultsNoParticipant();
  if (!block || !isShown) return null;
  // Builds one caption and value pair in the look shared by all four. A missing value is passed on
  // as undefined, which is also what the optional call on platform gives when there is no
  // platform.
  const column = (caption: TranslationKey, value?: string) => (
    <CaptionValue caption={t(caption)} captionColor="gray700" captionFont="f16w400" value={value} />
  );
  return (
    <BlockCard style={[styles.tall, styles.conditions]}>
      <View style={styles.row}>
        {column('platform', block.platform?.toUpperCase())}
        {column('tradingInstruments', block.instruments)}
      </View>
      <View style={styles.row}>
        {column('leverage', block.leverage)}
        {column('initialBalance', block.initialBalanceDisplay)}
      </View>
    </BlockCard>
  );
});

/**
 * The icon doubles as the React key of its step, so it must be unique within a list. The texts are
 * translation keys and are looked up only at render, which lets the lists live outside the
 * components.
 */
interface Step {
  icon: IconName;
  title: TranslationKey;
  subtitle: TranslationKey;
}

/**
 * The Record type demands both lists, so the lookup by contest kind cannot miss. The order within
 * a list is the order on the page.
 */
const steps: Record<'regular' | 'teams', Step[]> = {
  regular: [
    {
      icon: 'ic_join_contest_event',
      title: 'demoContestJoinTheContest',
      subtitle: 'how_it_works_join_subtitle_event',
    },
    {
      icon: 'ic_contest_trade_event',
      title: 'demoContestTrade',
      subtitle: 'how_it_works_join_trade_event',
    },
    {
      icon: 'ic_contest_win_prize_event',
      title: 'demoContestWinPrizes',
      subtitle: 'how_it_works_win_prizes_event',
    },
  ],
  teams: [
    {
      icon: 'ic_join_contest',
      title: 'demoContestJoinTheContest',
      subtitle: 'demoContestChooseTeam',
    },
    {
      icon: 'ic_contest_trade',
      title: 'demoContestTrade',
      subtitle: 'demoContestTradeYourWay',
    },
    {
      icon: 'ic_contest_win_prize',
      title: 'demoContestWinPrizes',
      subtitle: 'demoContestFinishOnTop',
    },
  ],
};

export const DemoContestDetailsHowItWorksBlock = observer(
  function DemoContestDetailsHowItWorksBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    // The trading block is only a sign that the contest has loaded with its conditions; none of
    // its values are shown here.
    if (!store.fullModel?.tradingBlock || !store.isNews) return null;
    return (
      <View style={styles.steps}>
        <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
          {t('zuziziroHowItWorks')}
        </AppText>
        {steps[store.isRegular ? 'regular' : 'teams'].map(({ icon, title, subtitle }) => (
          <View key={icon} style={styles.step}>
            <IconView icon={icon} scale={3} />
            <AppText fontFamily="f16w500" textAlign="center" style={styles.stepTitle}>
              {t(title)}
            </AppText>
            <AppText textAlign="center">{t(subtitle)}</AppText>
          </View>
        ))}
      </View>
    );
  },
);

/** What traders of synthetic instruments get besides. */
export function SynteticsGifts({ contest }: { contest: ContestDetailsStore['fullModel'] }) {
  const t = useAppTranslation();
  // Both statuses are undefined while there is no contest. Neither condition below holds then, so
  // the card is rendered, and a caller who wants to wait for the model has to do so itself.
  const status = contest?.participant?.status;
  const isOver = contest?.status === 'PACS_ENDED' || contest?.status === 'PACS_RESULTS';
  // A disqualified participant never sees the gifts. Others see them until the contest is over,
  // and from then on only active participants do: PACS_ENDED with PAPS_ACTIVE keeps the card,
  // PACS_ENDED without a participant drops it.
  if (status === 'PAPS_DISQUALIFIED' || (isOver && status !== 'PAPS_ACTIVE')) return null;
  return (
    <BlockCard style={styles.gifts}>
      <AppLocalImage
        height={ms(150)}
        icon="background_prizes"
        style={styles.giftsPicture}
        width={cardWidth()}
      />
      <AppText fontFamily="f16w400" textAlign="center">
        {t('synthetic_10')}
      </AppText>
      <AppText fontFamily="f18w500" textAlign="center">
        {t('synthetic_11')}
      </AppText>
    </BlockCard>
  );
}

/**
 * The address is put together at the press, from the prod endpoints. Living outside the component,
 * the handler stays the same function on every render.
 */
const openTerms = () => openLink(`${settings.endpoints.prod.webView}/vl-demo-contests/`);

export function DemoContestDetailsFooter() {
  const t = useAppTranslation();
  return (
    <View style={styles.footer}>
      <AppText accessibilityRole="header" color="gray700" fontFamily="f22w500" textAlign="center">
        {t('terms')}
      </AppText>
      <AppText color="gray750" textAlign="center">
        {t('demoContestTermsDescription')}
      </AppText>
      <PrimaryButton
        onPress={openTerms}
        size="small"
        style={styles.terms}
        title={t('termsAndConditions')}
        type="secondary"
      />
    </View>
  );
}

/**
 * Positions use start and end instead of left and right, so they swap sides in right-to-left
 * layouts. The cards set minHeight, not height, which lets longer translations stretch them.
 */
const styles = StyleSheet.create({
  tall: { minHeight: ms(160), gap: ms(4) },
  ground: { position: 'absolute', bottom: 0, end: 0 },
  conditions: { justifyContent: 'center', gap: ms(24) },
  row: { flexDirection: 'row', gap: ms(16) },
  steps: { gap: ms(24), paddingVertical: ms(8) },
  step: { alignItems: 'center', gap: ms(4) },
  stepTitle: { marginTop: ms(8) },
  gifts: {
    minHeight: ms(138),
    justifyContent: 'center',
    gap: ms(8),
    backgroundColor: '#F5F5F5',
  },
  giftsPicture: { position: 'absolute', top: 0, start: 0 },
  footer: { alignItems: 'center', gap: ms(12), paddingVertical: ms(8) },
  terms: { marginTop: ms(4), paddingHorizontal: ms(16) },
});
