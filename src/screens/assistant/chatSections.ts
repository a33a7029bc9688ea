import type { ChatRecord } from './chatsApi';

const day = 24 * 3_600_000;

export const isPinned = ({ pinnedTs }: Pick<ChatRecord, 'pinnedTs'>) =>
  pinnedTs !== '' && pinnedTs !== '0' && pinnedTs !== undefined;

/** The history by the time of the last change, what is pinned first. */
export function chatSections(chats: ChatRecord[]) {
  const today = new Date().setHours(0, 0, 0, 0);
  const since: [title: string, from: number][] = [
    ['Today', today],
    ['Yesterday', today - day],
    ['Previous 7 Days', today - 7 * day],
    ['Previous 30 Days', today - 30 * day],
  ];
  const titleOf = (chat: ChatRecord) => {
    if (isPinned(chat)) return 'Pinned';
    const changedAt = Number.parseInt(chat.changedTs, 10) * 1000;
    return since.find(([, from]) => changedAt >= from)?.[0] ?? 'Older';
  };
  return ['Pinned', ...since.map(([title]) => title), 'Older']
    .map((title) => ({ title, data: chats.filter((chat) => titleOf(chat) === title) }))
    .filter(({ data }) => data.length > 0);
}
