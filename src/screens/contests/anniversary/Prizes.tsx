/*
 * Draws what can be won: a carousel with a card for each of the first five places, and a banner
 * for any other group of winners. The carousel's contents are fixed in a table of translation
 * keys, whereas a banner gets finished texts from its caller. Both put their lines of text through
 * the same Bullet.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselView } from '@/components/pager/CarouselView';
import { WidePicture } from '@/components/pictures/WidePicture';
import type { IconName } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

interface PlacePrize {
  place: TranslationKey;
  prize: TranslationKey;
  picture: IconName;
}

/**
 * The order here is the order in the carousel. Only keys are stored, because the translation comes
 * from a hook that works only during render.
 */
const placePrizes: PlacePrize[] = [
  { place: '1stPlace', prize: 'iMacPro', picture: 'illustration_contest_prize_1' },
  { place: '2ndPlace', prize: 'macBookAirM2', picture: 'illustration_contest_prize_2' },
  { place: '3rdPlace', prize: 'realmeBookPrime', picture: 'illustration_contest_prize_3' },
  { place: '4thPlace', prize: 'iPhone15ProMax', picture: 'illustration_contest_prize_4' },
  { place: '5thPlace', prize: 'samsungGalaxyS24Ultra', picture: 'illustration_contest_prize_5' },
];

const Bullet = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <View style={styles.dot} />
    <AppText fontFamily="f16w500" style={styles.text}>
      {text}
    </AppText>
  </View>
);

/**
 * The condition is the same on each card, so it stands here and not in the table.
 */
function PrizeCard({ place, prize, picture }: PlacePrize) {
  const t = useAppTranslation();
  return (
    <View style={styles.card}>
      <WidePicture icon={picture} />
      <AppText fontFamily="f16w400">{t(place)}</AppText>
      <Bullet text={t(prize)} />
      <View style={styles.half}>
        <Bullet text={t('1ForEachTradedLotInCash')} />
      </View>
    </View>
  );
}

/** What the first five win. */
export const PrizeCarousel = () => (
  <CarouselView
    isPlain
    height={ms(210)}
    items={placePrizes}
    renderItem={({ item }) => <PrizeCard {...item} />}
  />
);

interface PrizeBannerProps {
  title: string;
  prize: string;
  condition: string;
  image: IconName;
}

/**
 * Title, prize and condition arrive translated, so no hook is needed here; a key passed by mistake
 * would be printed as it is.
 */
export const PrizeBanner = ({ title, prize, condition, image }: PrizeBannerProps) => (
  <View style={styles.section}>
    <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
      {title}
    </AppText>
    <View style={styles.banner}>
      <WidePicture icon={image} />
      <View style={styles.most}>
        <Bullet text={prize} />
        <Bullet text={condition} />
      </View>
    </View>
  </View>
);

/**
 * A card is 210 high, the same as the carousel, and cuts off what does not fit, so the two heights
 * have to change together. A banner has only a least height and grows with longer texts.
 */
const styles = StyleSheet.create({
  card: {
    width: ms(320),
    height: ms(210),
    alignSelf: 'center',
    gap: ms(8),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  half: { width: '52%' },
  most: { width: '60%', gap: ms(8) },
  line: { flexDirection: 'row', gap: ms(8) },
  dot: {
    width: ms(6),
    height: ms(6),
    marginTop: ms(8),
    borderRadius: ms(3),
    backgroundColor: appTheme.colors.gray700,
  },
  text: { flexShrink: 1 },
  section: { gap: ms(16) },
  banner: {
    minHeight: ms(140),
    justifyContent: 'center',
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
});
