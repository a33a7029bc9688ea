/*
 * Shows the prizes on a card with a picture behind the text, for as long as the store counts the
 * contest as news to the customer. The block hands winnersBlock to WinnersCard, which layers
 * picture, gradient and text in that order. WinnersPicture works out its own height from the
 * loaded image.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BlockCard } from '@/components/cards/BlockCard';
import { AppText, appTheme, ms, sizes, toRgba } from '@/theme';
import type { DemoContestDetails } from '../contestsApi';
import type { ContestDetailsStore } from './ContestDetailsStore';

const ground = appTheme.colors.textPrimaryInverse;
/** As much of the picture as the card's lower edge clips. */
const clipped = 10 / 127;

/** Shows itself once its proportions are known; one that can't be read is left out. */
function WinnersPicture({ uri, width }: { uri: string; width: number }) {
  // 0 stands for unknown and keeps the picture transparent. An image of 800 by 400 gives 2, so at
  // a width of 343 it is 171.5 high and hangs about 13.5 below the card's edge.
  const [ratio, setRatio] = useState(0);
  const height = ratio ? width / ratio : 1;
  return (
    <Image
      aria-hidden
      contentFit="cover"
      onLoad={({ source }) =>
        setRatio(source.width > 0 && source.height > 0 ? source.width / source.height : 0)
      }
      source={uri}
      style={[styles.picture, { width, height, bottom: -height * clipped, opacity: ratio ? 1 : 0 }]}
    />
  );
}

function WinnersCard({ image, title, listPrizes, footer }: Winners) {
  // Takes off the page's padding, ms(16) on either side.
  const width = sizes.screenWidth - ms(32);
  // At a width of 343 the card is at least 340 high, and a long list of prizes can stretch it.
  // Keying the picture by its address makes a new one start again with unknown proportions.
  return (
    <BlockCard style={[styles.card, { minHeight: (width * 340) / 343 }]}>
      {image?.mob && <WinnersPicture key={image.mob} uri={image.mob} width={width} />}
      <LinearGradient
        colors={[toRgba(ground, 0), ground]}
        end={{ x: 0.35, y: 1 }}
        locations={[0, 0.85]}
        start={{ x: 0.65, y: 0.25 }}
        style={StyleSheet.absoluteFill}
      />
      <AppText accessibilityRole="header" fontFamily="f22w500" style={styles.title}>
        {title}
      </AppText>
      {listPrizes?.map((prize) => (
        <AppText key={prize}>{prize}</AppText>
      ))}
      {!!footer && (
        <AppText color="gray600" style={styles.footer}>
          {footer}
        </AppText>
      )}
    </BlockCard>
  );
}

type Winners = NonNullable<DemoContestDetails['winnersBlock']>;

/** What there is to win. */
export const DemoContestDetailsWinnersBlock = observer(function DemoContestDetailsWinnersBlock({
  store,
}: {
  store: ContestDetailsStore;
}) {
  const block = store.fullModel?.winnersBlock;
  return block && store.isNews ? <WinnersCard {...block} /> : null;
});

/**
 * The footer's automatic margin pushes it to the bottom when the minimum height leaves room.
 */
const styles = StyleSheet.create({
  card: { gap: ms(4) },
  picture: { position: 'absolute', end: 0 },
  title: { marginBottom: ms(4) },
  footer: { marginTop: 'auto' },
});
