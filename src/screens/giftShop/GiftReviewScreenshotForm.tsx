/*
 * Lets the customer choose a picture of a store review, uploads it and hands its stored name to
 * onSubmit. Choosing only keeps the local file; submit sends it and, on success, passes the name
 * to the page, which places the order with it. The chosen file decides whether the picker or the
 * preview is drawn and whether Send is enabled.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LockedFields } from '@/components/inputs/LockedFields';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { isResponseError } from '@/core/api/apiErrors';
import { choosePhoto } from '@/core/files/photoPicker';
import { useBusy } from '@/core/loading/useBusy';
import { whileSignedIn } from '@/core/session/signOut';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import { ORDER_FORM } from './GiftDetailsOrderForm';
import { type BonusReview, giftsApi } from './giftsApi';

/**
 * The limit itself still passes: a fileSize of 10_000_000 is accepted, while 10_000_001 gives
 * 'fileIsTooLarge'.
 */
const largestFile = 10_000_000;

interface GiftReviewScreenshotFormProps {
  bonusReview: BonusReview;
  /**
   * True while the page's order is on its way, which starts only after the upload has finished.
   */
  isOrdering: boolean;
  /** Receives the name of the stored screenshot. */
  onSubmit: (fileName: string) => void;
}

/** A review in a store, proved by its picture, earns Crowns. */
export function GiftReviewScreenshotForm({
  bonusReview: { platformTitle, platformLink },
  isOrdering,
  onSubmit,
}: GiftReviewScreenshotFormProps) {
  const t = useAppTranslation();
  const [file, setFile] = useState<{ uri: string; name: string }>();
  // Holds the translation key and not the text, so the message is translated when it is drawn.
  const [error, setError] = useState<TranslationKey>();
  const upload = useBusy();
  // Upload and order count as one sending. Looking at the upload alone would unlock the picture
  // while its order is still under way.
  const isSending = upload.isBusy || isOrdering;

  async function pick() {
    const photo = await choosePhoto(false);
    // A choice that was called off or failed leaves the picture and the error as they were.
    if (photo?.type !== 'success') return;
    const isTooLarge = photo.fileSize > largestFile;
    setError(isTooLarge ? 'fileIsTooLarge' : undefined);
    if (!isTooLarge) setFile({ uri: photo.path, name: photo.filename });
  }

  const submit = () =>
    upload.run(async () => {
      if (!file) return;
      setError(undefined);
      const answer = await whileSignedIn(
        giftsApi.uploadReviewScreenshot({ ...file, type: 'image/jpeg' }),
      );
      // Without an answer it ends here silently, with neither an error nor an order.
      if (!answer) return;
      // After a failed upload the picture stays chosen, so Send can be pressed again. onSubmit
      // must get the name from the answer, as the local file name need not match it.
      if (isResponseError(answer)) setError('reviewUploadError');
      else onSubmit(answer.data.fileName);
    });

  // The error goes too, since it concerned the picture that is being removed.
  function drop() {
    setFile(undefined);
    setError(undefined);
  }

  // Picker and preview exclude each other, so another picture can be chosen only once drop has
  // removed the first.
  return (
    <View nativeID={ORDER_FORM} style={styles.form}>
      <AppText role="heading" fontFamily="f22w700" textAlign="center">
        {t('submitReview')}
      </AppText>
      <AppMarkdownText
        linkColor="brandDark"
        onLinkPress={() => openLink(platformLink)}
        text={t('reviewPlatformDescription', { store: platformTitle })}
      />
      {file ? (
        <LockedFields
          isSending={isSending}
          style={[styles.file, { borderColor: appTheme.colors.gray300 }]}
        >
          <Image aria-hidden contentFit="cover" source={file.uri} style={styles.preview} />
          <AppText numberOfLines={1} style={appTheme.masterLayout}>
            {file.name}
          </AppText>
          <CloseButton isDeleting of={file.name} hitSlop={ms(16)} onPress={drop} />
        </LockedFields>
      ) : (
        <AppTouchable onPress={pick} style={[styles.box, { borderColor: appTheme.colors.gray400 }]}>
          <IconView icon="ic_upload_document" color={appTheme.colors.brandDark} />
          <AppText fontFamily="f14w500">{t('reviewUploadScreenshot')}</AppText>
        </AppTouchable>
      )}
      {error && (
        <AppText role="alert" color="textNegative" textAlign="center">
          {t(error)}
        </AppText>
      )}
      <PrimaryButton title={t('send')} disabled={!file} isLoading={isSending} onPress={submit} />
    </View>
  );
}

/**
 * The border colours are missing here because they are set inline, which reads them from appTheme
 * at each render and not once when the module loads.
 */
const styles = StyleSheet.create({
  form: { gap: ms(12) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
    height: ms(120),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: ms(12),
  },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    padding: ms(12),
    borderWidth: 1,
    borderRadius: ms(12),
  },
  preview: { width: ms(40), height: ms(40), borderRadius: ms(8) },
});
