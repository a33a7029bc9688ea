/*
 * Turns the strategies filter into a wrapping row of small buttons, one for each choice it shows,
 * and takes a choice out again when its button is pressed. A generator walks the filter in a fixed
 * order and pairs each text with a patch that undoes it. The press lays that patch over the
 * current filter and hands the result to the store, which replaces its filter and so makes this
 * observer draw the row anew.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { formatLtrRange } from '@/localization/direction';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { AllStrategiesStore } from './AllStrategiesStore';
import type { StrategiesFilterModel } from './strategiesFilter';

interface Chip {
  /**
   * Goes through translateText before it is shown, so it may be a translation key such as
   * 'favourites' or finished text such as an amount.
   */
  text: string;
  /** What its removal changes. */
  without: StrategiesFilterModel;
  hasStar?: boolean;
}

const dollars = (amount: string) => formatCurrency(amount, 'USD');

function* chipsOf(filter: StrategiesFilterModel): Generator<Chip> {
  const accounts = filter['filter.copyingAccountIDs'] ?? [];
  // An account comes as id, colon and name: '580214467:Main' shows as 'Main'. Without a colon
  // indexOf gives -1 and the slice starts at 0, so the whole text stays.
  for (const account of accounts) {
    yield {
      text: account.slice(account.indexOf(':') + 1),
      without: { 'filter.copyingAccountIDs': accounts.filter((item) => item !== account) },
    };
  }
  const risk = filter['filter.risk'];
  if (risk) yield { text: risk, without: { 'filter.risk': undefined } };
  const platform = filter['filter.platform'];
  // Any platform narrows nothing, so that choice gets no chip.
  if (platform && platform !== 'PAAP_INVALID') {
    yield { text: platform, without: { 'filter.platform': undefined } };
  }
  // Both ends share one chip and leave together. An open end is filled in for display only: from
  // '12.34' with no upper end reads '$12.34 - $∞'.
  const [from, to] = [filter['filter.commission.from'], filter['filter.commission.to']];
  if (from || to) {
    yield {
      text: formatLtrRange(from ? dollars(from) : '$1', to ? dollars(to) : '$∞'),
      without: { 'filter.commission.from': undefined, 'filter.commission.to': undefined },
    };
  }
  const [least, most] = [
    filter['filter.percentCommission.from'],
    filter['filter.percentCommission.to'],
  ];
  if (least || most) {
    yield {
      text: formatLtrRange(`${least ?? 0}%`, `${most ?? '∞'}%`),
      without: {
        'filter.percentCommission.from': undefined,
        'filter.percentCommission.to': undefined,
      },
    };
  }
  if (filter['filter.isFavorites'] === 1) {
    yield { text: 'favourites', without: { 'filter.isFavorites': undefined }, hasStar: true };
  }
}

/** The values of the filter; a press takes one out. */
export const AllStrategiesHeaderSelectedFiltersView = observer(
  function AllStrategiesHeaderSelectedFiltersView({ store }: { store: AllStrategiesStore }) {
    const { filter } = store;
    const chips = filter ? [...chipsOf(filter)] : [];
    // Without this an empty row would still take up the header's gap.
    if (chips.length === 0) return null;
    return (
      <View style={styles.row}>
        {chips.map(({ text, without, hasStar }) => (
          <AppTouchable
            key={Object.keys(without).join() + text}
            accessibilityLabel={`${translateText('close')}: ${translateText(text)}`}
            hitSlop={ms(2)}
            kind="close"
            onPress={() => store.applyFilter({ ...filter, ...without })}
            style={styles.chip}
          >
            {hasStar && <IconView icon="ic_star" size={ms(16)} />}
            <AppText fontFamily="f12w500" numberOfLines={1} style={styles.text}>
              {translateText(text)}
            </AppText>
            <IconView icon="ic_alert_close" size={ms(12)} color={appTheme.colors.gray600} />
          </AppTouchable>
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(6),
    maxWidth: '100%',
    height: ms(32),
    paddingHorizontal: ms(12),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.primary100,
  },
  text: { flexShrink: 1 },
});
