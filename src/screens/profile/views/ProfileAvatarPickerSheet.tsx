import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetButton } from '@/components/sheets/SheetButton';
import { choosePhoto, launchCamera } from '@/core/files/photoPicker';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';

export interface AvatarFile {
  uri: string;
  name: string;
}

interface ProfileAvatarPickerSheetProps {
  ref: RefObject<AppSheetHandle | null>;
  title: string;
  onPick: (file: AvatarFile) => void;
}

async function takePhoto(): Promise<AvatarFile | undefined> {
  const photo = await launchCamera(true);
  return photo && { uri: photo.uri, name: photo.filename ?? '' };
}

async function pickPhoto(): Promise<AvatarFile | undefined> {
  const photo = await choosePhoto(false, true);
  return photo?.type === 'success' ? { uri: photo.path, name: photo.filename } : undefined;
}

export function ProfileAvatarPickerSheet({ ref, title, onPick }: ProfileAvatarPickerSheetProps) {
  const translate = useAppTranslation();
  const close = () => ref.current?.dismiss();

  const pickWith = (pick: () => Promise<AvatarFile | undefined>) => async () => {
    close();
    // The sheet is gone before a screen of the system opens.
    await delay(1000);
    const file = await pick();
    if (file) onPick(file);
  };

  return (
    <AppAutoHeightBottomSheet ref={ref} title={title}>
      <View style={styles.sheet}>
        <SheetButton
          icon="ic_camera"
          onPress={pickWith(takePhoto)}
          title="profileSelectDocumentCamera"
        />
        <SheetButton
          icon="ic_photo"
          onPress={pickWith(pickPhoto)}
          title="profileSelectDocumentGallery"
        />
        <PrimaryButton onPress={close} title={translate('profileCancel')} />
      </View>
    </AppAutoHeightBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});
