import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AppAutoHeightBottomSheet } from '@/components/sheets/AppAutoHeightBottomSheet';
import { useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import type { CampaignProps } from './campaign';
import { TicketsSheetView } from './TicketsSheetView';

const searchFrom = 15;

const UserTickets = observer(function UserTickets({ campaign }: CampaignProps) {
  const { store, texts } = campaign;
  useEffect(() => {
    store.fetchUserTickets();
    return () => {
      log('[TicketsBlock.unre]');
      store.clearUserTickets();
    };
  }, [store]);

  const { userTickets, searchTicketsQuery: query } = store;
  const isSearchable = userTickets.length >= searchFrom || query !== '';
  return (
    <TicketsSheetView
      campaign={campaign}
      sheetName="userTickets"
      subtitle={texts.oneTicketOneChance}
      isLoading={store.isLoadingUserTickers}
      isFailed={store.isUserTicketsFailed}
      onRetry={store.fetchUserTickets}
      tickets={userTickets}
      search={isSearchable ? { query, onChange: store.searchTickets } : undefined}
    />
  );
});

/** The customer's ticket numbers, loaded anew each time. */
export function UserTicketsSheet({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  return (
    <AppAutoHeightBottomSheet name="userTickets" title={t(campaign.texts.ticketNumbers)}>
      {() => <UserTickets campaign={campaign} />}
    </AppAutoHeightBottomSheet>
  );
}
