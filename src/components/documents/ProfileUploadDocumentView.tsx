import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { InformationView } from '@/components/rows/InformationView';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { countryStore } from '@/core/countries/countryStore';
import { choosePhoto, launchCamera, launchDocumentPicker } from '@/core/files/photoPicker';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { DocumentTile } from './DocumentTile';
import { SheetButton } from './SheetButton';
import { tileStyle } from './tileStyle';

export interface PickedDocument {
  /** The file's address, on the device or on the server. */
  id: string;
  name: string;
  type: 'photo' | 'document';
  mimeType?: string;
  isRemote: boolean;
}

interface DocumentListStore {
  documents: readonly PickedDocument[];
  /** One entry for each tile that offers to add a file. */
  addDocumentButtons: readonly unknown[];
  addDocument: (document: PickedDocument) => void;
  deleteDocument: (document: PickedDocument) => void;
}

async function takePhoto(): Promise<PickedDocument | undefined> {
  const file = await launchCamera();
  if (!file) return undefined;
  const { uri, filename = '', mimeType } = file;
  return { id: uri, name: filename, type: 'photo', mimeType, isRemote: false };
}

async function pickPhoto(): Promise<PickedDocument | undefined> {
  const photo = await choosePhoto(false);
  if (photo?.type !== 'success') return undefined;
  const { path, filename, mimeType } = photo;
  return { id: path, name: filename, type: 'photo', mimeType, isRemote: false };
}

async function pickPdf(): Promise<PickedDocument | undefined> {
  const file = await launchDocumentPicker();
  if (!file) return undefined;
  const { uri, filename = 'unknown.pdf', mimeType = 'application/pdf' } = file;
  return { id: uri, name: filename, type: 'document', mimeType, isRemote: false };
}

/** Collects the photos and scans of an identity document. */
export const ProfileUploadDocumentView = observer(function ProfileUploadDocumentView({
  store,
}: {
  store: DocumentListStore;
}) {
  const translate = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);

  const openSheet = () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };
  const addWith = (pick: () => Promise<PickedDocument | undefined>) => async () => {
    sheet.current?.dismiss();
    // The sheet is gone before a screen of the system opens.
    await delay(1000);
    const document = await pick();
    if (document) store.addDocument(document);
  };

  return (
    <View style={styles.section}>
      <AppText accessibilityRole="header" fontFamily="f20w700">
        {translate('profileUploadDocumentSectionTitle')}
      </AppText>
      <AppText fontFamily="f16w400">{translate('profileUploadDocumentDescription')}</AppText>
      {countryStore.selectedCountry?.A3 === 'NGA' && (
        <InformationView icon="ic_info" text={translate('nigeriaUploadDocsInfo')} type="info" />
      )}
      <View style={styles.grid}>
        {store.documents.map((document) => (
          <DocumentTile
            document={document}
            key={document.id}
            onDelete={() => store.deleteDocument(document)}
          />
        ))}
        {store.addDocumentButtons.map((_, index) => (
          <AppTouchable
            accessibilityRole="button"
            // biome-ignore lint/suspicious/noArrayIndexKey: these tiles are all alike
            key={index}
            onPress={openSheet}
            style={[tileStyle(), styles.addTile]}
          >
            <IconView icon="ic_upload_document" />
            <AppText fontFamily="f12w500" style={styles.addTitle} textAlign="center">
              {translate('profileUploadDocumentButton')}
            </AppText>
          </AppTouchable>
        ))}
      </View>
      <AppText>{translate('profileSupportedFormats')}</AppText>
      <AppAutoHeightBottomSheet
        maxHeight={sizes.bottomSheetMaxHeight}
        ref={sheet}
        title={translate('profileSelectDocument')}
      >
        <View style={styles.sheet}>
          <SheetButton
            icon="ic_camera"
            onPress={addWith(takePhoto)}
            title="profileSelectDocumentCamera"
          />
          <SheetButton
            icon="ic_photo"
            onPress={addWith(pickPhoto)}
            title="profileSelectDocumentGallery"
          />
          <SheetButton
            icon="ic_document_text"
            onPress={addWith(pickPdf)}
            title="profileSelectDocumentButton"
          />
          <PrimaryButton
            onPress={() => sheet.current?.dismiss()}
            title={translate('profileCancel')}
          />
        </View>
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: ms(16) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  addTile: {
    borderWidth: ms(1),
    borderStyle: 'dashed',
    borderColor: appTheme.colors.primary500,
  },
  addTitle: { marginTop: ms(4), marginHorizontal: ms(8) },
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});
