/*
 * Lets the customer pick a picture for the strategy or take it away again. The picture lives in
 * the creation store, and the tile shows either it or the button that picks one; only the notice
 * about a file that is too large is local. Nothing is uploaded here: the store is told where the
 * photo lies and what it is called.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { PickedDocument } from '@/components/documents/ChooseUploadTypeSheet';
import { UploadedDocumentCloseButton } from '@/components/documents/UploadedDocumentCloseButton';
import { BackendPicture } from '@/components/pictures/BackendPicture';
import { choosePhoto } from '@/core/files/photoPicker';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { CreateStrategyStore } from './CreateStrategyStore';

/**
 * Counted in decimal bytes, so it is a little less than 10 MiB, which is 10,485,760. The limit
 * itself is allowed: 10,000,000 bytes pass and 10,000,001 do not.
 */
const maxBytes = 10_000_000;

/** The picture by which investors know the strategy. */
export const CreateStrategyAppearanceView = observer(function CreateStrategyAppearanceView({
  store,
}: {
  store: CreateStrategyStore;
}) {
  const t = useAppTranslation();
  const [isTooLarge, setTooLarge] = useState(false);
  const picture = store.appearanceFile;

  async function pick() {
    // Cleared before the picker opens, so the notice of an earlier try is gone even if this one
    // ends without a photo.
    setTooLarge(false);
    const photo = await choosePhoto(false);
    // Stops both when no result comes back and when the result is not a success, and leaves the
    // store untouched.
    if (photo?.type !== 'success') return;
    const { path, filename, fileSize } = photo;
    if (fileSize > maxBytes) setTooLarge(true);
    else store.setAppearanceFile({ id: path, name: filename, type: 'photo', isRemote: false });
  }

  // Picking is offered only while there is no picture, so a change means removing the old one
  // first. `setAppearanceFile` without an argument does that. The live region wraps the notice and
  // stays mounted, so that a screen reader can announce the text when it appears.
  return (
    <View style={styles.block}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('strategyAppearance')}
      </AppText>
      <View style={styles.row}>
        {picture ? (
          <Picture picture={picture} onRemove={() => store.setAppearanceFile()} />
        ) : (
          <AppTouchable onPress={pick} style={[styles.tile, styles.add]}>
            <IconView icon="ic_upload_document" />
            <AppText fontFamily="f12w500" textAlign="center">
              {t('uploadImage')}
            </AppText>
          </AppTouchable>
        )}
        <View accessibilityLiveRegion="polite" style={styles.notes}>
          <AppText color="textSecondary" fontFamily="f12w400">
            {t('profileSupportedFormats')}
          </AppText>
          {isTooLarge && (
            <AppText color="fireOpal500" fontFamily="f12w400">
              {t('fileIsTooLarge')}
            </AppText>
          )}
        </View>
      </View>
    </View>
  );
});

/**
 * Shows the picked file, with its `id` as the address; for a photo picked above, that is its local
 * path.
 */
function Picture({ picture, onRemove }: { picture: PickedDocument; onRemove: () => void }) {
  const t = useAppTranslation();
  const title = t('strategyAppearance');
  return (
    <View style={styles.tile}>
      <BackendPicture
        accessibilityLabel={title}
        address={picture.id}
        contentFit="cover"
        style={styles.picture}
      />
      <UploadedDocumentCloseButton name={title} onPress={onRemove} style={styles.remove} />
    </View>
  );
}

/**
 * `tile` gives the picture and the upload button the same size, so the row does not jump when one
 * takes the place of the other.
 */
const styles = StyleSheet.create({
  block: { gap: ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(16) },
  tile: { width: ms(116), height: ms(116), borderRadius: ms(8) },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(4),
    padding: ms(8),
    borderWidth: ms(1),
    borderStyle: 'dashed',
    borderColor: appTheme.colors.brandDark,
  },
  picture: { width: '100%', height: '100%', borderRadius: ms(8) },
  remove: { width: ms(32), height: ms(32), borderRadius: ms(16) },
  notes: { flex: 1, gap: ms(4) },
});
