import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Load } from '@/core/loading/Load';
import { IconView } from '@/icons/IconView';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { numbersFrom } from '@/utils/forSearch';
import { WinnersCount } from './blocks/WinnersCount';
import type { CampaignProps } from './campaign';
import { TicketsSheetView } from './TicketsSheetView';

/** The winning tickets of one prize. */
export const WinnerTicketsSheet = observer(function WinnerTicketsSheet({
  campaign,
  prizeType,
}: CampaignProps & { prizeType: string }) {
  const { store, texts, results } = campaign;
  const [load] = useState(() => new Load(() => store.api.winnerTicketInfo(prizeType)));
  const [query, setQuery] = useState('');
  useEffect(() => {
    load.load();
  }, [load]);

  const prize = campaign.prizes[prizeType];
  const offered = store.info?.promo?.prizes?.prizes?.find((each) => each.prizeType === prizeType);
  const tickets = load.data?.ticketIDs ?? [];
  return (
    <>
      <View style={styles.header}>
        {prize && <IconView icon={prize.small} height={ms(64)} resizeMode="contain" />}
        <View style={styles.words}>
          {prize && (
            <AppText role="heading" fontFamily="f16w500">
              {translateText(prize.title)}
            </AppText>
          )}
          {offered && <WinnersCount campaign={campaign} count={offered.winnersCount} />}
        </View>
      </View>
      <TicketsSheetView
        campaign={campaign}
        sheetName="winnerTickets"
        subtitle={texts.winningTickets}
        isLoading={load.isLoading || load.isInitialLoading}
        isFailed={load.failure !== undefined}
        onRetry={load.load}
        tickets={numbersFrom(tickets, query)}
        search={tickets.length >= results.searchFrom ? { query, onChange: setQuery } : undefined}
      />
    </>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(84),
    marginHorizontal: ms(16),
    marginBottom: ms(16),
    paddingHorizontal: ms(16),
    paddingVertical: ms(8),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.gray300,
  },
  words: { flex: 1, gap: ms(6) },
});
