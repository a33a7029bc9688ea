import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { CountryLine } from '@/components/countries/CountryLine';
import { AppDivider } from '@/components/headers/AppDivider';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { TabsView } from '@/components/tabs/TabsView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import { openLink } from '@/utils/urls';
import { ramadanColors } from './blocks/ramadanColors';
import { RamadanTicketsButton } from './RamadanTicketsButton';
import type { RamadanDayWinners } from './ramadanApi';
import { ramadanStore } from './ramadanStore';

/** Native id of the winners, to which the campaign's card scrolls. */
export const WINNERS = 'winners';

const daysOfWeek = 5;

function OpenDay({ dayID }: { dayID: number }) {
  const t = useAppTranslation();
  return (
    <View style={styles.open}>
      <AppText fontFamily="f20w500">{t('datId', { number: dayID })}</AppText>
      <AppText color="gray600">{t('yourNameMightBeHere')}</AppText>
    </View>
  );
}

interface WinnerProps {
  title: TranslationKey;
  winner: NonNullable<RamadanDayWinners['bestTrader'] | RamadanDayWinners['lucky']>;
  caption: TranslationKey;
  value: string | number;
}

function Winner({ title, winner, caption, value }: WinnerProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.winner}>
      <View style={styles.line}>
        <AppText fontFamily="f14w500">{t(title)}</AppText>
        <AppText color="eucalyptus600" fontFamily="f16w500">
          {toCurrency(winner.prize, 'usd')}
        </AppText>
      </View>
      <View style={styles.line}>
        <AppText numberOfLines={1} style={styles.shrinks}>
          {winner.isYou ? t('you') : winner.name}
        </AppText>
        <AppText color="gray600">{t(caption)}</AppText>
      </View>
      <View style={styles.line}>
        <CountryLine code={winner.country} />
        <AppText fontFamily="f14w500">{value}</AppText>
      </View>
    </View>
  );
}

function DayItem({ item }: { item: RamadanDayWinners }) {
  const t = useAppTranslation();
  const { day, bestTrader, lucky, RuffleResultsLink, isTicketsEarned } = item;
  if (item.isNotEnded) return <OpenDay dayID={day.dayID} />;
  const isOwn = bestTrader?.isYou || lucky?.isYou;
  const isDark = !isOwn && day.dayType === 'SUPER_FRIDAY';
  const ground = isOwn ? appTheme.colors.eucalyptus100 : isDark ? ramadanColors.teal : undefined;
  return (
    <Panel color={ground}>
      <AppText
        role="heading"
        color={isDark ? 'white' : undefined}
        fontFamily="f20w500"
        textAlign="center"
      >
        {t('datId', { number: day.dayID })}
      </AppText>
      <Panel color={appTheme.colors.white}>
        {bestTrader && (
          <Winner
            title="traderOfTheDay"
            winner={bestTrader}
            caption="lots"
            value={bestTrader.lots}
          />
        )}
        <AppDivider />
        {lucky && (
          <Winner title="luckyWinner" winner={lucky} caption="ticket" value={lucky.ticketID} />
        )}
      </Panel>
      {(RuffleResultsLink || isTicketsEarned) && (
        <View style={styles.buttons}>
          {RuffleResultsLink && (
            <PrimaryButton
              size="small"
              type="secondary"
              title={t('raffleResults')}
              onPress={() => openLink(RuffleResultsLink)}
              style={styles.share}
            />
          )}
          {isTicketsEarned && <RamadanTicketsButton day={day.dayID} title="myTickets" />}
        </View>
      )}
    </Panel>
  );
}

/** The days still to come of a week that has no winners yet. */
const EmptyWeek = ({ week }: { week: number }) =>
  Array.from({ length: daysOfWeek }, (_, index) => {
    const dayID = daysOfWeek * (week - 1) + index + 1;
    return <OpenDay key={dayID} dayID={dayID} />;
  });

/** Who has won, by weeks. */
export const HallOfFrameWinners = observer(function HallOfFrameWinners() {
  const t = useAppTranslation();
  const [activeTab, setActiveTab] = useState(0);
  const { model, winners } = ramadanStore;
  const { weeksCount = 0, status } = model?.promo ?? {};
  const tabs = [
    { title: 'all' },
    ...Array.from({ length: weeksCount }, (_, week) => ({
      title: t('week_number', { numberOfWeek: week + 1 }),
    })),
  ];

  if (!model) return null;
  if (weeksCount === 0) {
    return (
      <View nativeID={WINNERS}>
        <Panel style={styles.waiting}>
          <Heading font="f20w500" title="Waiting for our winners" />
          <AppText textAlign="center">{t('ramadan_2')}</AppText>
        </Panel>
      </View>
    );
  }
  const shown =
    activeTab === 0 ? winners : winners.filter(({ day }) => Number(day.weekID) === activeTab);
  return (
    <View nativeID={WINNERS} style={styles.winners}>
      <Heading title="hallOfFrame" />
      <TabsView store={{ tabs, activeTab, setActiveTab }} />
      {shown.map((item) => (
        <ErrorBoundary key={item.day?.dayID}>
          <DayItem item={item} />
        </ErrorBoundary>
      ))}
      {shown.length === 0 && activeTab > 0 && status !== 'ENDED' && <EmptyWeek week={activeTab} />}
    </View>
  );
});

const styles = StyleSheet.create({
  winners: { gap: ms(16) },
  waiting: { alignItems: 'center', paddingVertical: ms(24) },
  open: {
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
    borderWidth: 1,
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray300,
  },
  winner: { gap: ms(6) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: ms(8) },
  shrinks: { flexShrink: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(12) },
  share: { flexGrow: 1, minWidth: '47%' },
});
