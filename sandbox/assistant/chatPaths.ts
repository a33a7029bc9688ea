/*
 * Serves the assistant's chats and the photos sent with them. A question is stored at the front of
 * its chat as still in processing, while its finished answer waits in the chat's ready record with
 * the time it may appear. No timer runs: reading the messages moves the due answers into place.
 * Handlers look chats up through own, so another customer's chat is answered like one that does
 * not exist.
 */
import type { ChatMessage, ChatRecord } from '../../src/screens/assistant/chatsApi.ts';
import { refuse, refuseField } from '../answers.ts';
import type { Customer } from '../customers/customers.ts';
import { family } from '../families.ts';
import { type World, worldState } from '../world.ts';
import { answerTo, suggestedQuestions } from './assistant.ts';

/**
 * The stored form of a chat. The fields added to ChatRecord stay on the server: the list route
 * copies out the four public ones.
 */
interface Chat extends ChatRecord {
  owner: string;
  /** Newest first. */
  messages: ChatMessage[];
  /** When the newest answer is there, by message. */
  ready: Record<string, { at: number; response: string; isFailed: boolean }>;
}

/**
 * Handlers add and remove chats in this array itself, so its order, newest chat first, is the
 * order of the list.
 */
const chatsOf = worldState(() => [] as Chat[]);
const photosOf = worldState(() => new Map<string, File>());

export const chat = family('/chat/v1');
export const chatFiles = family('/chat-files/v1');

/**
 * Chats and messages draw from this one counter, in every world, so their ids do not collide: the
 * first chat gets 901 and its first message 902.
 */
let lastId = 900;
const newId = () => {
  lastId += 1;
  return String(lastId);
};

/**
 * The array is a filtered copy, but the chats in it are the stored ones: editing a chat lasts,
 * while splicing this array would change nothing.
 */
const own = (world: World, { user }: Customer) =>
  chatsOf(world).filter(({ owner }) => owner === user.userID);

const banned = () => refuse(403, 'This chat is closed for you.');

// Hono runs handlers in the order they are registered, so this must stay above the routes for a
// ban to close them.
chat.use('*', async (context, next) => {
  if (context.var.customer.permissions.includes('UP_CHAT_BANNED')) return banned();
  await next();
});

/**
 * Stores the question and prepares its answer at once, so a balance reply shows the figures from
 * the moment of asking, not of reading.
 */
function ask(
  { world, customer }: { world: World; customer: Customer },
  open: Chat,
  message: string,
  fileNames: string[] = [],
) {
  const id = newId();
  const now = world.now();
  open.messages.unshift({
    id,
    userID: customer.user.userID,
    chatID: open.id,
    message,
    fileNames,
    response: '',
    status: 'STATUS_IN_PROCESSING',
    reaction: 'REACTION_NO_REACTION',
    changedTs: String(Math.floor(now / 1000)),
  });
  open.changedTs = String(Math.floor(now / 1000));
  // With now at 1,000,000 and assistantMs at 1500, the answer is due at 1,001,500. The spread adds
  // response and isFailed.
  open.ready[id] = {
    at: now + world.switches.assistantMs,
    ...answerTo(message, fileNames, customer),
  };
  return id;
}

/** Answers whose time has come. */
function settle(open: Chat, now: number) {
  open.messages = open.messages.map((message) => {
    const ready = open.ready[message.id];
    // Leaves a message alone when nothing is prepared, its time is still ahead, or it is already
    // settled. An answer due exactly now is delivered.
    if (!ready || ready.at > now || message.status !== 'STATUS_IN_PROCESSING') return message;
    const { response, isFailed } = ready;
    return { ...message, response, status: isFailed ? 'STATUS_ERROR' : 'STATUS_DONE' };
  });
}

// Neither a new message nor a pin moves a chat in this list; clients get the timestamps to sort
// by.
chat.get('/chats', (context) =>
  context.json({
    items: own(context.var.world, context.var.customer).map(
      ({ id, name, pinnedTs, changedTs }): ChatRecord => ({ id, name, pinnedTs, changedTs }),
    ),
  }),
);

chat.delete('/chats', (context) => {
  const { world, customer } = context.var;
  const all = chatsOf(world);
  // The loop runs over the copy from own, so splicing the shared array skips no chat and leaves
  // those of other customers.
  for (const mine of own(world, customer)) all.splice(all.indexOf(mine), 1);
  return context.json({});
});

chat.get('/default-questions', (context) =>
  context.json({ items: suggestedQuestions.map((value) => ({ value })) }),
);

chat.post('/chat', async (context) => {
  const { world, customer } = context.var;
  const { message, fileNames } = await context.req.json<{
    message: string;
    fileNames?: string[];
  }>();
  // Checked before the chat is created, so a blank question leaves no empty chat behind.
  if (!message.trim()) return refuseField('message', 'Please write a question.');
  // A name over 40 characters is cut to 40 plus an ellipsis. The zero changedTs is a placeholder
  // that ask overwrites before the response goes out.
  const open: Chat = {
    id: newId(),
    owner: customer.user.userID,
    name: message.length > 40 ? `${message.slice(0, 40)}…` : message,
    pinnedTs: '0',
    changedTs: '0',
    messages: [],
    ready: {},
  };
  chatsOf(world).unshift(open);
  return context.json({ chatID: open.id, messageID: ask(context.var, open, message, fileNames) });
});

