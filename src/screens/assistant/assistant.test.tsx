import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { isResponseError } from '@/core/api/apiErrors';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { openAlerts } from '@/platform/alert';
import { pressAlert } from '@/testing/alerts';
import { button } from '@/testing/finders';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn, signInDemo } from '@/testing/session';
import { delay } from '@/utils/delay';
import emailPicture from '../../icons/all/email.webp';
import { chatsStore } from './ChatsStore';
import { chatsApi } from './chatsApi';

const field = page.getByRole('textbox');
const asked = () => sandbox.requests('/chat/v1/chat');

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await sandbox.set({ assistantMs: 0 });
});

async function openChat() {
  if (!navigationRef.isReady()) await renderApp('authorized');
  rootNavigation.navigate('ChatScreen');
}

async function ask(question: string) {
  await field.fill(question);
  await button('Send').click();
}

test('a suggested question is answered, also while the chat is closed', async () => {
  await sandbox.set({ assistantMs: 60_000 });
  await openChat();
  await button('What is leverage?').click();
  await expect.element(page.getByRole('status', { name: 'AI assistant' })).toBeVisible();
  rootNavigation.goBack();
  await expect.element(page.getByText('Hello, Maya')).toBeVisible();
  await sandbox.moveClock(60_000);
  await openChat();
  await expect.element(page.getByRole('columnheader', { name: 'Your money' })).toBeVisible();
  await expect.poll(() => chatsStore.isSending).toBe(false);

  await button('Good answer').click();
  await expect.element(button('Good answer')).toHaveAttribute('aria-pressed', 'true');
  await button('Good answer').click();
  expect(await sandbox.requests('/chat/v1/message/reaction')).toHaveLength(1);
});

test('an answer is read out: it comes into a place that is watched', async () => {
  await sandbox.set({ assistantMs: 60_000 });
  await openChat();
  await button('What is leverage?').click();
  const waiting = page.getByRole('status', { name: 'AI assistant' });
  await expect.element(waiting).toBeVisible();
  await expect.poll(() => chatsStore.messages[0]?.id).not.toMatch(/^temp/);
  const place = waiting.element().closest('[aria-live=polite]');
  await sandbox.moveClock(60_000);
  await expect.element(button('Good answer')).toBeVisible();
  expect(place?.contains(button('Good answer').element())).toBe(true);
});

test('a question whose answer got lost is found, in a new chat and in an old one', async () => {
  await openChat();
  await sandbox.script({ method: 'POST', path: '/chat/v1/chat', drop: 'after', times: 1 });
  await ask('Is gold up?');
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
  await sandbox.script({ method: 'POST', path: '/chat/v1/message', drop: 'after', times: 1 });
  await ask('And oil?');
  await expect.element(page.getByText(/You asked:/).nth(1)).toBeVisible();
  await expect.element(field).toHaveValue('');
  expect(chatsStore.messages.map(({ message }) => message)).toEqual(['And oil?', 'Is gold up?']);
});

/** What became of the next new question is not to be heard, nor to be seen in the history. */
async function loseTrace() {
  await sandbox.script({ method: 'POST', path: '/chat/v1/chat', drop: 'after', times: 1 });
  await sandbox.script({ path: '/chat/v1/chats', status: 500, times: 1 });
}

test('a question of which nothing is known comes back to the field with its photo and is asked once', async () => {
  await openChat();
  chatsStore.addAttachment({ id: emailPicture, name: 'chart.webp', mimeType: 'image/webp' });
  await loseTrace();
  await ask('  Is gold up? ');
  await expect.element(page.getByText(/don.t know yet/)).toBeVisible();
  await pressAlert('cancel');
  await expect.element(field).toHaveValue('Is gold up?');
  await expect.element(button('Delete: chart.webp')).toBeVisible();
  rootNavigation.goBack();
  await openChat();
  await expect.element(field).toHaveValue('Is gold up?');
  await button('Send').click();
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
  const keys = (await asked()).map(({ headers }) => headers['idempotency-key']);
  expect(keys).toEqual([keys[0], keys[0]]);
  await chatsStore.fetchChats();
  expect(chatsStore.chats).toHaveLength(1);
});

test('two taps ask once and leave the field empty', async () => {
  await openChat();
  await field.fill('Is gold up?');
  const send = button('Send').element() as HTMLElement;
  send.click();
  send.click();
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
  await expect.element(field).toHaveValue('');
  expect(await asked()).toHaveLength(1);
});

