import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { birthStore } from '../birthStore';
import type { OwnedToy } from '../records';
import { ornamentNumber, ToysImages } from './treePictures';

const isHung = ({ isHanged }: OwnedToy) => isHanged;
const isFree = ({ isHanged }: OwnedToy) => !isHanged;

/** Those that don't hang on the tree; observed. */
export const freeToys = () => birthStore.ornamentLevels.flatMap(({ toys }) => toys.filter(isFree));

interface MyToysSheetListViewProps {
  onItemPress: (toy: OwnedToy) => void;
  onStorePress: () => void;
}

/** The customer's ornaments by level, as long as one of them can still be hung; these come first. */
export const MyToysSheetListView = observer(function MyToysSheetListView({
  onItemPress,
  onStorePress,
}: MyToysSheetListViewProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const levels = birthStore.ornamentLevels.filter(({ toys }) => toys.some(isFree));

  if (levels.length === 0) {
    const openStore = () => {
      onStorePress();
      navigation.navigate('NewYearStoreScreen');
    };
    return (
      <View style={styles.empty}>
        <AppMarkdownText
          fontFamily="f16w400"
          onLinkPress={openStore}
          text={t('You have no ornaments. Buy them in the store to decorate your tree.')}
        />
        <AppLocalImage icon="bottom_bar_store" resizeMode="contain" size={80} />
      </View>
    );
  }

  return (
    <ScrollView contentContainerStyle={styles.list} style={styles.window}>
      {levels.map(({ value, toys }) => (
        <View key={value} style={styles.level}>
          <AppText accessibilityRole="header" fontFamily="f16w500" textAlign="center">
            {t('my_level', { level: value })}
          </AppText>
          <View style={styles.grid}>
            {[...toys.filter(isFree), ...toys.filter(isHung)].map((toy) => {
              const picture = ToysImages[toy.type];
              return (
                <AppTouchable
                  key={toy.participantToyID}
                  aria-label={t('ornament', { number: ornamentNumber(toy.type) })}
                  onPress={isFree(toy) ? () => onItemPress(toy) : undefined}
                  role={isFree(toy) ? 'button' : 'img'}
                  style={[styles.tile, !isFree(toy) && styles.hung]}
                >
                  {picture && <AppLocalImage icon={picture} size={ms(92)} />}
                </AppTouchable>
              );
            })}
          </View>
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    gap: ms(24),
    paddingTop: ms(8),
    paddingHorizontal: ms(32),
    paddingBottom: sizes.safeAreaBottom + ms(24),
  },
  window: { height: sizes.screenHeight * 0.6 },
  list: { gap: ms(24), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom },
  level: { gap: ms(12) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(12) },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    maxWidth: '50%',
    height: ms(92) + ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundContest,
  },
  hung: { opacity: 0.2 },
});
