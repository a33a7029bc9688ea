/*
 * Draws a list of the store's top strategies between an introduction and a footer with questions.
 * As an observer it renders again when the strategies it reads from the store change. A press on a
 * row opens that strategy, a press on its star goes to the store, and the buttons for the whole
 * catalogue call back to the parent, which decides where they lead.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { tabScreenScrollInsetProps } from '@/components/screen/tabScreenInsets';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { StrategyListItem } from '../views/StrategyListItem';
import { boardStyles } from './boardStyles';
import type { InvestorBoardStore } from './InvestorBoardStore';
import { TopStrategiesBlockFooterFaqView } from './TopStrategiesBlockFooterFaqView';

interface BlockProps {
  /**
   * Supplies the rows and takes the stars. Its toggleFavorite is handed to the rows as a bare
   * function, so it has to work without being called on the store.
   */
  store: InvestorBoardStore;
  /**
   * Shared by the button in the introduction and the one below the list, so both lead to the same
   * place.
   */
  onAllStrategiesOpen: () => void;
}

/** For those who have not copied anything yet. */
export const TopStrategiesBlockView = observer(function TopStrategiesBlockView({
  store,
  onAllStrategiesOpen,
}: BlockProps) {
  const t = useAppTranslation();
  // A row passes on just the ID and the image link of its strategy, so the details screen has to
  // get the rest by itself.
  const navigation = useAppNavigation();
  return (
    <AppFlatList
      {...tabScreenScrollInsetProps}
      contentContainerStyle={boardStyles.content}
      data={store.topStrategies}
      keyExtractor={({ strategyID }) => strategyID}
      ListHeaderComponent={<Introduction onAllStrategiesOpen={onAllStrategiesOpen} />}
      renderItem={({ item }) => (
        <StrategyListItem
          isTop
          item={item}
          onFavoritePress={store.toggleFavorite}
          onPress={({ strategyID, strategyImageLink }) =>
            navigation.navigate('StrategyDetailScreen', { item: { strategyID, strategyImageLink } })
          }
        />
      )}
      ListFooterComponent={
        <>
          <PrimaryButton onPress={onAllStrategiesOpen} title={t('view_all_strategies')} />
          <TopStrategiesBlockFooterFaqView />
        </>
      }
      showsVerticalScrollIndicator={false}
    />
  );
});

/**
 * Each number picks an icon and a text of the same name, so a further tip needs both before its
 * number is added here.
 */
const tips = [1, 2, 3] as const;

/**
 * Scrolls away with the rows, because it is the header of the list and not a view above it.
 */
function Introduction({ onAllStrategiesOpen }: Pick<BlockProps, 'onAllStrategiesOpen'>) {
  const t = useAppTranslation();
  // The list pads its content by ms(16) on either side, hence ms(32). The height keeps the
  // picture's ratio of 343 to 180: a width of 343 gives 180, and 686 gives 360. If the padding in
  // boardStyles changes, this has to change with it.
  const width = sizes.screenWidth - ms(32);
  return (
    <View style={styles.introduction}>
      <View style={styles.box}>
        <AppLocalImage icon="investor_area_top" width={width} height={(width * 180) / 343} />
        <View style={styles.texts}>
          <AppText accessibilityRole="header" fontFamily="f24w500" textAlign="center">
            {t('investor_board_top_title')}
          </AppText>
          <AppText color="gray600" textAlign="center">
            {t('investor_board_top_description')}
          </AppText>
          <View style={styles.tips}>
            {tips.map((tip) => (
              <View key={tip} style={styles.tip}>
                <IconView icon={`investor_board_top_tip_${tip}`} scale={3} />
                <AppText numberOfLines={1} style={styles.tipText}>
                  {t(`investor_board_top_tip_${tip}`)}
                </AppText>
              </View>
            ))}
          </View>
          <PrimaryButton
            onPress={onAllStrategiesOpen}
            title={t('investor_board_top_choose_strategy')}
          />
          <PrimaryButton
            onPress={() => openLink(settings.copyTradingVideo)}
            startIcon="ic_play_circle"
            title={t('investor_board_top_how_it_works')}
            type="secondary"
          />
        </View>
      </View>
      <View style={styles.heading}>
        <AppText accessibilityRole="header" fontFamily="f20w500">
          {t('investor_board_top_copytrading_strategies_title')}
        </AppText>
        <AppText color="gray600">
          {t('investor_board_top_copytrading_strategies_description')}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The picture is as wide as the box with its border, so it is a little wider than the room inside.
 * The hidden overflow cuts that off and rounds the picture's upper corners along with the box.
 */
const styles = StyleSheet.create({
  introduction: { gap: ms(24) },
  box: {
    borderRadius: ms(12),
    borderWidth: 1,
    borderColor: appTheme.colors.gray400,
    overflow: 'hidden',
  },
  texts: { gap: ms(12), padding: ms(16) },
  tips: { gap: ms(12), marginVertical: ms(8) },
  tip: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  tipText: { flex: 1 },
  heading: { gap: ms(8) },
});
