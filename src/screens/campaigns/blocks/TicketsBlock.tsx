/*
 * Lists the customer's tickets by the lines that the campaign defines, with a button to the sheet
 * of ticket numbers. Each line brings its title, an optional formula and a function that reads its
 * count from the ticket statistics in the store. Without these statistics nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { presentAppSheet } from '@/components/sheets/AppAutoHeightBottomSheet';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { CampaignProps } from '../campaign';

/** How many tickets the customer has, and what for. */
export const TicketsBlock = observer(function TicketsBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, texts, ticketIcon } = campaign;
  const tickets = store.info?.participant?.statistics?.tickets;
  if (!tickets) return null;
  return (
    <Panel style={styles.panel}>
      <View style={styles.header}>
        <IconView icon={ticketIcon} size={ms(28)} />
        <Heading isAtStart title={texts.yourTickets} />
      </View>
      {campaign.tickets.map(({ title, formula, count }) => {
        // An undefined count becomes -1 and hides its line, and a count function may also hide it
        // by returning a negative number. A count of 0 is still shown, so a customer without
        // tickets sees the zero.
        const number = count(tickets) ?? -1;
        if (number < 0) return null;
        return (
          <View key={title} style={styles.row}>
            <View style={styles.words}>
              <AppText fontFamily="f16w400">{t(title)}</AppText>
              {formula && (
                <AppText color="gray600" fontFamily="f12w400">
                  {t(formula)}
                </AppText>
              )}
            </View>
            <AppText fontFamily="f22w500">{number}</AppText>
          </View>
        );
      })}
      <PrimaryButton
        size="small"
        type="secondary"
        title={t(texts.viewMyTickets)}
        onPress={() => presentAppSheet('userTickets')}
      />
    </Panel>
  );
});

/**
 * The words take all the free width, which puts the numbers at the end of each row and lets long
 * titles wrap.
 */
const styles = StyleSheet.create({
  panel: { gap: ms(20) },
  header: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(16) },
  words: { flex: 1, gap: ms(2) },
});
