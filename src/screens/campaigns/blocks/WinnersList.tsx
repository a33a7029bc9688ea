/*
 * Lists the promo's prizes with their winners once the store's state includes 'ENDED', the test
 * that makes PrizeBoard disappear. Each entry from the store is matched by its type with the
 * campaign's description of the prize. Pressing an entry opens the one shared 'winnerTickets'
 * sheet and passes it the prize type, by which the sheet chooses its content. WinnerBlock opens
 * the same sheet, so it depends on this list being on the screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Heading } from '@/components/cards/Panel';
import {
  AppAutoHeightBottomSheet,
  presentAppSheet,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { IconView } from '@/icons/IconView';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { CampaignProps } from '../campaign';
import type { CampaignPrize } from '../records';
import { WinnerTicketsSheet } from '../WinnerTicketsSheet';

function PrizeItem({ campaign, entry }: CampaignProps & { entry: CampaignPrize }) {
  const { prizeType } = entry;
  // May be undefined for a type that the campaign doesn't describe. The entry is still listed
  // then, without a picture, on the default ground and under the general title for winning
  // tickets.
  const prize = campaign.prizes[prizeType];
  // Of a prize with one winner.
  const winner = entry.winner || entry.winningTicketID;
  const ground = appTheme.color(prize?.ground ?? 'gray300');
  // An awarded prize has no tickets to show, so it gets neither a press handler nor an arrow nor a
  // ticket icon. An entry with a winner to name is higher, 116 instead of 76, and its picture
  // grows from 56 to 84.
  return (
    <AppTouchable
      onPress={prize?.isAwarded ? undefined : () => presentAppSheet('winnerTickets', prizeType)}
      style={[styles.item, { minHeight: ms(winner ? 116 : 76), backgroundColor: ground }]}
    >
      <View style={styles.picture}>
        {prize && (
          <IconView icon={prize.small} height={ms(winner ? 84 : 56)} resizeMode="contain" />
        )}
      </View>
      <View style={styles.words}>
        <AppText fontFamily="f16w500">
          {translateText(prize?.title ?? campaign.texts.winningTickets)}
        </AppText>
        {!!winner && (
          <View style={styles.winner}>
            {!prize?.isAwarded && <IconView icon={campaign.ticketIcon} size={ms(24)} />}
            <AppText fontFamily="f16w400">{winner}</AppText>
          </View>
        )}
      </View>
      {!prize?.isAwarded && (
        <IconView icon="ic_arrow_right" size={ms(24)} color={appTheme.colors.brandDark} />
      )}
    </AppTouchable>
  );
}

/** Who has won what, by ticket numbers. */
export const WinnersList = observer(function WinnersList({ campaign }: CampaignProps) {
  const { store, texts } = campaign;
  const { promo } = store.info ?? {};
  // The sheet is mounted together with the list, so it can't be opened before the end. Its content
  // has the prize type as key: another prize starts with a fresh WinnerTicketsSheet and keeps no
  // state from the one before.
  if (!promo || !store.includes('ENDED')) return null;
  return (
    <View style={styles.list}>
      <Heading font="f28w500" title={texts.winners} />
      {promo.prizes?.prizes?.map((entry) => (
        <PrizeItem key={entry.prizeType} campaign={campaign} entry={entry} />
      ))}
      <AppAutoHeightBottomSheet<string> name="winnerTickets" title="">
        {(prizeType = '') => (
          <WinnerTicketsSheet key={prizeType} campaign={campaign} prizeType={prizeType} />
        )}
      </AppAutoHeightBottomSheet>
    </View>
  );
});

/**
 * The picture column has a fixed width, so titles begin at the same place whatever the shape of
 * the picture.
 */
const styles = StyleSheet.create({
  list: { gap: ms(8) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    paddingVertical: ms(8),
    paddingHorizontal: ms(12),
    borderRadius: ms(8),
  },
  picture: { width: ms(88), alignItems: 'center' },
  words: { flex: 1, gap: ms(8) },
  winner: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
});
