/*
 * Tells the customer how the raffle ended for them, with congratulations or thanks above a panel
 * of results. WinnerBlock takes the participant's results from the store and hands them down; the
 * campaign supplies the texts, pictures and rules for showing them. WonPrizeRow draws each prize
 * won, and TicketsInfo fills a sheet on where the tickets came from. Sheets are opened by name, so
 * the names given to presentAppSheet must match those of the sheets.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Panel } from '@/components/cards/Panel';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import {
  AppAutoHeightBottomSheet,
  presentAppSheet,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { currentUserStore } from '@/core/session/currentUserStore';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { Campaign, CampaignProps } from '../campaign';
import type { CampaignResults, WonPrize } from '../records';

function PrizePicture({ campaign, won: { prizeType, value } }: CampaignProps & { won: WonPrize }) {
  const prize = campaign.prizes[prizeType];
  // The badge counts prizes, but for a single prize value is the winning ticket, so it gets none.
  // With countFrom at 2, a value of 1 shows no badge and 2 shows "x2". A prize that the campaign
  // doesn't describe can have a badge too, on an empty ground.
  const isCounted = !prize?.isSingle && value >= campaign.results.countFrom;
  return (
    <View style={[styles.picture, prize?.isAwarded && styles.tall]}>
      {prize && <IconView icon={prize.small} width={ms(68)} resizeMode="contain" />}
      {isCounted && (
        <View style={styles.badge}>
          <AppText fontFamily="f14w500">{ltrIsolate(`x${value}`)}</AppText>
        </View>
      )}
    </View>
  );
}

function WonPrizeRow({ campaign, won }: CampaignProps & { won: WonPrize }) {
  const t = useAppTranslation();
  const { results, ticketIcon } = campaign;
  const prize = campaign.prizes[won.prizeType];
  // A single prize shows its ticket right in the row, and awarded or minor ones have no list to
  // open. A prize that the campaign doesn't describe does get the button, though no title.
  const hasList = !prize?.isSingle && !prize?.isAwarded && !prize?.isMinor;
  const title = prize && translateText(prize.title);
  // Every row has the same words on its button, so the accessibility label adds the prize's title
  // to tell them apart. Without a title the label is these words alone. The button opens the
  // 'winnerTickets' sheet, which WinnersList holds, and passes the prize type to it.
  const see = t('golden_may_see_all_tickets');
  return (
    <View style={styles.prize}>
      <PrizePicture campaign={campaign} won={won} />
      <View style={styles.words}>
        {title && <AppText fontFamily="f16w500">{title}</AppText>}
        {prize?.isSingle && (
          <View style={styles.ticket}>
            <IconView icon={ticketIcon} size={ms(24)} />
            <AppText fontFamily="f16w400">{won.value}</AppText>
          </View>
        )}
        {hasList && (
          <PrimaryButton
            size="tiny"
            type={results.ticketsButton}
            titleColor={results.ticketsButton === 'text' ? 'brandDark' : undefined}
            accessibilityLabel={[see, title].filter(Boolean).join(': ')}
            endIcon="ic_arrow_right"
            title={see}
            onPress={() => presentAppSheet('winnerTickets', won.prizeType)}
            style={[styles.see, results.ticketsButton === 'text' && styles.plain]}
          />
        )}
      </View>
    </View>
  );
}

/** Where the customer's tickets came from. */
function TicketsInfo({ campaign, results }: CampaignProps & { results: CampaignResults }) {
  const t = useAppTranslation();
  // These are the campaign's rules for the lines; the numbers are in the results given as a prop.
  const { lines, partnerLines } = campaign.results;
  const { asPartner } = results;
  // The campaign's own lines read their value through a function, the partner lines through a key
  // of asPartner, and both end up as pairs of title and value. Partner lines appear only if the
  // results have a partner part. A missing value is shown as 0. Titles serve as keys, so none may
  // occur twice across both lists.
  const rows = [
    ...lines.map(([title, value]) => [title, value(results)] as const),
    ...(asPartner ? partnerLines.map(([title, value]) => [title, asPartner[value]] as const) : []),
  ];
  return (
    <View style={styles.info}>
      {rows.map(([title, value]) => (
        <HorizontalTitleValueView key={title} title={t(title)} value={String(value ?? 0)} />
      ))}
    </View>
  );
}

