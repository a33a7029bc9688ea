import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { FailedView } from '@/components/loading/FailedView';
import { NothingFound } from '@/components/loading/NothingFound';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SimpleListLoadingBottomSheet } from '@/components/selection/SimpleListLoadingBottomSheet';
import { dismissAppSheet } from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { navigateToTab, rootNavigation } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import type { CampaignProps } from './campaign';

const rowHeight = ms(34);

const TicketListItem = ({ ticket, icon }: { ticket: number; icon: IconName }) => (
  <View style={styles.ticket}>
    <IconView icon={icon} size={ms(24)} />
    <AppText fontFamily="f16w400">{ticket}</AppText>
  </View>
);

function TicketsEmpty({ campaign, onPress }: CampaignProps & { onPress: () => void }) {
  const t = useAppTranslation();
  return (
    <SheetScrollView contentContainerStyle={styles.empty}>
      <IconView icon={campaign.noTicketsPicture} scale={3} />
      <AppText role="heading" fontFamily="f20w500" textAlign="center">
        {t(campaign.texts.ticketNumbers)}
      </AppText>
      <AppText color="gray600" textAlign="center">
        {t(campaign.texts.noTickets)}
      </AppText>
      <PrimaryButton title={t('goToTrade')} onPress={onPress} style={styles.button} />
    </SheetScrollView>
  );
}

interface TicketsSheetViewProps extends CampaignProps {
  /** The name of the sheet around it. */
  sheetName: string;
  subtitle: TranslationKey;
  isLoading: boolean;
  /** Nobody knows whether there are any. */
  isFailed: boolean;
  onRetry: () => void;
  tickets: number[];
  /** Numbers are searched by how they begin. */
  search?: { query: string; onChange: (query: string) => void };
}

/** Numbers of tickets in a sheet. */
export function TicketsSheetView({
  campaign,
  sheetName,
  subtitle,
  isLoading,
  isFailed,
  onRetry,
  tickets,
  search,
}: TicketsSheetViewProps) {
  const t = useAppTranslation();
  if (isLoading) return <SimpleListLoadingBottomSheet />;
  if (isFailed) return <FailedView onRetry={onRetry} />;
  if (tickets.length === 0 && !search?.query) {
    const trade = () => {
      dismissAppSheet(sheetName);
      navigateToTab(rootNavigation, 'TradeTab');
    };
    return <TicketsEmpty campaign={campaign} onPress={trade} />;
  }
  return (
    // With a search the sheet keeps its height while the list grows shorter.
    <View style={[styles.body, search && { height: sizes.bottomSheetMaxHeight }]}>
      <AppText color="gray600" textAlign="center">
        {t(subtitle)}
      </AppText>
      {search && (
        <PrimarySearchInput
          keyboardType="number-pad"
          onChange={search.onChange}
          placeholder={t(campaign.texts.searchTicket)}
          value={search.query}
        />
      )}
      <AppFlatList
        data={tickets}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        keyboardShouldPersistTaps="handled"
        keyExtractor={String}
        ListEmptyComponent={NothingFound}
        renderItem={({ item }) => <TicketListItem icon={campaign.ticketIcon} ticket={item} />}
      />
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom || ms(16)} openedSpacing={8} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: ms(16), paddingHorizontal: ms(20) },
  ticket: {
    height: rowHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
  empty: {
    alignItems: 'center',
    gap: ms(12),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(16),
  },
  button: { alignSelf: 'stretch', marginTop: ms(8) },
});
