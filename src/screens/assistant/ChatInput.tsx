/*
 * Lets the user write a question, add up to two photos and send them. The draft, the pending
 * photos and the sending state live in `chatsStore`, so they do not depend on this component
 * staying mounted; just the focus is local. Photos from the camera and the gallery are brought
 * into one `ChatAttachment` shape and added to the store. Sending goes through consent, empties
 * the field, waits for the store's result and puts the question back if it failed.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { TextField } from '@/components/inputs/TextField';
import { Spinner } from '@/components/loading/Spinner';
import { choosePhoto, launchCamera } from '@/core/files/photoPicker';
import { whileSignedIn } from '@/core/session/signOut';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { AppText, appTheme, ms } from '@/theme';
import { requireAiConsent } from './aiConsent';
import { type ChatAttachment, chatsStore } from './ChatsStore';

/**
 * Compared with `text.length`, which counts UTF-16 units, so 💡 takes two. The untrimmed text is
 * measured: spaces at its ends count too.
 */
export const inputLimit = 5000;
/**
 * With two photos pending the clip button is disabled; removing one enables it again.
 */
const mostPhotos = 2;

const photoOptions = { convertFormat: true, checkMaxSize: true };

/**
 * The uri doubles as the id: the preview loads its picture from it, and removal names the photo by
 * it. The type is stated as JPEG here, not read from the photo, and a missing filename becomes an
 * empty string.
 */
async function takePhoto(): Promise<ChatAttachment | undefined> {
  const photo = await launchCamera(false, photoOptions);
  return photo && { id: photo.uri, name: photo.filename ?? '', mimeType: 'image/jpeg' };
}

async function pickPhoto(): Promise<ChatAttachment | undefined> {
  const photo = await choosePhoto(false, false, photoOptions);
  // Covers both no result and a result that is not a success; either way nothing is attached.
  if (photo?.type !== 'success') return undefined;
  return { id: photo.path, name: photo.filename, mimeType: photo.mimeType };
}

async function attach() {
  // Repeats the button's own check, since a tap may still reach the handler of a render from
  // before the sending began.
  if (chatsStore.isSending) return;
  const source = await alert.alert({
    title: translate('chat_attach_photo'),
    buttons: [
      { text: translate('chat_attach_photo_camera'), style: 'default', id: 'camera' },
      { text: translate('chat_attach_photo_gallery'), style: 'default', id: 'gallery' },
      { text: translate('cancel'), style: 'cancel', id: 'cancel' },
    ],
  });
  // Cancelling, or closing the alert without a choice, finds no function here; `pick?.()` then
  // gives undefined and nothing is attached.
  const pick = { camera: takePhoto, gallery: pickPhoto }[source ?? ''];
  const photo = await pick?.();
  if (photo) chatsStore.addAttachment(photo);
}

function AttachmentPreview({ item }: { item: ChatAttachment }) {
  const t = useAppTranslation();
  return (
    <View>
      <Image aria-hidden contentFit="cover" source={{ uri: item.id }} style={styles.photo} />
      <AppTouchable
        accessibilityLabel={`${t('delete')}: ${item.name}`}
        hitSlop={ms(8)}
        onPress={() => chatsStore.removeAttachment(item.id)}
        style={[styles.remove, { backgroundColor: appTheme.colors.gray600 }]}
      >
        <IconView icon="ic_x_mark" size={ms(12)} color={appTheme.colors.white} />
      </AppTouchable>
    </View>
  );
}

function ChatInputValidation({ text }: { text: string }) {
  const t = useAppTranslation();
  // At exactly 5000 there is no warning and sending is allowed; at 5001 the warning shows and
  // sending stops. The text is not cut, so the user can shorten it.
  if (text.length <= inputLimit) return null;
  return (
    <View role="alert" style={styles.warning}>
      <IconView icon="ic_warning" color={appTheme.colors.textNegative} />
      <AppText color="textNegative" fontFamily="f12w500" style={appTheme.masterLayout}>
        {t('chat_input_limit')}
      </AppText>
    </View>
  );
}

