/*
 * Shows one ornament with its price in a sheet and buys it on request. The press goes to the
 * buying action of gameStore, whose running state also drives the button's spinner. The sheet is
 * closed through its ref, by the cancel button or after the purchase.
 */
import { observer } from 'mobx-react-lite';
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { gameStore } from './gameStore';
import { Lively } from './Lively';
import { PriceView } from './PriceView';
import { ToysImages } from './treePictures';

interface BuyToyViewProps {
  toy: { type: string; price: number };
  /** The ornament belongs to the customer now. */
  onBought: () => void;
  /** Comes from the sheet. */
  sheetRef?: RefObject<AppSheetHandle | null>;
}

/** Asks before coins are spent. */
export const BuyToyView = observer(function BuyToyView({
  toy,
  onBought,
  sheetRef,
}: BuyToyViewProps) {
  const t = useAppTranslation();
  const picture = ToysImages[toy.type];
  const close = () => sheetRef?.current?.dismiss();
  // By the end of a purchase the sheet may ask about another ornament.
  const isShown = useRef(true);
  // Sets the flag again on mount because React's Strict Mode runs the cleanup and then the effect
  // once more in development; with the initial value alone it would stay false.
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  async function buy() {
    await gameStore.buying.perform(onBought, toy.type);
    // Reached only once perform has settled without throwing. If this view has gone by then, the
    // ref may belong to the next question, which must stay open.
    if (isShown.current) close();
  }

  return (
    <View style={styles.body}>
      {picture && (
        <Lively motion="sway" style={styles.picture}>
          <AppLocalImage icon={picture} size={ms(140)} />
        </Lively>
      )}
      <PriceView price={toy.price} />
      <PrimaryButton isLoading={gameStore.buying.isRunning} onPress={buy} title={t('Buy')} />
      <PrimaryButton onPress={close} title={t('cancel')} type="secondary" />
    </View>
  );
});

const styles = StyleSheet.create({
  body: { gap: ms(12), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom },
  picture: { alignSelf: 'center' },
});
