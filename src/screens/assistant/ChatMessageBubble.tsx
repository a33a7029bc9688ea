/*
 * Draws one exchange: the photos, the question, then a waiting sign or the reply. The status picks
 * the state: processing shows the waiting view, an error marks the question and hides the reply,
 * and otherwise a response is shown with its actions. Reactions, resending and deleting go to
 * `chatsStore` by the message's id. Nothing is kept here, so what changes has to come back through
 * `item`.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { BackendPicture } from '@/components/pictures/BackendPicture';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { textOf } from '@/utils/textOf';
import { ChatMarkdown } from './ChatMarkdown';
import { chatsStore } from './ChatsStore';
import { ChatWaitingResponseView } from './ChatWaitingResponseView';
import { photoAddress } from './chatPhotos';
import type { ChatMessage, ChatReaction } from './chatsApi';

/**
 * Builds the sheet's data at the moment of the call: the titles and `disabled` are as they were
 * then.
 */
const offerResend = (id: string) =>
  emitter.emit('showBottomSheetAlertData', {
    buttons: [
      {
        title: translate('resendCode'),
        startIcon: 'ic_paper_airplane',
        // One answer at a time.
        disabled: chatsStore.isSending,
        onPress: () => chatsStore.resendMessage(id),
      },
      {
        title: translate('delete'),
        type: 'destructive',
        startIcon: 'ic_trash',
        onPress: () => chatsStore.deleteMessage(id),
      },
    ],
  });

function Photos({ references }: { references: string[] }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The preview is given the whole set, not the tapped photo alone, so the index has to follow the
  // order of `references`.
  const open = (startIndex: number) =>
    navigation.navigate('PhotoPreviewScreen', {
      photos: references.map((reference) => ({ url: photoAddress(reference), aspect: null })),
      startIndex,
    });
  return (
    <View style={styles.photos}>
      {references.map((reference, index) => (
        <AppTouchable
          key={reference}
          accessibilityLabel={`${t('photo')} ${index + 1}`}
          onPress={() => open(index)}
        >
          <BackendPicture
            aria-hidden
            address={photoAddress(reference)}
            contentFit="cover"
            style={styles.photo}
          />
        </AppTouchable>
      ))}
    </View>
  );
}

interface ActionProps {
  icon: IconName;
  label: string;
  /**
   * Left out for an action that is no choice, such as copying: `aria-pressed` is then undefined
   * and the icon stays gray.
   */
  isChosen?: boolean;
  onPress: () => void;
}

const Action = ({ icon, label, isChosen, onPress }: ActionProps) => (
  <AppTouchable
    accessibilityLabel={label}
    aria-pressed={isChosen}
    hitSlop={ms(6)}
    onPress={onPress}
    style={styles.action}
  >
    <IconView icon={icon} size={ms(24)} color={appTheme.color(isChosen ? 'black' : 'gray500')} />
  </AppTouchable>
);

interface ReplyProps {
  item: ChatMessage;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function Reply({ item: { id, response, reaction }, onLayout }: ReplyProps) {
  const t = useAppTranslation();
  // Shown and copied from one value, so the clipboard gets the markdown source of what the user
  // sees. Where `textOf` gives null or undefined, both take the error text.
  const answer = textOf(response) ?? t('errorToast');
  // Called while rendering to make the handler. A tap on the chosen thumb does nothing and a tap
  // on the other changes the reaction; there is no way here to take it back.
  const rate = (rating: ChatReaction) => () => {
    if (reaction !== rating) chatsStore.setMessageReaction(id, rating);
  };
  return (
    <View onLayout={onLayout} style={styles.reply}>
      <ChatMarkdown>{answer}</ChatMarkdown>
      <View style={styles.actions}>
        <Action
          icon="ic_square_2_stack"
          label={t('ai_copy_text')}
          onPress={() => copyToClipboard(answer)}
        />
        <Action
          icon="ic_hand_thumb_up"
          label={t('goodAnswer')}
          isChosen={reaction === 'REACTION_LIKE'}
          onPress={rate('REACTION_LIKE')}
        />
        <Action
          icon="ic_hand_thumb_down"
          label={t('badAnswer')}
          isChosen={reaction === 'REACTION_DISLIKE'}
          onPress={rate('REACTION_DISLIKE')}
        />
      </View>
    </View>
  );
}

/** One question with its photos, and what became of it. */
export const ChatMessageBubble = memo(function ChatMessageBubble({
  item,
  onReplyLayout,
}: {
  item: ChatMessage;
  /**
   * Reports the layout of the reply alone, so it is not called while the question waits or has
   * failed.
   */
  onReplyLayout?: (event: LayoutChangeEvent) => void;
}) {
  // `memo` compares `item` by identity and this component does not observe the store, so a change
  // within the same object would not be drawn.
  const { id, message, fileNames, response, status } = item;
  // Also decides what a long press does: a failed question offers resending or deletion, another
  // one is copied.
  const isFailed = status === 'STATUS_ERROR';
  // While this holds, a response that is already there stays hidden, so the waiting sign and a
  // reply do not stand side by side.
  const isWaiting = status === 'STATUS_IN_PROCESSING';
  const { azure200, textPrimaryInverse } = appTheme.colors;
  return (
    // The answer comes into what stands there already: so it is read out.
    <View accessibilityLiveRegion="polite" style={styles.exchange}>
      {fileNames?.length > 0 && <Photos references={fileNames} />}
      {!!message && (
        <View style={styles.question}>
          <AppTouchable
            onLongPress={() => (isFailed ? offerResend(id) : copyToClipboard(message))}
            style={[styles.questionBubble, { backgroundColor: azure200 }]}
          >
            <AppText fontFamily="f16w400">{message}</AppText>
          </AppTouchable>
          {isFailed && (
            // A long press is no gesture of a keyboard.
            <AppTouchable
              accessibilityLabel={`${translate('resendCode')}: ${message}`}
              hitSlop={ms(8)}
              onPress={() => offerResend(id)}
              style={styles.failed}
            >
              <IconView icon="ic_transaction_status_error" size={ms(16)} />
            </AppTouchable>
          )}
        </View>
      )}
      {isWaiting && (
        <View style={[styles.waiting, { backgroundColor: textPrimaryInverse }]}>
          <ChatWaitingResponseView />
        </View>
      )}
      {!!response && !isWaiting && !isFailed && <Reply item={item} onLayout={onReplyLayout} />}
    </View>
  );
});

/**
 * Questions stand at the end and replies at the start, both at most 90% wide. The error mark is
 * placed absolutely, beyond the bubble's start edge, so that it does not change the bubble's
 * width.
 */
const styles = StyleSheet.create({
  exchange: { gap: ms(8), marginBottom: ms(16) },
  photos: { alignItems: 'flex-end', gap: ms(4) },
  photo: { width: ms(200), height: ms(150), borderRadius: ms(8) },
  question: { alignSelf: 'flex-end', maxWidth: '90%' },
  questionBubble: { padding: ms(12), borderRadius: ms(12), borderBottomRightRadius: ms(4) },
  failed: { position: 'absolute', start: -ms(20), bottom: 0 },
  waiting: {
    alignSelf: 'flex-start',
    paddingHorizontal: ms(12),
    paddingVertical: ms(8),
    borderRadius: ms(12),
    borderBottomLeftRadius: ms(4),
  },
  reply: { alignSelf: 'flex-start', maxWidth: '90%', gap: ms(16) },
  actions: { flexDirection: 'row', gap: ms(12) },
  action: { width: ms(24), height: ms(24) },
});