test('a question that got lost keeps its photo, and goes out as the same one', async () => {
  await openChat();
  const photo = { id: 'data:image/png;base64,iVBORw0KGgo=', name: 'a.png', mimeType: 'image/png' };
  chatsStore.addAttachment(photo);
  await loseTrace();
  await ask('What is this?');
  await pressAlert('cancel');
  await expect.element(button('Delete: a.png')).toBeVisible();
  await button('Send').click();
  await expect.poll(asked).toHaveLength(2);
  const keys = (await asked()).map(({ headers }) => headers['idempotency-key']);
  expect(keys[1]).toBe(keys[0]);
});

test('one look that fails does not lose the answer', async () => {
  await openChat();
  await sandbox.script({ path: '/chat/v1/messages', status: 500, times: 1 });
  await button('What is leverage?').click();
  await expect.element(page.getByRole('columnheader', { name: 'Your money' })).toBeVisible();
});

test('whoever is banned is shown the way to people, and types nothing twice', async () => {
  await openChat();
  await sandbox.script({ method: 'POST', path: '/chat/v1/chat', status: 403, times: 1 });
  await ask('Hello');
  await expect.element(button('Contact support')).toBeVisible();
  expect(page.getByRole('alertdialog').query()).toBeNull();
  await button('New chat').click();
  await expect.element(field).toHaveValue('');
});

test('a failed answer can be asked for again', async () => {
  await openChat();
  await ask('Please fail');
  await button('Resend: Please fail').click();
  await button('Resend').click();
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
});

test('a deleted chat is gone from the screen, also without an answer, and not asked for again', async () => {
  await openChat();
  await ask('One');
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
  await button('History chats').click();
  await button('More: One').click();
  await button('Delete').click();
  await expect.element(page.getByText('Are you sure you want to delete this chat?')).toBeVisible();
  await sandbox.script({ method: 'DELETE', path: '/chat/v1/chat', drop: 'after', times: 1 });
  await button('Delete').click();
  await expect.element(page.getByText('It’s empty here!')).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(button('What is leverage?')).toBeVisible();
  expect(chatsStore.currentChatID).toBeUndefined();
});

test('a chat that was deleted elsewhere can be deleted', async () => {
  const chatID = await createChat('One');
  await chatsStore.fetchChats();
  await chatsApi.deleteChat(chatID);
  expect(await chatsStore.deleteChat(chatID)).toBe(true);
  expect(chatsStore.chats).toEqual([]);
  expect(openAlerts.list).toEqual([]);
});

test('a question to a chat that was deleted elsewhere can be asked in a new one', async () => {
  await openChat();
  await ask('One');
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
  await chatsApi.deleteAllChats();
  await ask('Two');
  await pressAlert('cancel');
  await expect.element(field).toHaveValue('Two');
  await button('Send').click();
  await expect.element(page.getByText(/You asked:/)).toBeVisible();
});

test.each(['/chat/v1/chat', '/chat-files/v1/file'])(
  'a question that waits for %s at a sign-out is never the next customer’s',
  async (path) => {
    await openChat();
    chatsStore.addAttachment({ id: emailPicture, name: 'chart.webp', mimeType: 'image/webp' });
    await sandbox.script({ method: 'POST', path, held: 'line', times: 1 });
    await ask('Where is my money?');
    await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
    const before = await asked();
    appState.logout();
    await signIn('amira@velmora.test');
    await sandbox.release('line');
    await expect.poll(async () => (await sandbox.requests(path))[0]?.status).toBe(200);
    await delay(200);
    expect([chatsStore.draft, chatsStore.messages]).toEqual(['', []]);
    expect(await asked()).toHaveLength(before.length);
  },
);

test('a new chat frees the input from an answer that never comes', async () => {
  await sandbox.set({ assistantMs: 1_000_000 });
  await openChat();
  await ask('Slow');
  await expect.poll(() => chatsStore.currentChatID).toBeDefined();
  await expect.poll(() => sandbox.requests('/chat/v1/messages')).not.toHaveLength(0);
  chatsStore.startNewChat();
  expect(chatsStore.isSending).toBe(false);
  await expect.element(field).toBeEnabled();
});

/** One that this device knows nothing of yet. */
async function createChat(message: string) {
  const answer = await chatsApi.createChat({ message });
  if (isResponseError(answer)) throw answer;
  return answer.data.chatID;
}

