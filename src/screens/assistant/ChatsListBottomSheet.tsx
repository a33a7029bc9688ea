/*
 * Lists the customer's chats in sections and lets them be opened, pinned, deleted or cleared.
 * Opening the sheet fetches the list, and its content follows chatsStore from then on. Pinning and
 * deleting go straight to the store, while choosing or creating a chat is left to the caller, who
 * also closes the sheet.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SectionListHeader } from '@/components/rows/SectionListHeader';
import { SimpleListLoadingBottomSheet } from '@/components/selection/SimpleListLoadingBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { ChatsListItem } from './ChatsListItem';
import { chatsStore } from './ChatsStore';
import type { ChatRecord } from './chatsApi';

/**
 * Nothing is deleted until the destructive button is pressed. deleteAllChats can be handed over
 * bare because the store binds its methods.
 */
const confirmClearing = () =>
  emitter.emit('showBottomSheetAlertData', {
    title: translate('detele_chats_title'),
    buttons: [
      { title: translate('cancel'), type: 'secondary' },
      { title: translate('clear_all'), type: 'destructive', onPress: chatsStore.deleteAllChats },
    ],
  });

/**
 * An observer of its own, so the button to clear all goes as soon as the last chat does.
 */
const ChatsHeaderView = observer(function ChatsHeaderView() {
  const t = useAppTranslation();
  return (
    <View style={[styles.header, { borderColor: appTheme.colors.gray300 }]}>
      <AppText role="heading" fontFamily="f18w500">
        {t('history_chats')}
      </AppText>
      {chatsStore.chats.length > 0 && (
        <AppTouchable hitSlop={ms(8)} onPress={confirmClearing}>
          <AppText color="textAttention" fontFamily="f16w400">
            {t('clear_all')}
          </AppText>
        </AppTouchable>
      )}
    </View>
  );
});

function NoChats({ onCreateChat }: { onCreateChat: () => void }) {
  const t = useAppTranslation();
  return (
    <View style={styles.empty}>
      <IconView icon="illustration_docs" scale={3} />
      <AppText fontFamily="f16w500">{t('empty_chats_title')}</AppText>
      <AppText color="gray600" fontFamily="f16w400" textAlign="center">
        {t('empty_chats_description')}
      </AppText>
      <PrimaryButton
        type="secondary"
        size="small"
        startIcon="ic_add"
        title={t('new_chat')}
        onPress={onCreateChat}
      />
    </View>
  );
}

interface ChatsListBottomSheetProps {
  onSelectChat: (chatID: string, name: string) => void;
  onCreateChat: () => void;
}

/** The history of the chats, for a sheet. */
export const ChatsListBottomSheet = observer(function ChatsListBottomSheet({
  onSelectChat,
  onCreateChat,
}: ChatsListBottomSheetProps) {
  const { chats, chatSections, currentChatID, isChatsLoading } = chatsStore;

  useEffect(() => {
    chatsStore.fetchChats();
    // The disposer is returned as the effect's cleanup; otherwise the reaction would outlive the
    // sheet and could hide another one.
    return reaction(
      () => chatsStore.isBanned,
      (isBanned) => {
        // fetchChats sets isBanned when the backend answers 403. The sheet then gives way to the
        // screen behind it, which shows the ban.
        if (isBanned) emitter.emit('hidePresentedBottomSheet');
      },
    );
  }, []);

  // Keeps one identity between renders as long as onSelectChat does, so the memoized rows need not
  // render again.
  const select = useCallback(({ id, name }: ChatRecord) => onSelectChat(id, name), [onSelectChat]);

  // Also hides chats that are already known, for instance when a failed deletion makes the store
  // fetch the list again.
  if (isChatsLoading) return <SimpleListLoadingBottomSheet />;
  // SectionList renders again only when its props change. currentChatID is therefore passed as
  // extraData, or the mark could stay on the old row.
  return (
    <View style={styles.sheet}>
      <ChatsHeaderView />
      {chats.length === 0 ? (
        <NoChats onCreateChat={onCreateChat} />
      ) : (
        <SectionList
          sections={chatSections}
          contentContainerStyle={styles.list}
          extraData={currentChatID}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ChatsListItem
              item={item}
              isSelected={item.id === currentChatID}
              onPress={select}
              onPinPress={chatsStore.setChatPin}
              onDeletePress={chatsStore.deleteChat}
            />
          )}
          renderSectionHeader={({ section }) => <SectionListHeader title={section.title} />}
          showsVerticalScrollIndicator={false}
          stickySectionHeadersEnabled={false}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingHorizontal: ms(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: ms(12),
    borderBottomWidth: 1,
  },
  empty: {
    alignItems: 'center',
    gap: ms(12),
    paddingTop: ms(24),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  list: { paddingBottom: sizes.safeAreaBottom },
});
