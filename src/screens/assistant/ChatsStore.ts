import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import {
  type ApiResult,
  asUnknown,
  type HttpError,
  isResponseError,
  isUnanswered,
} from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { createNewest } from '@/core/loading/newest';
import { httpError } from '@/core/reporting/errors';
import { customerStore, signInEra, whileSignedIn } from '@/core/session/signOut';
import { uniqueBy } from '@/utils/collections';
import { chatSections, isPinned } from './chatSections';
import {
  type ChatMessage,
  type ChatPinAction,
  type ChatReaction,
  type ChatRecord,
  chatsApi,
  type MessagesAnswer,
} from './chatsApi';

/** A photo that waits for its question. */
export interface ChatAttachment {
  /** Its address on the device. */
  id: string;
  name: string;
  mimeType: string;
}

const perPage = 20;
const pollEveryMs = 2000;
const longestPoll = 60;
/** Reads in a row that may fail while an answer is awaited. */
const mostFailures = 3;
/** How far the clocks of phone and backend may be apart. */
const clockSeconds = 300;

const isWorkedOn = ({ status }: ChatMessage) => status === 'STATUS_IN_PROCESSING';
const isForbidden = (failure: HttpError) => failure.response?.status === 403;
const isGone = (failure: HttpError) => failure.response?.status === 404;
const nowInSeconds = () => String(Math.floor(Date.now() / 1000));

/** The chats with the assistant, and the one on screen. It lives on while its screen is closed. */
export class ChatsStore {
  suggestedQuestions: string[] = [];
  chats: ChatRecord[] = [];
  isChatsLoading = false;
  /** None while a new chat has no question. */
  currentChatID?: string = undefined;
  /** Newest first. */
  messages: ChatMessage[] = [];
  isMessagesLoading = false;
  /** The chat could not be loaded, and there is nothing of it to show. */
  hasMessagesFailed = false;
  messagesPage = 1;
  hasMoreMessages = false;
  isLoadingMore = false;
  /** From the press until the answer is there, or given up. */
  isSending = false;
  /** What is typed; it waits while the chat is closed. */
  draft = '';
  pendingAttachments: ChatAttachment[] = [];
  isUploading = false;
  /** The screen clears it, and scrolls. */
  shouldScrollToBottom = false;
  isBanned = false;
  /** What the screen shows when it opens. */
  lastOpenedChatId?: string = undefined;
  private pollTimer?: ReturnType<typeof setTimeout> = undefined;
  private readonly requests = createNewest();
  private readonly questionKey = new OrderKey();

  constructor() {
    makeAutoObservable<this, 'pollTimer' | 'requests'>(
      this,
      {
        chats: observableRef,
        messages: observableRef,
        pendingAttachments: observableRef,
        lastOpenedChatId: false,
        pollTimer: false,
        requests: false,
      },
      { autoBind: true },
    );
  }

  get pinnedChats() {
    return this.chats.filter(isPinned);
  }

  get unpinnedChats() {
    return this.chats.filter((chat) => !isPinned(chat));
  }

  get sortedChats() {
    return [...this.pinnedChats, ...this.unpinnedChats];
  }

  get chatSections() {
    return chatSections(this.chats);
  }

  // The history

  async fetchChats() {
    this.isChatsLoading = true;
    const answer = await this.requests.run('chats', chatsApi.listChats);
    if (!answer) return;
    runInAction(() => {
      this.isChatsLoading = false;
      if (!isResponseError(answer)) this.chats = answer.data.items ?? [];
      else if (isForbidden(answer)) this.isBanned = true;
    });
    if (isResponseError(answer) && !isForbidden(answer)) httpError(answer);
  }

  async fetchSuggestedQuestions() {
    const answer = await this.requests.run('questions', chatsApi.listDefaultQuestions);
    if (!answer) return;
    if (isResponseError(answer)) {
      httpError(answer);
      return;
    }
    runInAction(() => {
      this.suggestedQuestions = (answer.data.items ?? []).flatMap(({ value }) => value || []);
    });
  }

  deleteChat(chatID: string) {
    const isDone = () => !this.chats.some(({ id }) => id === chatID);
    const finish = () => {
      this.chats = this.chats.filter(({ id }) => id !== chatID);
      if ([this.currentChatID, this.lastOpenedChatId].includes(chatID)) this.startNewChat();
    };
    return this.carryOut(chatsApi.deleteChat(chatID), finish, isDone);
  }

