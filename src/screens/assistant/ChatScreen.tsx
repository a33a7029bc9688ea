/*
 * Renders the chat held in chatsStore and offers a new chat or the history from its header. The
 * route's chatID decides what is loaded only while the store has no lastOpenedChatId; picking a
 * chat sets both, and the changed param makes the effect fetch. Messages, sending state, ban and
 * failure live in the store, so they outlast the screen. The message list is inverted: offset 0 is
 * the newest message, and larger offsets lie further back in time.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { iconLabel } from '@/components/headers/iconLabel';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { FailedView } from '@/components/loading/FailedView';
import { Spinner } from '@/components/loading/Spinner';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SimpleListLoadingBottomSheet } from '@/components/selection/SimpleListLoadingBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { hasAcceptedAiConsent, requireAiConsent } from './aiConsent';
import { ChatBannedState } from './ChatBannedState';
import { ChatEmptyState } from './ChatEmptyState';
import { ChatInput } from './ChatInput';
import { ChatMessageBubble } from './ChatMessageBubble';
import { ChatsListBottomSheet } from './ChatsListBottomSheet';
import { chatsStore } from './ChatsStore';
import type { ChatMessage } from './chatsApi';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ChatScreen: { chatID?: string; chatName?: string } | undefined;
  }
}

/**
 * Compared with the scroll offset, which counts from the newest message; at exactly this distance
 * the arrow stays hidden.
 */
const farFromEnd = ms(300);
const scrollDelayMs = 300;
/** The end of a question stays in view above its answer. */
const questionRest = ms(64);

interface HeaderIconProps {
  icon: IconName;
  isBlocked: boolean;
  onPress: () => void;
}

const HeaderIcon = ({ icon, isBlocked, onPress }: HeaderIconProps) => (
  <AppTouchable
    accessibilityLabel={iconLabel(icon)}
    accessibilityRole="button"
    aria-disabled={isBlocked}
    hitSlop={ms(8)}
    onPress={isBlocked ? undefined : onPress}
  >
    <IconView icon={icon} color={appTheme.color(isBlocked ? 'textTertiary' : 'textPrimary')} />
  </AppTouchable>
);

/** The newest message stands at the bottom, where the list begins. */
const Messages = observer(function Messages() {
  const t = useAppTranslation();
  const list = useRef<FlatList<ChatMessage>>(null);
  const [isAway, setAway] = useState(false);
  const { messages, isLoadingMore } = chatsStore;
  // Visible height of the list, 0 until its first layout. A ref is enough, since only openReply
  // reads it and nothing drawn depends on it.
  const height = useRef(0);
  const opened = useRef<string>(undefined);
  const scrollToNewest = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  /** A long answer opens at its first line, unless the customer reads something else. */
  async function openReply({ nativeEvent }: LayoutChangeEvent) {
    const id = messages[0]?.id;
    // Each newest message moves the list once; its later layouts, such as after a change of size,
    // leave the reader where they are. The id is noted before the wait, so a second layout during
    // it is turned away too.
    if (opened.current === id) return;
    opened.current = id;
    // The list is measured after what it holds.
    await delay(0);
    // Counted from the bottom. With an answer 900 high, a rest of 64 and a list 600 high, the
    // offset is 364: the first line lands about 64 below the top edge. An answer 300 high gives
    // -236, so it already fits and nothing moves.
    const offset = nativeEvent.layout.height + questionRest - height.current;
    if (offset > 0 && !isAway) list.current?.scrollToOffset({ offset, animated: false });
  }

  // The first question replaces the empty state by this list, so the request to scroll may be
  // older than the list. fireImmediately picks it up; without it that request would stay
  // unanswered.
  useEffect(
    () =>
      reaction(
        () => chatsStore.shouldScrollToBottom,
        async (isWanted) => {
          if (!isWanted) return;
          // Cleared before the wait, so that a request made meanwhile is a new change and gets its
          // own scroll. Clearing runs the reaction once more, with false, which the check above
          // ends.
          chatsStore.endScrollRequest();
          await delay(scrollDelayMs);
          list.current?.scrollToOffset({ offset: 0, animated: true });
        },
        { fireImmediately: true },
      ),
    [],
  );

  // The end of an inverted list is its oldest message: onEndReached asks for older pages, and the
  // footer spinner stands at the top. Repeated calls do no harm, because fetchMoreMessages returns
  // while a page is loading or none is left.
  return (
    <View style={appTheme.masterLayout}>
      <AppFlatList
        ref={list}
        inverted
        data={messages}
        contentContainerStyle={styles.messages}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListFooterComponent={isLoadingMore ? <Spinner /> : null}
        onEndReached={chatsStore.fetchMoreMessages}
        onEndReachedThreshold={0.3}
        onScroll={({ nativeEvent }) => setAway(nativeEvent.contentOffset.y > farFromEnd)}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        renderItem={({ item, index }) => (
          <ChatMessageBubble item={item} onReplyLayout={index === 0 ? openReply : undefined} />
        )}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      />
      {isAway && (
        <AppTouchable
          accessibilityLabel={t('latestMessages')}
          onPress={scrollToNewest}
          style={[styles.down, { backgroundColor: appTheme.colors.backgroundCard }]}
        >
          <IconView icon="ic_arrow_down_2" />
        </AppTouchable>
      )}
    </View>
  );
});

