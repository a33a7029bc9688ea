import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { OrnamentStoreLevel } from '../records';
import { gameStore } from './gameStore';
import { PriceView } from './PriceView';
import { ornamentNumber, ToysImages } from './treePictures';

interface NewyearStoreItemProps {
  level: OrnamentStoreLevel;
  /** From 0. */
  index: number;
  onToyPress: (toy: OrnamentStoreLevel['toys'][number]) => void;
}

const { backgroundContest, azure100, fireOpal100 } = appTheme.colors;
const colors = [backgroundContest, azure100, fireOpal100];

/** The ornaments of one level. They are for sale once the tree has reached it. */
export const NewyearStoreItem = observer(function NewyearStoreItem({
  level: { toys = [], canBeUpgraded = false, lotsAmount = 0 },
  index,
  onToyPress,
}: NewyearStoreItemProps) {
  const t = useAppTranslation();
  const number = index + 1;
  const { treeLevel, upgrading } = gameStore;
  const isForSale = treeLevel >= number;
  const isLocked = !isForSale && !canBeUpgraded;

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <AppText accessibilityRole="header" fontFamily="f20w500">
          {t('my_level', { level: number })}
        </AppText>
        {isLocked && (
          <IconView color={appTheme.colors.gray600} icon="ic_lock_closed" size={ms(20)} />
        )}
      </View>
      {canBeUpgraded && treeLevel === index && index > 0 && (
        <View style={styles.offer}>
          <AppText fontFamily="f16w400" textAlign="center">
            {t('A new level is available! Upgrade your store to get new Christmas ornaments.')}
          </AppText>
          <PrimaryButton
            isLoading={upgrading.isRunning}
            onPress={() => upgrading.perform()}
            size="small"
            style={styles.upgrade}
            title={t('Upgrade')}
          />
        </View>
      )}
      {isLocked && treeLevel < 3 && (
        <AppText color="gray600" textAlign="center">
          {t('To access Level you need to trade lots.', { level: number, points: lotsAmount })}
        </AppText>
      )}
      <View style={styles.grid}>
        {toys.map((toy) => {
          const picture = ToysImages[toy.type];
          const name = t('ornament', { number: ornamentNumber(toy.type) });
          return (
            <AppTouchable
              key={toy.type}
              aria-label={`${name}, ${t('points')}: ${toy.price}`}
              onPress={isForSale ? () => onToyPress(toy) : undefined}
              role={isForSale ? 'button' : 'img'}
              style={[styles.tile, { backgroundColor: colors[index] ?? backgroundContest }]}
            >
              {picture && <AppLocalImage icon={picture} size={ms(92)} />}
              <PriceView isPale={!isForSale} price={toy.price} />
            </AppTouchable>
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: ms(12) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
  offer: {
    alignItems: 'center',
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.primary100,
  },
  upgrade: { paddingHorizontal: ms(24) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: ms(12) },
  tile: {
    width: '48.3%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
    borderRadius: ms(16),
  },
});