  deleteAllChats() {
    const isDone = () => this.chats.length === 0;
    const finish = () => {
      this.chats = [];
      this.startNewChat();
    };
    return this.carryOut(chatsApi.deleteAllChats(), finish, isDone);
  }

  setChatPin(chatID: string, action: ChatPinAction) {
    const pinnedTs = action === 'ACTION_PIN' ? nowInSeconds() : '0';
    return this.carryOut(chatsApi.setChatPin({ chatID, action }), () => {
      this.chats = this.chats.map((chat) => (chat.id === chatID ? { ...chat, pinnedTs } : chat));
    });
  }

  setLastOpenedChat(chatID: string) {
    this.lastOpenedChatId = chatID;
  }

  startNewChat() {
    this.lastOpenedChatId = undefined;
    this.resetMessages();
  }

  resetMessages() {
    // Whoever waits for an answer may ask something else now; a question on its way still holds.
    if (this.pollTimer) this.isSending = false;
    this.stopPolling();
    this.requests.begin('messages');
    this.currentChatID = undefined;
    this.messages = [];
    this.messagesPage = 1;
    this.hasMoreMessages = false;
    this.isMessagesLoading = false;
    this.hasMessagesFailed = false;
    this.isLoadingMore = false;
    this.pendingAttachments = [];
    this.isUploading = false;
    this.isBanned = false;
  }

  clear() {
    this.startNewChat();
    this.chats = [];
    this.isChatsLoading = false;
    this.isSending = false;
    this.shouldScrollToBottom = false;
    this.suggestedQuestions = [];
    this.draft = '';
    this.questionKey.forget();
  }

  // The chat on screen

  async fetchMessages(chatID: string) {
    if (chatID !== this.currentChatID) {
      this.messages = [];
      this.messagesPage = 1;
      this.hasMoreMessages = false;
    } else if (this.isSending) {
      // The backend's list may lack the question yet; its answer is looked for anyway.
      return;
    }
    this.currentChatID = chatID;
    this.isMessagesLoading = true;
    const answer = await this.requests.run('messages', () => this.fetchPage(chatID, 1));
    if (!answer) return;
    runInAction(() => {
      this.isMessagesLoading = false;
      this.hasMessagesFailed = isResponseError(answer) && this.messages.length === 0;
      if (!isResponseError(answer)) this.takeFirstPage(answer.data);
      else if (isGone(answer)) this.startNewChat();
    });
    if (isResponseError(answer)) httpError(answer);
    else this.followUp();
  }

  async fetchMoreMessages() {
    const { currentChatID, isLoadingMore, hasMoreMessages } = this;
    if (!currentChatID || isLoadingMore || !hasMoreMessages) return;
    this.isLoadingMore = true;
    const page = this.messagesPage + 1;
    const answer = await whileSignedIn(this.fetchPage(currentChatID, page));
    if (!answer) return;
    runInAction(() => {
      this.isLoadingMore = false;
      if (this.currentChatID !== currentChatID || isResponseError(answer)) return;
      // Less stands there than when it was asked for: this page would leave a gap.
      if (this.messagesPage !== page - 1) return;
      this.messagesPage = page;
      const { items = [], hasMore = false } = answer.data;
      this.messages = uniqueBy([...this.messages, ...items], ({ id }) => id);
      this.hasMoreMessages = hasMore;
    });
    if (isResponseError(answer)) httpError(answer);
  }

  setDraft(text: string) {
    this.draft = text;
  }

  addAttachment(attachment: ChatAttachment) {
    this.pendingAttachments = [...this.pendingAttachments, attachment];
  }

  removeAttachment(id: string) {
    this.pendingAttachments = this.pendingAttachments.filter((attachment) => attachment.id !== id);
  }

  clearAttachments() {
    this.pendingAttachments = [];
  }

  /** Names of the stored photos; one that could not be stored is left out. None after a sign-out. */
  async uploadAttachments() {
    const fileNames: string[] = [];
    for (const { id, mimeType, name } of this.pendingAttachments) {
      const answer = await whileSignedIn(chatsApi.uploadFile({ uri: id, type: mimeType, name }));
      if (!answer) return undefined;
      if (isResponseError(answer)) httpError(answer);
      else fileNames.push(answer.data.fileName);
    }
    return fileNames;
  }

