/*
 * Draws the rows of the contest lists from rating entries: a gradient card with a medal for the
 * winning places, and a plain card that shows winnings only on the customer's own row. Both build
 * on the same Trader block for name, country and points, and on prize blocks that draw nothing
 * when an entry has no such prize. Everything is derived from the props, with no state kept here.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { CountryLine } from '@/components/countries/CountryLine';
import { type IconName, IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { ContestPrize, ContestRatingEntry } from './contestApi';

interface RowProps {
  info: ContestRatingEntry;
}

/**
 * The limit decides both who gets a medal and where an own row turns from prizes to raffle
 * chances, so the two move together.
 */
const lastWinningPlace = 10;

/**
 * Places 1 to 10 win, while 0 and 11 both give false. The lower bound shuts out 0, which PlaceItem
 * also shows for a missing place.
 */
export const isWinningPlace = (place: number) => place > 0 && place <= lastWinningPlace;

/**
 * Place 3 asks for the icon medal_3, place 11 for none. The cast silences the type check on the
 * built name, so raising lastWinningPlace needs an icon for each added place.
 */
export const Medal = ({ place }: { place: number }) =>
  isWinningPlace(place) ? <IconView icon={`medal_${place}` as IconName} size={ms(40)} /> : null;

/** An amount in dollars as it was sent. */
export const Cash = ({ amount }: { amount: number | string }) => (
  <View style={styles.line}>
    <View style={styles.dollar}>
      <AppText color="gray100" fontFamily="f12w500">
        $
      </AppText>
    </View>
    <AppText fontFamily="f14w500">{amount}</AppText>
  </View>
);

/** A number of chances in the raffle. */
export const TicketItem = ({ points }: { points: number | string }) => (
  <View style={styles.line}>
    <IconView icon="ticket" height={ms(20)} />
    <AppText fontFamily="f16w500">
      {'x '}
      <AppText fontFamily="f14w500">{points}</AppText>
    </AppText>
  </View>
);

/**
 * Returns a fragment, so its two blocks become direct children of the caller's row: the name takes
 * the free width with flex 1 and pushes the points to the end.
 */
function Trader({ info }: RowProps) {
  const t = useAppTranslation();
  return (
    <>
      <View style={styles.name}>
        <AppText fontFamily="f16w500" numberOfLines={1}>
          {info.isYou ? t('you') : info.name}
        </AppText>
        <CountryLine code={info.country} />
      </View>
      <View style={styles.coins}>
        <AppText color="gray600" fontFamily="f12w500" textAlign={textAlignEnd()}>
          {t('points')}
        </AppText>
        <View style={styles.line}>
          <IconView icon="point" size={ms(13)} />
          <AppText fontFamily="f14w500">{info.points}</AppText>
        </View>
      </View>
    </>
  );
}

function CashPrize({ amount }: { amount?: number | string }) {
  const t = useAppTranslation();
  // Loose equality catches null and undefined alike but lets an amount of 0 through, which is
  // drawn.
  if (amount == null) return null;
  return (
    <View style={styles.cash}>
      <AppText color="gray600" fontFamily="f12w500">
        {t('cashPrize')}
      </AppText>
      <Cash amount={amount} />
    </View>
  );
}

/**
 * The picture's box has a fixed size and a background of its own, so the row keeps its shape while
 * the image loads.
 */
function PrizeOfPlace({ prize }: { prize?: ContestPrize }) {
  const t = useAppTranslation();
  if (!prize) return null;
  return (
    <View style={styles.prize}>
      <View style={styles.prizeBox}>
        <Image aria-hidden contentFit="cover" source={prize.imageLink} style={styles.fill} />
      </View>
      <View style={styles.shrinks}>
        <AppText color="gray600" fontFamily="f12w500">
          {t('prize')}
        </AppText>
        <AppText fontFamily="f14w500">{prize.title}</AppText>
      </View>
    </View>
  );
}

/** One of the places that win. */
export const LeaderboardTopItem = ({ info }: RowProps) => (
  <LinearGradient
    colors={info.isYou ? ['#FFFCF3', '#FFF5D0', '#FFE890'] : ['#FFFCF3', '#E7F6F0']}
    end={{ x: 1, y: 0 }}
    start={{ x: 0, y: 0 }}
    style={styles.card}
  >
    <View style={styles.row}>
      <Medal place={info.place} />
      <Trader info={info} />
    </View>
    <View style={styles.second}>
      <CashPrize amount={info.cashPrize} />
      <PrizeOfPlace prize={info.prize} />
    </View>
  </LinearGradient>
);

/** A trader near the customer; the customer's own row says what it is good for. */
export function LeaderboardItem({ info }: RowProps) {
  const t = useAppTranslation();
  const { isYou, place, points, cashPrize, prize } = info;
  // Only the own row gets a second line. At place 14 it shows the points as raffle tickets, at
  // place 4 the prize if there is one; a cash amount is shown in either case when given.
  return (
    <View style={[styles.card, isYou ? styles.own : styles.other]}>
      <View style={styles.row}>
        <AppText fontFamily="f16w500" textAlign="center" style={styles.place}>
          {place}
        </AppText>
        <Trader info={info} />
      </View>
      {isYou && (
        <View style={styles.second}>
          <CashPrize amount={cashPrize} />
          {place > lastWinningPlace ? (
            <View style={styles.shrinks}>
              <AppText color="gray600" fontFamily="f12w500">
                {t('chancesInRaffle')}
              </AppText>
              <TicketItem points={points} />
            </View>
          ) : (
            <PrizeOfPlace prize={prize} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The second line starts 52 in: 40 for the medal or place number and 12 for the row's gap, which
 * sets it under the name.
 */
const styles = StyleSheet.create({
  card: { gap: ms(12), padding: ms(12), borderRadius: ms(12) },
  own: { backgroundColor: appTheme.colors.primary100 },
  other: { backgroundColor: appTheme.colors.gray200 },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  place: { minWidth: ms(40) },
  name: { flex: 1, gap: ms(2) },
  coins: { alignItems: 'flex-end', gap: ms(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  second: { flexDirection: 'row', gap: ms(16), paddingStart: ms(52) },
  cash: { gap: ms(4) },
  prize: { flexDirection: 'row', flexShrink: 1, gap: ms(8) },
  prizeBox: {
    width: ms(36),
    height: ms(36),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.eucalyptus600,
  },
  fill: { width: '100%', height: '100%' },
  shrinks: { flexShrink: 1, gap: ms(2) },
  dollar: {
    width: ms(18),
    height: ms(18),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(9),
    backgroundColor: appTheme.colors.eucalyptus600,
  },
});
