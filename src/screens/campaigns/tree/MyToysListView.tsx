import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { birthStore } from '../birthStore';
import type { OwnedToy } from '../records';
import { Lively } from './Lively';
import { freeToys, MyToysSheetListView } from './MyToysSheetListView';
import { ToysImages } from './treePictures';

/** Leads to the ornaments that the customer owns, and hangs one on the tree. */
export const MyToysListView = observer(function MyToysListView() {
  const t = useAppTranslation();
  const list = useRef<AppSheetHandle>(null);
  const question = useRef<AppSheetHandle<OwnedToy>>(null);

  const ask = (toy: OwnedToy) => {
    question.current?.present(toy);
    list.current?.dismiss();
  };
  const hang = (toy: OwnedToy) => {
    question.current?.dismiss();
    birthStore.hangToy(toy);
  };

  return (
    <>
      <AppTouchable onPress={() => list.current?.present()} style={styles.card}>
        <Lively motion={freeToys().length > 0 ? 'sway' : undefined}>
          <AppLocalImage icon="ic_ornaments" size={ms(40)} />
        </Lively>
        <View style={styles.words}>
          <AppText fontFamily="f16w500">{t('My ornaments')}</AppText>
          <AppText color="gray600" fontFamily="f12w400">
            {t('Choose an ornament to decorate the tree.')}
          </AppText>
        </View>
        <IconView color={appTheme.colors.gray600} icon="ic_arrow_right" size={ms(24)} />
      </AppTouchable>
      <AppAutoHeightBottomSheet ref={list} title={t('My ornaments')}>
        <MyToysSheetListView onItemPress={ask} onStorePress={() => list.current?.dismiss()} />
      </AppAutoHeightBottomSheet>
      <AppAutoHeightBottomSheet<OwnedToy> ref={question}>
        {(toy) => (
          <HangToyView onCancel={() => question.current?.dismiss()} onHang={hang} toy={toy} />
        )}
      </AppAutoHeightBottomSheet>
    </>
  );
});

interface HangToyViewProps {
  toy: OwnedToy;
  onHang: (toy: OwnedToy) => void;
  onCancel: () => void;
}

function HangToyView({ toy, onHang, onCancel }: HangToyViewProps) {
  const t = useAppTranslation();
  const picture = ToysImages[toy.type];
  return (
    <View style={styles.question}>
      {picture && (
        <Lively motion="sway" style={styles.picture}>
          <AppLocalImage icon={picture} size={250} />
        </Lively>
      )}
      <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
        {t('Add to your tree?')}
      </AppText>
      <AppText color="gray600" fontFamily="f16w400" style={styles.hint} textAlign="center">
        {t('Drag the ornament onto your tree to decorate it.')}
      </AppText>
      <PrimaryButton onPress={() => onHang(toy)} title={t('Add')} />
      <PrimaryButton onPress={onCancel} title={t('cancel')} type="secondary" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    paddingVertical: ms(12),
    paddingHorizontal: ms(16),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.gray300,
  },
  words: { flex: 1, gap: ms(2) },
  question: { gap: ms(12), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom },
  picture: { alignSelf: 'center' },
  hint: { marginBottom: ms(12) },
});
