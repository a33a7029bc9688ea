import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { InformationView } from '@/components/rows/InformationView';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { countryStore } from '@/core/countries/countryStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { ChooseUploadTypeSheet, type PickedDocument } from './ChooseUploadTypeSheet';
import { DocumentTile } from './DocumentTile';
import { tileStyle } from './tileStyle';

interface DocumentListStore {
  documents: readonly PickedDocument[];
  /** One entry for each tile that offers to add a file. */
  addDocumentButtons: readonly unknown[];
  addDocument: (document: PickedDocument) => void;
  deleteDocument: (document: PickedDocument) => void;
}

/** Collects the photos and scans of an identity document. */
export const ProfileUploadDocumentView = observer(function ProfileUploadDocumentView({
  store,
}: {
  store: DocumentListStore;
}) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);

  const openSheet = () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };

  return (
    <View style={styles.section}>
      <AppText accessibilityRole="header" fontFamily="f20w700">
        {t('profileUploadDocumentSectionTitle')}
      </AppText>
      <AppText fontFamily="f16w400">{t('profileUploadDocumentDescription')}</AppText>
      {countryStore.selectedCountry?.A3 === 'NGA' && (
        <InformationView icon="ic_info" text={t('nigeriaUploadDocsInfo')} type="info" />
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
            key={index}
            onPress={openSheet}
            style={[tileStyle(), styles.addTile]}
          >
            <IconView icon="ic_upload_document" />
            <AppText fontFamily="f12w500" style={styles.addTitle} textAlign="center">
              {t('profileUploadDocumentButton')}
            </AppText>
          </AppTouchable>
        ))}
      </View>
      <AppText>{t('profileSupportedFormats')}</AppText>
      <ChooseUploadTypeSheet ref={sheet} onPick={store.addDocument} />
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
});