/** The chat with the assistant. Questions and answers go on while it is closed. */
export const ChatScreen = observer(function ChatScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const chatID = useRouteParams<'ChatScreen'>()?.chatID;
  const { currentChatID, isSending, isMessagesLoading, hasMessagesFailed, isBanned, messages } =
    chatsStore;

  useEffect(() => {
    // The store's chat wins over the route's: with 'b' last opened and 'a' in the route, 'b' is
    // loaded. lastOpenedChatId is not observable, so a change of it alone does not run this
    // effect.
    const wanted = chatsStore.lastOpenedChatId ?? chatID;
    if (wanted) chatsStore.fetchMessages(wanted);
    // A question that is typed, or on its way, has no chat yet.
    else if (chatsStore.currentChatID || chatsStore.isBanned) chatsStore.resetMessages();
  }, [chatID]);

  useEffect(() => {
    if (!hasAcceptedAiConsent()) requireAiConsent(() => {}, navigation.goBack);
  }, [navigation]);

  // A chat that was deleted is not asked for again.
  useEffect(
    () =>
      reaction(
        () => chatsStore.currentChatID,
        (current) => {
          if (!current) navigation.setParams({ chatID: undefined, chatName: undefined });
        },
      ),
    [navigation],
  );

  const startNewChat = useCallback(() => {
    chatsStore.startNewChat();
    // If the old chatID stayed in the route, choosing that same chat from the history would change
    // no param, and the effect that loads it would not run.
    navigation.setParams({ chatID: undefined, chatName: undefined });
  }, [navigation]);

  const showHistory = () =>
    emitter.emit('showBottomSheet', {
      enablePanDownToClose: true,
      view: (
        <ChatsListBottomSheet
          onSelectChat={(id, chatName) => {
            emitter.emit('hidePresentedBottomSheet');
            // Must come before setParams: the effect that follows the new param prefers
            // lastOpenedChatId and would otherwise load the previous chat.
            chatsStore.setLastOpenedChat(id);
            navigation.setParams({ chatID: id, chatName });
          }}
          onCreateChat={() => {
            emitter.emit('hidePresentedBottomSheet');
            startNewChat();
          }}
        />
      ),
    });

  function body() {
    // The placeholder is only for a chat with nothing to show; reloading one that has messages
    // keeps them on screen. The ban is checked before the failure, so a banned customer gets no
    // retry.
    if (isMessagesLoading && messages.length === 0) return <SimpleListLoadingBottomSheet />;
    if (isBanned) return <ChatBannedState />;
    if (currentChatID && hasMessagesFailed) {
      return <FailedView onRetry={() => chatsStore.fetchMessages(currentChatID)} />;
    }
    return (
      <>
        {messages.length === 0 ? <ChatEmptyState /> : <Messages />}
        <ChatInput />
        <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} openedSpacing={ms(8)} />
      </>
    );
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('ai_assistant')}
        titleAlign="left"
        backIcon="ic_alert_close"
        backButtonSize={ms(28)}
        right={() => (
          <View style={styles.icons}>
            <HeaderIcon icon="ic_new_chat" isBlocked={isSending} onPress={startNewChat} />
            <HeaderIcon icon="ic_history" isBlocked={isSending} onPress={showHistory} />
          </View>
        )}
      />
      {body()}
    </View>
  );
});

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: ms(20) },
  messages: { paddingHorizontal: ms(16), paddingTop: ms(8) },
  down: {
    position: 'absolute',
    bottom: ms(12),
    end: ms(16),
    width: ms(46),
    height: ms(46),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    boxShadow: '0 2px 8px rgba(38, 33, 25, 0.16)',
  },
});