const unknownChat = () => refuse(404, 'This chat does not exist.');

chat.delete('/chat', (context) => {
  const { world, customer } = context.var;
  const found = own(world, customer).find(({ id }) => id === context.req.query('chatID'));
  if (!found) return unknownChat();
  // The index is found for certain, because own filtered this same array and nothing is awaited in
  // between.
  chatsOf(world).splice(chatsOf(world).indexOf(found), 1);
  return context.json({});
});

chat.post('/chat/pin', async (context) => {
  const { world, customer } = context.var;
  const { chatID, action } = await context.req.json<{ chatID: string; action: string }>();
  const found = own(world, customer).find(({ id }) => id === chatID);
  if (!found) return unknownChat();
  // '0' means not pinned. Any action other than ACTION_PIN unpins.
  found.pinnedTs = action === 'ACTION_PIN' ? String(Math.floor(world.now() / 1000)) : '0';
  return context.json({});
});

chat.post('/message', async (context) => {
  const { world, customer } = context.var;
  const { message, chatID, fileNames } = await context.req.json<{
    message: string;
    chatID: string;
    fileNames?: string[];
  }>();
  const found = own(world, customer).find(({ id }) => id === chatID);
  if (!found) return unknownChat();
  return context.json({ messageID: ask(context.var, found, message, fileNames) });
});

/**
 * Returns the chat along with the message, since deleting and resending change the chat too. A
 * missing messageID matches nothing, and the result is then undefined.
 */
function findMessage(world: World, customer: Customer, messageID?: string) {
  for (const open of own(world, customer)) {
    const message = open.messages.find(({ id }) => id === messageID);
    if (message) return { open, message };
  }
}

const unknownMessage = () => refuse(404, 'This message does not exist.');

chat.delete('/message', (context) => {
  const { world, customer } = context.var;
  const found = findMessage(world, customer, context.req.query('messageID'));
  if (!found) return unknownMessage();
  found.open.messages = found.open.messages.filter((item) => item !== found.message);
  return context.json({});
});

chat.post('/message/reaction', async (context) => {
  const { world, customer } = context.var;
  const { messageID, reaction } = await context.req.json<
    Pick<ChatMessage, 'reaction'> & { messageID: string }
  >();
  const found = findMessage(world, customer, messageID);
  if (!found) return unknownMessage();
  // Changes the stored message. The reaction survives settling, which copies the other fields.
  found.message.reaction = reaction;
  return context.json({});
});

chat.post('/message/resend', async (context) => {
  const { world, customer } = context.var;
  const { messageID } = await context.req.json<{ messageID: string }>();
  const found = findMessage(world, customer, messageID);
  if (!found) return unknownMessage();
  const { open, message } = found;
  // Without the return to processing, settle would pass this message by and the new answer would
  // not appear.
  Object.assign(message, { status: 'STATUS_IN_PROCESSING', response: '' });
  // Recomputed from the customer's present data. isFailed comes after the spread to override it,
  // so a question with "fail" in it succeeds when resent.
  open.ready[messageID] = {
    at: world.now() + world.switches.assistantMs,
    ...answerTo(message.message, message.fileNames, customer),
    isFailed: false,
  };
  return context.json({});
});

chat.get('/messages', (context) => {
  const { world, customer } = context.var;
  const found = own(world, customer).find(({ id }) => id === context.req.query('chatID'));
  if (!found) return unknownChat();
  // Must come before the slice, or answers already due would still be sent as in processing.
  settle(found, world.now());
  // Pages count from 1: page 2 of 20 takes items 20 to 39, and hasMore is true from 41 messages
  // on.
  const page = Number(context.req.query('page') ?? 1);
  const perPage = Number(context.req.query('perPage') ?? 20);
  return context.json({
    items: found.messages.slice((page - 1) * perPage, page * perPage),
    hasMore: found.messages.length > page * perPage,
  });
});

chatFiles.post('/file', async (context) => {
  const { file } = await context.req.parseBody();
  // parseBody gives plain text fields as strings, so the class is tested before the type is read.
  if (!(file instanceof File) || !file.type.startsWith('image/')) {
    return refuseField('file', 'Please choose a picture.');
  }
  // The leading user ID marks the owner for the download route, and the UUID keeps two uploads of
  // the same file name apart.
  const fileName = `${context.var.customer.user.userID}-${crypto.randomUUID()}-${file.name}`;
  photosOf(context.var.world).set(fileName, file);
  return context.json({ fileName });
});

chatFiles.get('/file', (context) => {
  const { world, customer } = context.var;
  const name = context.req.query('fileName') ?? '';
  const file = photosOf(world).get(name);
  // The dash belongs to the check: user 12 must not match a name that starts with "123-".
  if (!file || !name.startsWith(`${customer.user.userID}-`)) return refuse(404, 'No such photo.');
  return new Response(file, { headers: { 'Content-Type': file.type } });
});
