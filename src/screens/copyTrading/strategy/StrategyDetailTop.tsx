/*
 * Draws the panel at the top of the information tab: picture, name and risk, current awards, nine
 * facts in three rows, a description if there is one, and the button for copying. Nearly all of it
 * comes from the store's full model, but the picture's link comes from the route's item. The panel
 * itself changes nothing: the button's press goes to the handler that useStartCopying makes from
 * the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ltrIsolate } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { leverageTitle } from '@/utils/money';
import { toTitleCase } from '@/utils/toTitleCase';
import type { ActiveAwards } from '../types';
import { AwardPicture } from '../views/AwardPicture';
import { ExpandableDescription } from '../views/ExpandableDescription';
import { Fact } from '../views/Fact';
import { StrategyImage } from '../views/StrategyImage';
import { StrategyRiskView } from '../views/StrategyRiskView';
import { commissionText, gainLook } from '../views/strategyTexts';
import type { StrategyDetailStore } from './StrategyDetailStore';
import { useStartCopying } from './useStartCopying';

/** Who the strategy is, and the button that copies it. */
export const StrategyDetailTop = observer(function StrategyDetailTop({
  store,
}: {
  store: StrategyDetailStore;
}) {
  const t = useAppTranslation();
  // Called before the early return below, since React needs the same hooks in the same order in
  // each render, with or without a model.
  const startCopying = useStartCopying(store);
  // The model is undefined until the strategy has loaded, while the item is there from the start
  // because the store is created with it.
  const { fullModel: model, item } = store;
  if (!model) return null;
  // Text and colour of the gain are worked out together, so the fact below shows a matching pair.
  // Elsewhere in the panel, missing values are turned into empty text before they are formatted:
  // without that, a missing leverage would pass through String as the word "undefined". The
  // description is made a boolean first, because React Native does not accept a bare string, even
  // an empty one, directly inside a View.
  const gain = gainLook(model.gain);
  return (
    <View style={styles.panel}>
      <View style={styles.identity}>
        <StrategyImage
          achievement={model.achievement}
          link={item.strategyImageLink}
          size={ms(56)}
        />
        <View style={styles.names}>
          <AppText accessibilityRole="header" fontFamily="f20w500" style={styles.name}>
            {model.title}
          </AppText>
          {model.achievement && <AppText color="gray600">{t('topTrader')}</AppText>}
          <StrategyRiskView risk={model.risk} />
        </View>
      </View>
      {model.achievements?.activeItems?.map((awards) => (
        <CurrentAwards key={awards.intervalTitle} {...awards} />
      ))}
      <View style={styles.facts}>
        <Fact title="commission" value={commissionText(model)} />
        <Fact title="gain" color={gain.color} value={gain.text} />
        <Fact title="activeDays" value={model.activeDays} />
      </View>
      {!!model.strategyDescription && (
        <ExpandableDescription text={model.strategyDescription} lines={3} />
      )}
      <View style={styles.facts}>
        <Fact title="currency" value={model.currency} />
        <Fact title="leverage" value={ltrIsolate(leverageTitle(String(model.leverage ?? '')))} />
        <Fact title="platform" value={translateText(model.platform)} />
      </View>
      <View style={styles.facts}>
        <Fact title="accountType" value={toTitleCase(model.tariffName ?? '')} />
        <Fact title="published" icon="ic_calendar_2" value={model.joiningDate} />
        <Fact title="investors" icon="ic_user_2" value={model.numInvestors} />
      </View>
      <PrimaryButton
        onPress={startCopying}
        startIcon="ic_arrows_diagonal_2"
        title={t('startCopying')}
      />
    </View>
  );
});

/**
 * One period with the awards won in it. The period's title is its key in the panel and the award's
 * title its key here, so titles must differ among periods and within one period, though the same
 * award may appear in two of them. A period without a list of awards still shows its title.
 */
const CurrentAwards = ({ intervalTitle, achievements }: ActiveAwards) => (
  <View style={styles.awards}>
    <AppText color="gray600" fontFamily="f12w400">
      {intervalTitle}
    </AppText>
    <View style={styles.awardRow}>
      {achievements?.map(({ imageLink, title }) => (
        <View key={title} style={styles.award}>
          <AwardPicture link={imageLink} />
          <AppText fontFamily="f12w500">{title}</AppText>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The names take the width left beside the picture and start at its edge, so the label and the
 * risk are no wider than their content. Awards wrap onto further lines when a period has more than
 * fit in one.
 */
const styles = StyleSheet.create({
  panel: {
    gap: ms(16),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray300,
  },
  identity: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  names: { flex: 1, alignItems: 'flex-start', gap: ms(2) },
  // As wide as it may be, where a long word is broken.
  name: { alignSelf: 'stretch' },
  awards: { gap: ms(6) },
  awardRow: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(12) },
  award: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  facts: { flexDirection: 'row', gap: ms(12) },
});
