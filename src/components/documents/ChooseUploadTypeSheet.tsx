import type { RefObject } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetButton } from '@/components/sheets/SheetButton';
import type { UploadFile } from '@/core/api/types';
import { choosePhoto, launchCamera, launchDocumentPicker } from '@/core/files/photoPicker';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';

export interface PickedDocument {
  /** The file's address, on the device or on the server. */
  id: string;
  name: string;
  type: 'photo' | 'document';
  mimeType?: string;
  isRemote: boolean;
}

/** The document as an upload takes it, of the usual type where the device names none. */
export function toUploadFile({ id, name, type, mimeType }: PickedDocument): UploadFile {
  const usualType = type === 'document' ? 'application/pdf' : 'image/jpeg';
  return { uri: id, name, type: mimeType ?? usualType };
}

async function takePhoto(isCompressed?: boolean): Promise<PickedDocument | undefined> {
  const file = await launchCamera(isCompressed);
  if (!file) return undefined;
  const { uri, filename = '', mimeType } = file;
  return { id: uri, name: filename, type: 'photo', mimeType, isRemote: false };
}

async function pickPhoto(isCompressed?: boolean): Promise<PickedDocument | undefined> {
  const photo = await choosePhoto(false, isCompressed);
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

interface ChooseUploadTypeSheetProps {
  ref: RefObject<AppSheetHandle | null>;
  /** Under this name the sheet can be presented from anywhere. */
  name?: string;
  title?: string;
  /** Takes no PDF, and makes the picture small. */
  isForScreenshot?: boolean;
  onPick: (document: PickedDocument) => void;
}

/** Asks where a document comes from, and fetches it. */
export function ChooseUploadTypeSheet({
  ref,
  name,
  title,
  isForScreenshot,
  onPick,
}: ChooseUploadTypeSheetProps) {
  const t = useAppTranslation();

  const addWith = (pick: () => Promise<PickedDocument | undefined>) => async () => {
    ref.current?.dismiss();
    // The sheet is gone before a phone's own screen opens. A browser opens its chooser at once or never.
    if (Platform.OS !== 'web') await delay(1000);
    const document = await pick();
    if (document) onPick(document);
  };

  return (
    <AppAutoHeightBottomSheet
      maxHeight={sizes.bottomSheetMaxHeight}
      name={name}
      ref={ref}
      title={title ?? t('profileSelectDocument')}
    >
      <View style={styles.sheet}>
        <SheetButton
          icon="ic_camera"
          onPress={addWith(() => takePhoto(isForScreenshot))}
          title="profileSelectDocumentCamera"
        />
        <SheetButton
          icon="ic_photo"
          onPress={addWith(() => pickPhoto(isForScreenshot))}
          title="profileSelectDocumentGallery"
        />
        {!isForScreenshot && (
          <SheetButton
            icon="ic_document_text"
            onPress={addWith(pickPdf)}
            title="profileSelectDocumentButton"
          />
        )}
        <PrimaryButton onPress={() => ref.current?.dismiss()} title={t('profileCancel')} />
      </View>
    </AppAutoHeightBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});
