/*
 * Draws one row of the chat history: its name opens the chat, and its menu offers pinning and
 * deletion. The row changes nothing itself but reports through callbacks; a pinned or unpinned
 * chat comes back as a new item, which renders the row again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import { AppText, appTheme, ms } from '@/theme';
import { isPinned } from './chatSections';
import type { ChatPinAction, ChatRecord } from './chatsApi';

interface ChatsListItemProps {
  item: ChatRecord;
  /**
   * A boolean rather than the current chat's id, so that a new selection renders only the rows
   * whose mark changes.
   */
  isSelected: boolean;
  onPress: (chat: ChatRecord) => void;
  onPinPress: (chatID: string, action: ChatPinAction) => void;
  onDeletePress: (chatID: string) => void;
}

/**
 * With || an empty name gets the fallback too, which ?? would let through as a blank row.
 */
const nameOf = ({ name }: ChatRecord) => name || 'New Chat';

/** A chat of the history, with what can be done with it. */
export const ChatsListItem = memo(function ChatsListItem({
  item,
  isSelected,
  onPress,
  onPinPress,
  onDeletePress,
}: ChatsListItemProps) {
  const t = useAppTranslation();
  const name = nameOf(item);

  // Reached from the menu, so deletion takes two presses: one there and one in this second alert.
  const confirmDeletion = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate('deleteChatConfirmation'),
      buttons: [
        { title: translate('delete'), type: 'destructive', onPress: () => onDeletePress(item.id) },
        { title: translate('cancel'), type: 'secondary' },
      ],
    });

  function showMenu() {
    log('[ChatsListItem] onMenuPress triggered', item.id);
    emitter.emit('showBottomSheetAlertData', {
      title: name,
      buttons: [
        {
          title: translate(isPinned(item) ? 'unpin' : 'pin'),
          type: 'default',
          // Asks for the opposite of the present state: a pinned chat sends ACTION_UNPIN, another
          // ACTION_PIN.
          onPress: () => onPinPress(item.id, isPinned(item) ? 'ACTION_UNPIN' : 'ACTION_PIN'),
        },
        { title: translate('delete'), type: 'destructive', onPress: confirmDeletion },
        { title: translate('cancel'), type: 'secondary' },
      ],
    });
  }

  function choose() {
    log('[ChatsListItem] handlePress (outer touchable)', item.id);
    onPress(item);
  }

  // The two touchables stand side by side, not nested, so a press on the menu does not open the
  // chat as well.
  return (
    <View style={[styles.row, isSelected && styles.selected]}>
      <AppTouchable aria-current={isSelected} onPress={choose} style={styles.name}>
        <AppText numberOfLines={1}>{name}</AppText>
      </AppTouchable>
      <AppTouchable
        accessibilityLabel={`${t('more')}: ${name}`}
        onPress={showMenu}
        style={styles.menu}
      >
        <IconView icon="ic_menu_meatballs" color={appTheme.colors.textPrimary} />
      </AppTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ms(44),
    paddingHorizontal: ms(8),
    borderRadius: ms(8),
  },
  selected: { backgroundColor: '#F5F5F5' },
  name: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  menu: { width: ms(32), height: ms(32), alignItems: 'center', justifyContent: 'center' },
});