  /** Asks the assistant. False: the question did not get through, and may be asked again. */
  async sendMessage(message: string) {
    if (this.isSending) return false;
    this.isSending = true;
    this.stopPolling();
    const photos = this.pendingAttachments;
    const fileNames = photos.length > 0 ? await this.storePhotos() : undefined;
    if (photos.length > 0 && !fileNames) return false;
    const chatID = this.currentChatID;
    const question: ChatMessage = {
      id: `temp_${Date.now()}`,
      userID: '',
      chatID: chatID ?? '',
      message,
      fileNames: photos.map(({ id }) => id),
      response: '',
      status: 'STATUS_IN_PROCESSING',
      reaction: 'REACTION_NO_REACTION',
      changedTs: nowInSeconds(),
    };
    runInAction(() => {
      // A page that was asked for earlier would take the question away.
      this.requests.begin('messages');
      this.isMessagesLoading = false;
      this.messages = [question, ...this.messages];
      this.shouldScrollToBottom = true;
    });

    const asked = await whileSignedIn(this.ask(question, photos, fileNames));
    if (!asked) return false;
    if (isResponseError(asked)) {
      this.takeBack(question, photos, asked);
      return false;
    }
    this.questionKey.forget();
    const { messageID, chatID: newChatID = chatID } = asked;
    runInAction(() => {
      // The customer may be somewhere else by now.
      if (this.currentChatID === chatID && this.messages.includes(question)) {
        this.currentChatID = newChatID;
        this.replace(question.id, { ...question, id: messageID, chatID: newChatID ?? '' });
      }
      this.lastOpenedChatId = this.currentChatID;
    });
    if (!chatID) await this.fetchChats();
    this.pollMessageResponse(messageID);
    return true;
  }

  deleteMessage(messageID: string) {
    return this.carryOut(chatsApi.deleteMessage(messageID), () => {
      this.messages = this.messages.filter(({ id }) => id !== messageID);
      // The backend's pages move up: the last one that was loaded holds another message now.
      this.messagesPage = Math.max(this.messagesPage - 1, 0);
    });
  }

  setMessageReaction(messageID: string, reaction: ChatReaction) {
    return this.carryOut(chatsApi.setMessageReaction({ messageID, reaction }), () => {
      const message = this.messages.find(({ id }) => id === messageID);
      if (message) this.replace(messageID, { ...message, reaction });
    });
  }

  /** Has a question answered whose answer failed. */
  async resendMessage(messageID: string) {
    const message = this.messages.find(({ id }) => id === messageID);
    if (!message || this.isSending) return false;
    this.isSending = true;
    this.stopPolling();
    this.replace(messageID, { ...message, status: 'STATUS_IN_PROCESSING', response: '' });
    const answer = await whileSignedIn(chatsApi.resendMessage(messageID));
    if (!answer) return false;
    if (isResponseError(answer)) {
      runInAction(() => {
        this.replace(messageID, { ...message, status: 'STATUS_ERROR' });
        this.isSending = false;
        this.followUp();
      });
      return httpError(answer);
    }
    this.pollResendResponse();
    return true;
  }

  /** Looks for the answer to one question until it is there. */
  pollMessageResponse(messageID: string) {
    this.poll((answer) => {
      if (!this.messages.some(({ id }) => id === messageID)) return false;
      const { items = [] } = answer;
      const answered = items.find(({ id }) => id === messageID);
      if (answered) this.takeReplies(items);
      else this.takeFirstPage(answer);
      return answered !== undefined && isWorkedOn(answered);
    });
  }

  /** Looks at the chat until no answer is being prepared. */
  pollResendResponse() {
    this.poll((answer) => {
      this.takeFirstPage(answer);
      return this.messages.some(isWorkedOn);
    });
  }

  endScrollRequest() {
    this.shouldScrollToBottom = false;
  }

  stopPolling() {
    if (this.pollTimer) clearTimeout(this.pollTimer);
    this.pollTimer = undefined;
  }

  /** For a question that was asked before the app was closed. The next one need not wait for it. */
  private followUp() {
    const waiting = this.messages.find(isWorkedOn);
    if (waiting && !this.isSending) this.pollMessageResponse(waiting.id);
  }

