/*
 * Shows a campaign's prizes row by row, under a heading with the prize pool. The campaign's board
 * says which prize stands where, and a place is drawn only if the store's promo offers that prize
 * and the campaign describes it. PrizeBoard picks a card for each place by its look, and the cards
 * share one set of styles. Nothing is drawn once the store's state includes 'ENDED', the same test
 * by which WinnersList appears.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/components/cards/Panel';
import { WidePicture } from '@/components/pictures/WidePicture';
import { IconView } from '@/icons/IconView';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { CampaignProps, Prize, PrizePlace } from '../campaign';
import { WinnersCount } from './WinnersCount';

interface PrizeCardProps extends CampaignProps {
  prize: Prize;
}

/**
 * The text keeps to 66% of the width because the picture is pinned to the bottom end corner,
 * outside the layout, and could otherwise lie over the words.
 */
function TreePrizeCard({ campaign, prize }: PrizeCardProps) {
  const t = useAppTranslation();
  return (
    <View style={[styles.card, styles.high]}>
      <WidePicture icon={campaign.superPrize.backdrop} />
      <AppText fontFamily="f18w500" style={styles.promise}>
        {t('The best tree will get a special prize: a Christmas tree from Velmora for 2027!')}
      </AppText>
      <IconView icon={prize.big} scale={3} style={styles.atCorner} />
    </View>
  );
}

/**
 * isCentred changes several things together: the card's style, the font, the alignment of the
 * title, and the picture, which then follows the title in the layout and isn't pinned to the
 * corner.
 */
function SuperPrizeCard({ campaign, prize }: PrizeCardProps) {
  const t = useAppTranslation();
  const { backdrop, isCentred } = campaign.superPrize;
  return (
    <View style={[styles.card, isCentred ? styles.centred : styles.high]}>
      <WidePicture icon={backdrop} />
      <View style={styles.pill}>
        <AppText fontFamily="f12w500">{t(campaign.texts.superPrize)}</AppText>
      </View>
      <AppText
        fontFamily={isCentred ? 'f28w500' : 'f20w500'}
        textAlign={isCentred ? 'center' : undefined}
      >
        {translateText(prize.title)}
      </AppText>
      <IconView icon={prize.big} scale={3} style={!isCentred && styles.atCorner} />
    </View>
  );
}

interface PrizeTileProps extends PrizeCardProps {
  place: PrizePlace;
  winnersCount?: number;
}

function PrizeTile({ campaign, prize, place, winnersCount }: PrizeTileProps) {
  // Sizes in a place are unscaled and go through ms here. A narrow picture gets height - 96: 40
  // stay free below it (aboveFoot) and 56 above. The default height of 120 leaves it 24, so a
  // narrow place must be higher than 96.
  const { width, height = 120, isNarrow, backdrop, ground = appTheme.colors.gray300 } = place;
  const size = { height: ms(height), backgroundColor: ground };
  return (
    <View style={[styles.card, size, width ? { width: ms(width) } : styles.shared]}>
      {backdrop && <WidePicture icon={backdrop} />}
      {isNarrow ? (
        <IconView
          icon={prize.big}
          width={ms(96)}
          // Between two lines of the title and the number of winners.
          height={ms(height - 96)}
          resizeMode="contain"
          style={styles.aboveFoot}
        />
      ) : (
        <IconView icon={prize.big} scale={3} style={styles.atCorner} />
      )}
      <AppText fontFamily="f14w500" style={!isNarrow && styles.title}>
        {translateText(prize.title)}
      </AppText>
      <View style={styles.atFoot}>
        <WinnersCount campaign={campaign} count={winnersCount} color={place.label} />
      </View>
    </View>
  );
}

/** What can be won, until it has been. */
export const PrizeBoard = observer(function PrizeBoard({ campaign }: CampaignProps) {
  const { store, texts, board, prizes } = campaign;
  const offer = store.info?.promo?.prizes;
  if (!offer || store.includes('ENDED')) return null;

  // Gives null for a place without an offer or a description, and its row then leaves it out. Only
  // a tile tells the number of winners; for the other looks the offer is just a condition.
  const draw = (place: PrizePlace) => {
    const offered = offer.prizes?.find(({ prizeType }) => prizeType === place.prize);
    const prize = prizes[place.prize];
    if (!offered || !prize) return null;
    const props = { campaign, prize };
    if (place.look === 'tree') return <TreePrizeCard key={place.prize} {...props} />;
    if (place.look === 'super') return <SuperPrizeCard key={place.prize} {...props} />;
    return (
      <PrizeTile key={place.prize} {...props} place={place} winnersCount={offered.winnersCount} />
    );
  };
  // Empty rows go, or their views would still add a gap to the board. If one of two places is
  // missing, the other card stays in the row. The key is the prize of the first place even when
  // that card was left out, so no two rows may begin with the same prize.
  const rows = board
    .map((places) => ({ key: places[0]?.prize, cards: places.map(draw).filter((card) => !!card) }))
    .filter(({ cards }) => cards.length > 0);
  const price = `${formatCurrency(offer.prizePool, 'USD')}+`;
  return (
    <View style={styles.board}>
      <View style={styles.heading}>
        <Heading font="f28w500" title={texts.prizePool} values={{ price }} />
      </View>
      {rows.map(({ key, cards }) => (
        <View key={key} style={styles.row}>
          {cards}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  board: { gap: ms(8) },
  heading: { marginBottom: ms(8) },
  row: { flexDirection: 'row', gap: ms(8) },
  card: { padding: ms(12), borderRadius: ms(8), overflow: 'hidden' },
  shared: { flex: 1 },
  high: { flex: 1, minHeight: ms(140), alignItems: 'flex-start', gap: ms(8), padding: ms(16) },
  centred: { flex: 1, alignItems: 'center', gap: ms(12), paddingVertical: ms(16) },
  atCorner: { position: 'absolute', bottom: 0, end: 0 },
  promise: { width: '66%' },
  pill: {
    paddingHorizontal: ms(10),
    paddingVertical: ms(3),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.white,
  },
  title: { width: '66%' },
  aboveFoot: { position: 'absolute', bottom: ms(40), end: ms(12) },
  atFoot: { position: 'absolute', bottom: ms(12), start: ms(12) },
});
