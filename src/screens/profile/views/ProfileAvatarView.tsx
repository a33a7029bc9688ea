import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { openCropper } from '@/core/files/photoPicker';
import { currentUserStore } from '@/core/session/currentUserStore';
import { whileSignedIn } from '@/core/session/signOut';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { delay } from '@/utils/delay';
import { type AvatarFile, ProfileAvatarPickerSheet } from './ProfileAvatarPickerSheet';

const side = ms(64);

/** The customer's picture; a press changes it. */
export const ProfileAvatarView = observer(function ProfileAvatarView() {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const [brokenAvatar, setBrokenAvatar] = useState<string>();
  const { currentUser, isUploading } = currentUserStore;
  const avatar = currentUser?.avatar;

  async function change({ uri, name }: AvatarFile) {
    // The system's picker is gone before the cropper opens.
    await delay(1000);
    const chosen = await whileSignedIn(openCropper(uri).then((cropped) => cropped ?? uri));
    if (chosen) currentUserStore.uploadAvatar(chosen, name);
  }

  const picture = () => {
    if (isUploading) return <Spinner color={appTheme.colors.primary600} />;
    if (!avatar || avatar === brokenAvatar) {
      return <IconView icon="ic_empty_profile_avatar" size={side} />;
    }
    return (
      <Image
        contentFit="cover"
        onError={() => setBrokenAvatar(avatar)}
        source={{ uri: avatar }}
        style={styles.picture}
      />
    );
  };

  return (
    <>
      <AppTouchable
        accessibilityLabel={t('choose_avatar')}
        onPress={() => sheet.current?.present()}
        style={styles.place}
      >
        {picture()}
      </AppTouchable>
      <ProfileAvatarPickerSheet ref={sheet} title={t('choose_avatar')} onPick={change} />
    </>
  );
});

const styles = StyleSheet.create({
  place: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  picture: { width: side, height: side, borderRadius: side / 2 },
});