function WinnerResults({ campaign, results }: CampaignProps & { results: CampaignResults }) {
  const t = useAppTranslation();
  const { texts, hasCoins } = campaign;
  const { ownTickets } = campaign.results;
  // Defaults fill in for missing fields, so a result without task numbers reads "0 / 0".
  const { prizes = [], allTicketsCount = 0, completedTasksCount = 0, tasksCount = 0 } = results;
  // Decides on the line above the prizes and on the button to the customer's own tickets: whoever
  // won nothing gets the button, a winner only if the campaign sets isForWinners. The prize type
  // is the key of a row, so each type may come only once in the list.
  const hasWon = prizes.length > 0;
  return (
    <Panel color={appTheme.colors.white} style={styles.results}>
      <HorizontalTitleValueView
        title={t(texts.allTickets)}
        value={String(allTicketsCount)}
        onInfoPress={() => presentAppSheet('sheetWinnerTicketsInfo')}
      />
      <HorizontalTitleValueView
        title={t(texts.completedTasks)}
        value={ltrIsolate(`${completedTasksCount} / ${tasksCount}`)}
      />
      {hasCoins && (
        <HorizontalTitleValueView title={t('points')} value={String(results.pointsCount ?? 0)} />
      )}
      {hasWon && (
        <AppText color="gray600" fontFamily="f16w400" textAlign="center" style={styles.youWon}>
          {t(texts.youWon)}
        </AppText>
      )}
      {prizes.map((won) => (
        <WonPrizeRow key={won.prizeType} campaign={campaign} won={won} />
      ))}
      {(!hasWon || ownTickets.isForWinners) && (
        <PrimaryButton
          size="small"
          type="secondary"
          title={t(ownTickets.title)}
          onPress={() => presentAppSheet('userTickets')}
          style={styles.ownTickets}
        />
      )}
      <AppAutoHeightBottomSheet name="sheetWinnerTicketsInfo" title={t(texts.allTickets)}>
        <TicketsInfo campaign={campaign} results={results} />
      </AppAutoHeightBottomSheet>
    </Panel>
  );
}

/**
 * Results count only in a state with 'STATE_ENDED_'; until then they are held back, even if the
 * participant already has some.
 */
const resultsOf = ({ store }: Campaign) =>
  store.includes('STATE_ENDED_') ? store.info?.participant?.results : undefined;

/** What the raffle has brought the customer. */
export const WinnerBlock = observer(function WinnerBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { texts } = campaign;
  const results = resultsOf(campaign);
  // A missing list and an empty one differ: without a list the block stays away, while an empty
  // list means that nothing was won and brings the thanks.
  if (!results?.prizes) return null;
  const hasWon = results.prizes.length > 0;
  return (
    <Panel color={appTheme.colors.azure100} style={styles.block}>
      <IconView icon="winner_stars" width={sizes.screenWidth - ms(32)} style={styles.stars} />
      <IconView icon="winner_cup" scale={3} style={styles.cup} />
      <AppText role="heading" fontFamily="f24w500" textAlign="center">
        {hasWon
          ? t(texts.congratulations, { name: currentUserStore.firstOrLastName })
          : t(texts.over)}
      </AppText>
      <AppText fontFamily="f16w400" textAlign="center">
        {t(hasWon ? texts.weWillContactYou : texts.thanks)}
      </AppText>
      <WinnerResults campaign={campaign} results={results} />
    </Panel>
  );
});

/**
 * The badge stands 8 outside the picture's corner, so the picture must not clip its overflow. Its
 * least width equals its height, which makes it a circle for short numbers and a pill for longer
 * ones. In the button's style list plain has to follow see, or its zero padding would be lost.
 */
const styles = StyleSheet.create({
  block: { minHeight: ms(200), paddingTop: ms(24) },
  stars: { position: 'absolute', top: 0, start: 0 },
  cup: { alignSelf: 'center', marginBottom: ms(8) },
  results: { gap: ms(16), marginTop: ms(12) },
  youWon: { marginVertical: ms(8) },
  prize: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(96) },
  picture: {
    width: ms(80),
    height: ms(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.azure100,
  },
  tall: { height: ms(103) },
  badge: {
    position: 'absolute',
    top: ms(-8),
    end: ms(-8),
    minWidth: ms(24),
    height: ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ms(6),
    borderRadius: ms(12),
    backgroundColor: '#F4D424',
  },
  words: { flex: 1, gap: ms(8) },
  ticket: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  see: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: ms(6) },
  plain: { paddingHorizontal: 0 },
  ownTickets: { marginTop: ms(8) },
  info: { gap: ms(16), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});