/** Takes a question and its photos. */
export const ChatInput = observer(function ChatInput() {
  const t = useAppTranslation();
  const [isFocused, setFocused] = useState(false);
  // `setDraft` is taken off the store and called on its own, so it must not depend on being called
  // as a method.
  const { isSending, pendingAttachments, draft: text, setDraft } = chatsStore;
  const question = text.trim();
  // Spaces alone can't be sent, nor can photos without a question.
  const canSend = question !== '' && text.length <= inputLimit && !isSending;
  const canAttach = !isSending && pendingAttachments.length < mostPhotos;
  const { gray300, gray400, gray700, primary200, primary500, white } = appTheme.colors;

  // `question` is the text of the render in which the button was tapped, so it outlives the
  // emptying of the draft below.
  const send = () =>
    requireAiConsent(async () => {
      // The second tap of two finds the button as it was.
      if (chatsStore.isSending) return;
      // Emptied before the wait, so that the field is clear while the answer is on its way.
      setDraft('');
      // The result is compared with `false` itself, because an outcome such as undefined must not
      // bring the question back. A draft that the store holds by then wins over the old question.
      const isSent = await whileSignedIn(chatsStore.sendMessage(question));
      // What did not get through is not typed twice; after a sign-out it is nobody else's.
      if (isSent === false && !chatsStore.isBanned) setDraft(chatsStore.draft || question);
    });

  return (
    <View style={[styles.bar, { borderColor: gray300 }]}>
      {pendingAttachments.length > 0 && (
        <ScrollView
          horizontal
          contentContainerStyle={styles.photos}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.photoRow}
        >
          {pendingAttachments.map((item) => (
            <AttachmentPreview key={item.id} item={item} />
          ))}
        </ScrollView>
      )}
      <ChatInputValidation text={text} />
      <View style={styles.row}>
        <View style={[styles.box, { borderColor: isFocused ? primary500 : gray300 }]}>
          <AppTouchable
            accessibilityLabel={t('chat_attach_photo')}
            accessibilityRole="button"
            aria-disabled={!canAttach}
            onPress={canAttach ? attach : undefined}
            style={styles.attach}
          >
            <IconView icon="ic_paper_clip" size={ms(20)} color={canAttach ? gray700 : gray400} />
          </AppTouchable>
          <TextField
            accessibilityLabel={t('chat_ai_placeholder')}
            allowFontScaling={false}
            editable={!isSending}
            multiline
            onBlur={() => setFocused(false)}
            onChangeText={setDraft}
            onFocus={() => setFocused(true)}
            placeholder={t('chat_ai_placeholder')}
            style={styles.field}
            value={text}
          />
        </View>
        <AppTouchable
          accessibilityLabel={t('send')}
          accessibilityRole="button"
          aria-busy={isSending}
          aria-disabled={!canSend}
          activeOpacity={canSend ? undefined : 1}
          isHapticEnabled={canSend}
          // Without any, the keyboard would lose its place at each question.
          onPress={() => canSend && send()}
          style={[styles.send, { backgroundColor: canSend ? primary500 : primary200 }]}
        >
          {isSending ? (
            <Spinner color={white} size="small" />
          ) : (
            <IconView icon="ic_paper_airplane" size={ms(20)} color={white} />
          )}
        </AppTouchable>
      </View>
    </View>
  );
});

/**
 * The remove button sticks out of its photo by 8 at the top and end. `photos` has padding of the
 * same size on those sides, so the scroll view does not clip it.
 */
const styles = StyleSheet.create({
  bar: { gap: ms(8), paddingHorizontal: ms(16), paddingVertical: ms(8), borderTopWidth: 1 },
  photoRow: { flexGrow: 0 },
  photos: { gap: ms(8), paddingTop: ms(8), paddingEnd: ms(8) },
  photo: { width: ms(64), height: ms(64), borderRadius: ms(8) },
  remove: {
    position: 'absolute',
    top: -ms(8),
    end: -ms(8),
    width: ms(20),
    height: ms(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(10),
  },
  warning: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: ms(8) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: ms(40),
    paddingEnd: ms(8),
    borderWidth: 1,
    borderRadius: ms(12),
  },
  attach: {
    width: ms(32),
    height: ms(38),
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: ms(4),
  },
  field: { maxHeight: ms(100), paddingVertical: ms(9) },
  send: {
    width: ms(40),
    height: ms(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
  },
});
