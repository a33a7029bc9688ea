/*
 * Shows the prizes in two ways, depending on whether the customer takes part. Those who are
 * invited see the regular and the Friday prizes side by side in meaning, one card each; active
 * participants see today's prizes together with their own results. Everything is read from
 * ramadanStore, and each block returns null while the data it needs is absent.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Heading, Panel } from '@/components/cards/Panel';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { RamadanTicketsButton } from '../RamadanTicketsButton';
import { ramadanStore } from '../ramadanStore';
import { PrizeCard } from './PrizeCard';

/** The prizes, for those who don't take part yet. */
export const RamadanDailyPrizes = observer(function RamadanDailyPrizes() {
  const { model, isInvited } = ramadanStore;
  const prizes = model?.promo.prizes;
  if (!prizes || !isInvited) return null;
  return (
    <View style={styles.section}>
      <Heading title="dailyPrizes" />
      <PrizeCard title="allWeek" prizes={prizes.regularDayPrize} />
      <PrizeCard isFriday title="superFriday" prizes={prizes.fridayDayPrize} />
    </View>
  );
});

/**
 * One day type settles both the look of the card and the set of prizes: SUPER_FRIDAY takes
 * fridayDayPrize, and other days take regularDayPrize.
 */
const TodayPrizes = observer(function TodayPrizes() {
  const { model, today } = ramadanStore;
  const prizes = model?.promo.prizes;
  if (!prizes || !today) return null;
  const isFriday = today.dayType === 'SUPER_FRIDAY';
  return (
    <PrizeCard
      isFriday={isFriday}
      isFridayNow={isFriday}
      title="todayPrizes"
      prizes={isFriday ? prizes.fridayDayPrize : prizes.regularDayPrize}
    />
  );
});

const YouDailyResults = observer(function YouDailyResults() {
  const t = useAppTranslation();
  const { model, today } = ramadanStore;
  const results = model?.participant.dailyResults;
  if (!results) return null;
  // A plain function called in the render and not a component, so it can use t from the closure
  // without props or hooks of its own.
  const figure = (caption: TranslationKey, value: string | number) => (
    <View style={styles.half}>
      <AppText color="gray600">{t(caption)}</AppText>
      <AppText fontFamily="f22w500">{value}</AppText>
    </View>
  );
  // The tickets button needs a day and at least one ticket. The !! matters: a dayID of 0 would
  // otherwise be the value of the expression, and React Native fails on a bare number outside a
  // text.
  return (
    <Panel style={styles.results}>
      <Heading isAtStart font="f20w500" title="yourDailyResults" />
      <View style={styles.row}>
        {figure('yourPlace', results.place)}
        {figure('lotsTraded', results.lots)}
      </View>
      {figure('yourRaffleTickets', results.ticketsCount)}
      {!!today?.dayID && results.ticketsCount > 0 && <RamadanTicketsButton day={today.dayID} />}
    </Panel>
  );
});

/** What is to be won today, and how far the customer is. */
export const RamadanChallenge = observer(function RamadanChallenge() {
  const { model, today } = ramadanStore;
  // Both must be ACTIVE, the campaign and the participant. A missing record fails the first
  // comparison, which is why the second can do without optional chaining.
  if (model?.promo.status !== 'ACTIVE' || model.participant.status !== 'ACTIVE') return null;
  // An unknown today passes this check; TodayPrizes then returns null by itself while the results
  // can still show.
  if (today?.dayType === 'WEEKEND') return null;
  // With neither prizes nor results both children return null, and the heading would stand over
  // nothing.
  if (!model.promo.prizes && !model.participant.dailyResults) return null;
  return (
    <View style={styles.section}>
      <Heading title="ramadanChallenge" />
      <TodayPrizes />
      <YouDailyResults />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: ms(16) },
  results: { gap: ms(20) },
  row: { flexDirection: 'row', gap: ms(16) },
  half: { flex: 1 },
});
