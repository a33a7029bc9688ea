/*
 * Shows the photos of a card beside buttons for the sides that are still wanted, and explains on
 * request why they are needed. The store owns the photos and decides which buttons are left; this
 * view just draws both lists. A press on a button opens the chooser, what is picked there goes to
 * the store, and the observer draws the tiles anew. Deleting takes the same way back through the
 * store.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ChooseUploadTypeSheet } from '@/components/documents/ChooseUploadTypeSheet';
import { DocumentTile } from '@/components/documents/DocumentTile';
import { tileStyle } from '@/components/documents/tileStyle';
import { iconLabel } from '@/components/headers/iconLabel';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { AppIcon, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { DocumentsStore } from '../DocumentsStore';

/**
 * Looked up by the entries of addDocumentButtons, so a side that the store can offer needs its
 * picture and title here.
 */
const sides = {
  front: { picture: 'ic_cards_front', title: 'uploadCardPhotosFront' },
  back: { picture: 'ic_cards_back', title: 'uploadCardPhotosBack' },
} as const;

/** Collects the photos by which the broker gets to know a card. */
export const WithdrawUploadDocumentView = observer(function WithdrawUploadDocumentView({
  store,
}: {
  /**
   * Its addDocument is handed to the chooser as a bare function, so it has to work without being
   * called on the store.
   */
  store: DocumentsStore;
}) {
  const t = useAppTranslation();
  // Opened by the button of either side.
  const chooser = useRef<AppSheetHandle>(null);
  // Opened by the info icon, and closed by its own button as well.
  const explanation = useRef<AppSheetHandle>(null);

  // Doesn't say which side was pressed: the chooser passes what was picked straight to the store,
  // which therefore gets no side from this view.
  function add() {
    // Put away before the sheet comes up, as an amount may have been typed just before.
    Keyboard.dismiss();
    chooser.current?.present();
  }

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <AppText accessibilityRole="header" fontFamily="f20w500" style={styles.title}>
          {t('uploadCardPhotos')}
        </AppText>
        <AppTouchable
          accessibilityLabel={iconLabel('ic_info', t('bankCardVerificationTitle'))}
          accessibilityRole="button"
          hitSlop={ms(12)}
          onPress={() => explanation.current?.present()}
        >
          <IconView icon="ic_info" size={ms(24)} color={appTheme.colors.gray600} />
        </AppTouchable>
      </View>
      <AppText color="gray600">{t('uploadCardPhotosMessage')}</AppText>
      <View style={styles.grid}>
        {store.documents.map((document) => (
          <DocumentTile
            document={document}
            key={document.id}
            onDelete={() => store.deleteDocument(document)}
          />
        ))}
        {store.addDocumentButtons.map((side) => (
          <AppTouchable
            accessibilityRole="button"
            key={side}
            onPress={add}
            style={[tileStyle(), styles.addTile]}
          >
            <AppIcon height={ms(64)} type={sides[side].picture} width={ms(96)} />
            <View style={styles.addLine}>
              <IconView icon="ic_cloud_arrow_up" size={ms(20)} color={appTheme.colors.primary500} />
              <AppText fontFamily="f12w500" style={styles.addTitle}>
                {t(sides[side].title)}
              </AppText>
            </View>
          </AppTouchable>
        ))}
      </View>
      <AppText color="gray600" fontFamily="f12w400">
        {t('profileSupportedFormats')}
      </AppText>
      <ChooseUploadTypeSheet onPick={store.addDocument} ref={chooser} />
      <AppAutoHeightBottomSheet
        maxHeight={sizes.bottomSheetMaxHeight}
        ref={explanation}
        title={t('bankCardVerificationTitle')}
      >
        <View style={styles.sheet}>
          <AppText color="gray600" textAlign="center">
            {t('bankCardVerificationMessage')}
          </AppText>
          <PrimaryButton onPress={() => explanation.current?.dismiss()} title={t('sharedOkay')} />
        </View>
      </AppAutoHeightBottomSheet>
    </View>
  );
});

/**
 * addTile comes after tileStyle in the tile's style list, so its dashed border wins where both set
 * one. The wrapping grid pushes the tiles of a row to its two edges.
 */
const styles = StyleSheet.create({
  section: { gap: ms(12) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  title: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  addTile: {
    gap: ms(12),
    borderWidth: ms(1),
    borderStyle: 'dashed',
    borderColor: appTheme.colors.primary500,
  },
  addLine: { flexDirection: 'row', alignItems: 'center', gap: ms(6), marginHorizontal: ms(8) },
  addTitle: { flexShrink: 1 },
  sheet: {
    gap: ms(24),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
});
