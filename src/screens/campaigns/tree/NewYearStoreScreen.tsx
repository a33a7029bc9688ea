import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadView } from '@/components/loading/LoadView';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { OrnamentStoreLevel } from '../records';
import { BuyToyView } from './BuyToyView';
import { GameHeader } from './GameHeader';
import { gameStore } from './gameStore';
import { NewyearStoreItem } from './NewyearStoreItem';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearStoreScreen: undefined;
  }
}

/** Sells ornaments for coins. */
export const NewYearStoreScreen = observer(function NewYearStoreScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  useEffect(() => {
    gameStore.store.load();
  }, []);

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const ask = (toy: OrnamentStoreLevel['toys'][number]) =>
    emitter.emit('showBottomSheet', {
      title: t('Buy this ornament?'),
      enablePanDownToClose: true,
      view: <BuyToyView key={toy.type} onBought={leave} toy={toy} />,
    });

  return (
    <View style={appTheme.mainMasterLayout}>
      <GameHeader />
      <LoadView load={gameStore.store}>
        {({ levels }) => (
          <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
            <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
              {t('Store')}
            </AppText>
            {levels.map((level, index) => (
              <NewyearStoreItem key={index} index={index} level={level} onToyPress={ask} />
            ))}
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    gap: ms(24),
    paddingTop: ms(8),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
});