test('a question asked while its chat loads anew stays there, and is answered', async () => {
  const chatID = await createChat('One');
  chatsStore.setLastOpenedChat(chatID);
  await openChat();
  await expect.element(page.getByText('You asked: One')).toBeVisible();
  rootNavigation.goBack();
  await expect.element(page.getByText('Hello, Maya')).toBeVisible();
  // Read before the question arrives, the page comes after it.
  const body = { items: chatsStore.messages, hasMore: false };
  const path = '/chat/v1/messages';
  await sandbox.script({ path, status: 200, body, held: 'page', times: 1 });
  await openChat();
  await expect.poll(() => chatsStore.isMessagesLoading).toBe(true);
  await ask('Two');
  await expect.poll(() => sandbox.requests('/chat/v1/message')).toHaveLength(1);
  await expect.poll(() => chatsStore.messages.some(({ id }) => id.startsWith('temp'))).toBe(false);
  await sandbox.release('page');
  await expect.element(page.getByText('You asked: Two')).toBeVisible();
});

test('what was asked before the app was closed is answered, and holds no other question up', async () => {
  await sandbox.set({ assistantMs: 60_000 });
  chatsStore.setLastOpenedChat(await createChat('One'));
  await openChat();
  await expect.element(page.getByRole('status', { name: 'AI assistant' })).toBeVisible();
  await ask('Two');
  await expect.poll(() => sandbox.requests('/chat/v1/message')).toHaveLength(1);
  await sandbox.moveClock(60_000);
  await expect.element(page.getByText('You asked: One')).toBeVisible();
  await expect.element(page.getByText('You asked: Two')).toBeVisible();
});

test('a chat that could not be loaded is no new one, and can be loaded again', async () => {
  chatsStore.setLastOpenedChat(await createChat('One'));
  await sandbox.script({ path: '/chat/v1/messages', status: 500, times: 1 });
  await openChat();
  await pressAlert('cancel');
  await expect.element(button('Try again')).toBeVisible();
  await expect.element(field).not.toBeInTheDocument();
  await button('Try again').click();
  await expect.element(page.getByText('You asked: One')).toBeVisible();
});

test('an answer that is no text leaves its chat open, and the question there', async () => {
  chatsStore.setLastOpenedChat(await createChat('One'));
  const odd = { id: '1', message: 'Two', status: 'STATUS_DONE', response: { text: 'Hello' } };
  await sandbox.script({ path: '/chat/v1/messages', status: 200, body: { items: [odd] } });
  await openChat();
  await expect.element(page.getByText('Two')).toBeVisible();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.element(field).toBeVisible();
});

/** Of 41 questions: "First", and 1 to 40. */
async function loadLongChat() {
  const chatID = await createChat('First');
  for (let count = 1; count <= 40; count += 1) {
    await chatsApi.createMessage({ chatID, message: String(count) });
  }
  await chatsStore.fetchMessages(chatID);
  return chatID;
}

test('who has scrolled up sees the new question, then its answer from the first line on', async () => {
  chatsStore.setLastOpenedChat(await loadLongChat());
  await openChat();
  await expect.element(page.getByText('You asked: 40')).toBeInViewport();
  await userEvent.wheel(page.getByText('You asked: 40'), { delta: { y: -2000 } });
  await expect.element(button('Latest')).toBeVisible();
  await ask(`${'Is gold up? '.repeat(200)}Is oil?`);
  await expect.element(page.getByRole('status', { name: 'AI assistant' })).toBeInViewport();
  await expect.element(page.getByText(/You asked: Is gold/)).toBeVisible();
  const answer = page.getByText(/You asked: Is gold/).element();
  await expect.poll(() => answer.getBoundingClientRect().top).toBeGreaterThan(0);
  expect(answer.getBoundingClientRect().top).toBeLessThan(300);
});

test('a deleted question hides no older one', async () => {
  await loadLongChat();
  await chatsStore.deleteMessage(chatsStore.messages[0]?.id ?? '');
  while (chatsStore.hasMoreMessages) await chatsStore.fetchMoreMessages();
  const left = Array.from({ length: 39 }, (_, index) => String(39 - index));
  expect(chatsStore.messages.map(({ message }) => message)).toEqual([...left, 'First']);
});

test('an older page that comes after a new first one leaves no gap', async () => {
  const chatID = await loadLongChat();
  await chatsStore.fetchMoreMessages();
  const path = '/chat/v1/messages';
  const before = (await sandbox.requests(path)).length;
  await sandbox.script({ path, held: 'page', times: 1 });
  const older = chatsStore.fetchMoreMessages();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(before + 1);
  await chatsStore.fetchMessages(chatID);
  await sandbox.release('page');
  await older;
  expect(chatsStore.messages).toHaveLength(20);
  await chatsStore.fetchMoreMessages();
  expect(chatsStore.messages.at(-1)?.message).toBe('1');
});
