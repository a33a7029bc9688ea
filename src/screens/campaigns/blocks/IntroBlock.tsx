import { StyleSheet, View } from 'react-native';
import { Heading, Panel } from '@/components/cards/Panel';
import { WidePicture } from '@/components/pictures/WidePicture';
import { type IconName, IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { CampaignProps, IntroCard } from '../campaign';

function TradeBlock({ card, backdrop }: { card: IntroCard; backdrop: IconName }) {
  const t = useAppTranslation();
  const { title, message, value, picture } = card;
  return (
    <Panel style={styles.card}>
      <WidePicture icon={backdrop} />
      <View style={styles.words}>
        <Heading isAtStart font="f20w500" title={title} />
        <AppText>{t(message)}</AppText>
        {value && <AppText fontFamily="f16w500">{t(value)}</AppText>}
      </View>
      {picture && (
        <IconView
          icon={picture}
          width={ms(132)}
          style={isRtlLayout() ? styles.pictureAtLeft : styles.picture}
        />
      )}
    </Panel>
  );
}

function ForPartners({ campaign: { forPartners, introBackdrop } }: CampaignProps) {
  const t = useAppTranslation();
  const { title, lines } = forPartners;
  return (
    <Panel>
      <WidePicture icon={introBackdrop} />
      <Heading isAtStart font="f20w500" title={title} />
      {lines.map((line, index) => {
        const isFootnote = index === lines.length - 1;
        return (
          <AppText
            key={line}
            color={isFootnote ? 'gray600' : undefined}
            fontFamily={isFootnote ? 'f12w400' : 'f14w400'}
          >
            {t(line)}
          </AppText>
        );
      })}
    </Panel>
  );
}

/** What brings tickets. */
export const IntroBlock = ({ campaign }: CampaignProps) => (
  <View style={styles.cards}>
    {campaign.intro.map((card) => (
      <TradeBlock key={card.title} card={card} backdrop={campaign.introBackdrop} />
    ))}
    <ForPartners campaign={campaign} />
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: ms(8) },
  card: { flexDirection: 'row', alignItems: 'center' },
  // The picture's left is empty.
  picture: { marginStart: ms(-32) },
  pictureAtLeft: { marginEnd: ms(-32) },
  words: { flex: 1, gap: ms(8) },
});
