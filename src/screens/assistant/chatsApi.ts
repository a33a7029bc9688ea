import { actualEndpoint } from '@/core/api/endpoints';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import type { ItemsAnswer } from '@/core/api/types';
import { upload } from '@/core/api/upload';

/** One chat of the history. */
export interface ChatRecord {
  id: string;
  /** May be empty. */
  name: string;
  /** Unix seconds as text; "0" or empty while the chat is not pinned. */
  pinnedTs: string;
  changedTs: string;
}

export type ChatReaction = 'REACTION_NO_REACTION' | 'REACTION_LIKE' | 'REACTION_DISLIKE';

/** A question with its photos, and the answer to it. */
export interface ChatMessage {
  id: string;
  userID: string;
  chatID: string;
  message: string;
  /** Names of stored photos; on the way out, their addresses on the device. */
  fileNames: string[];
  /** Markdown; empty while the answer is being prepared. */
  response: string;
  /** "STATUS_IN_PROCESSING", "STATUS_ERROR"; any other: the answer is there. */
  status: string;
  reaction: ChatReaction;
  changedTs: string;
}

export type ChatPinAction = 'ACTION_PIN' | 'ACTION_UNPIN';

export interface Question {
  message: string;
  /** Absent without photos. */
  fileNames?: string[];
}

export interface MessagesAnswer extends ItemsAnswer<ChatMessage> {
  hasMore?: boolean;
}

/** `headers`: an `OrderKey`'s, for a question that may have to be sent again after a lost answer. */
export const chatsApi = {
  createChat: (question: Question, headers?: OrderHeaders) =>
    request(
      httpV1.post<{ chatID: string; messageID: string }>('/chat/v1/chat', question, { headers }),
    ),

  deleteChat: (chatID: string) => request(httpV1.delete('/chat/v1/chat', { params: { chatID } })),

  listChats: () => request(httpV1.get<ItemsAnswer<ChatRecord>>('/chat/v1/chats')),

  listDefaultQuestions: () =>
    request(httpV1.get<ItemsAnswer<{ value?: string }>>('/chat/v1/default-questions')),

  deleteAllChats: () => request(httpV1.delete('/chat/v1/chats')),

  setChatPin: (pin: { chatID: string; action: ChatPinAction }) =>
    request(httpV1.post('/chat/v1/chat/pin', pin)),

  createMessage: (
    { message, chatID, fileNames }: Question & { chatID: string },
    headers?: OrderHeaders,
  ) =>
    request(
      httpV1.post<{ messageID: string }>(
        '/chat/v1/message',
        { message, chatID, fileNames },
        { headers },
      ),
    ),

  deleteMessage: (messageID: string) =>
    request(httpV1.delete('/chat/v1/message', { params: { messageID } })),

  setMessageReaction: (rating: { messageID: string; reaction: ChatReaction }) =>
    request(httpV1.post('/chat/v1/message/reaction', rating)),

  resendMessage: (messageID: string) =>
    request(httpV1.post('/chat/v1/message/resend', { messageID })),

  listMessages: (params: { chatID: string; page: number; perPage: number }) =>
    request(httpV1.get<MessagesAnswer>('/chat/v1/messages', { params })),

  uploadFile: (file: { uri: string; type: string; name: string }) =>
    request(upload<{ fileName: string }>('/chat-files/v1/file', file)),

  getFileUrl: (fileName: string) =>
    `${actualEndpoint()}/chat-files/v1/file?fileName=${encodeURIComponent(fileName)}`,
};