  /** Asks for the newest messages of the chat again and again, as long as `take` wants more. */
  private poll(take: (answer: MessagesAnswer) => boolean, attempt = 0, failures = 0) {
    this.stopPolling();
    const chatID = this.currentChatID;
    const end = () => {
      this.pollTimer = undefined;
      this.isSending = false;
    };
    if (!chatID || attempt >= longestPoll) {
      end();
      return;
    }
    const timer = setTimeout(async () => {
      const answer = await this.fetchPage(chatID, 1);
      // Stopped meanwhile, or replaced by another.
      if (this.pollTimer !== timer) return;
      runInAction(() => {
        if (this.currentChatID !== chatID) return end();
        const failed = isResponseError(answer) ? failures + 1 : 0;
        const goesOn = isResponseError(answer) ? failed < mostFailures : take(answer.data);
        if (goesOn) return this.poll(take, attempt + 1, failed);
        end();
        if (!isResponseError(answer)) this.followUp();
      });
    }, pollEveryMs);
    this.pollTimer = timer;
  }

  private fetchPage(chatID: string, page: number) {
    return chatsApi.listMessages({ chatID, page, perPage });
  }

  private takeFirstPage({ items = [], hasMore = false }: MessagesAnswer) {
    this.messages = items;
    this.messagesPage = 1;
    this.hasMoreMessages = hasMore;
  }

  /** An earlier question may have waited as well. */
  private takeReplies(items: ChatMessage[]) {
    this.messages = this.messages.map((message) =>
      isWorkedOn(message) ? (items.find(({ id }) => id === message.id) ?? message) : message,
    );
  }

  private replace(id: string, message: ChatMessage) {
    this.messages = this.messages.map((item) => (item.id === id ? message : item));
  }

  private async storePhotos() {
    this.isUploading = true;
    const fileNames = await this.uploadAttachments();
    if (!fileNames) return undefined;
    runInAction(() => {
      this.isUploading = false;
      this.pendingAttachments = [];
    });
    return fileNames;
  }

  /** Where the question stands once the backend has it. */
  private async ask(question: ChatMessage, photos: ChatAttachment[], fileNames?: string[]) {
    const { message } = question;
    const chatID = question.chatID || undefined;
    // Asked again after a lost answer, the question goes out under the same key.
    const answer = await this.questionKey.send(
      { message, chatID, photos },
      (headers): Promise<ApiResult<{ messageID: string; chatID?: string }>> =>
        chatID
          ? chatsApi.createMessage({ message, chatID, fileNames }, headers)
          : chatsApi.createChat({ message, fileNames }, headers),
    );
    if (!isResponseError(answer)) return answer.data;
    if (!isUnanswered(answer)) return answer;
    return (await this.lookUp(question)) ?? asUnknown(answer);
  }

  /** A question whose answer got lost, if the backend has it. */
  private async lookUp({ message, chatID, changedTs }: ChatMessage) {
    const known = [...this.chats, ...this.messages].map(({ id }) => id);
    const isNew = (item: { id: string; changedTs: string }) =>
      !known.includes(item.id) && Number(item.changedTs) > Number(changedTs) - clockSeconds;
    const chats = chatID ? undefined : await chatsApi.listChats();
    if (chats && isResponseError(chats)) return undefined;
    const place = chatID || chats?.data.items?.find(isNew)?.id;
    const answer = place && (await this.fetchPage(place, 1));
    if (!answer || isResponseError(answer)) return undefined;
    const found = answer.data.items?.find((item) => isNew(item) && item.message === message);
    return found && { messageID: found.id, chatID: place };
  }

  private takeBack(question: ChatMessage, photos: ChatAttachment[], refusal: HttpError) {
    runInAction(() => {
      // In another chat its photos have no place any more.
      const isInSight = this.messages.includes(question);
      this.messages = this.messages.filter((item) => item !== question);
      this.isSending = false;
      // Deleted on another device: asked again, the question begins a chat of its own.
      if (isInSight && isGone(refusal)) this.startNewChat();
      if (isForbidden(refusal)) this.isBanned = true;
      else if (isInSight) this.pendingAttachments = photos;
      this.followUp();
    });
    if (!isForbidden(refusal)) httpError(refusal);
  }

  /**
   * True once the backend has done it and `change` has shown it. After a failure `isDone` tells by the
   * chats: the answer may have got lost, or another device been faster.
   */
  private async carryOut(call: Promise<ApiResult>, change: () => void, isDone?: () => boolean) {
    const answer = await whileSignedIn(call);
    if (!answer) return false;
    if (isResponseError(answer)) {
      if (!isDone) return httpError(answer);
      const era = signInEra();
      await this.fetchChats();
      if (signInEra() !== era) return false;
      if (!isDone()) return httpError(answer);
    }
    runInAction(change);
    return true;
  }
}

export const chatsStore = customerStore(new ChatsStore());
