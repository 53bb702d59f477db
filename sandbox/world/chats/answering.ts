import { setTimeout as wait } from 'node:timers/promises';
import type { World } from '../world';
import { ANSWERS, type Answers } from './answers';
import { type ChatMessage, textOf } from './room';
import { answersOfStore } from './store-answers';
import { readWords } from './words';

/**
 * Customer service, the shops and a pilot answer by themselves, so that one person alone can try the
 * chat. They read first and answer a moment later: once, however many messages came meanwhile, and
 * never each other. Whoever is online as the pilot answers instead. Gives what ends it.
 */
export function startAnswering(
  { chats, accounts, stores }: Pick<World, 'chats' | 'accounts' | 'stores'>,
  isOnline: (userId: string) => boolean,
  { read, answer } = { read: 1200, answer: 1800 },
) {
  const answering = new Map([
    ...Object.entries(ANSWERS).map(([name, answers]) => {
      const account = accounts.find(({ nickname }) => nickname === name);
      return [String(account?.id ?? name), answers] as const;
    }),
    ...stores.map((store) => [String(store.id), answersOfStore(store)] as const),
  ]);
  const answersOf = (userId: string) => (isOnline(userId) ? undefined : answering.get(userId));
  /** What still waits for an answer, by the one who answers and the conversation. */
  const waiting = new Map<string, ChatMessage[]>();
  const lastSaid = new Map<string, { words: string; isQuoting: boolean }>();

  async function listen(userId: string, conversationID: string, message: ChatMessage) {
    const { from } = message;
    const answers = answersOf(userId);
    if (!answers || conversationID !== `C2C${from}` || answersOf(from)) return;
    const key = `${userId} ${conversationID}`;
    const messages = [...(waiting.get(key) ?? []), message];
    waiting.set(key, messages);
    const isNewest = () => waiting.get(key) === messages;

    await pause(read);
    if (!isNewest()) return;
    chats.setRead(userId, conversationID);
    await pause(answer);
    if (!isNewest()) return;
    waiting.delete(key);
    const before = lastSaid.get(key);
    const words = choose(answers, messages, before?.words);
    const question = messages.findLast((one) => /[?？吗呢]$/.test(textOf(one)));
    const quoted = answers.isQuoting && !before?.isQuoting ? question : undefined;
    lastSaid.set(key, { words, isQuoting: quoted !== undefined });
    const cloudCustomData = quoted && chats.quote(conversationID, quoted);
    chats.send(userId, conversationID, { ...readWords(words), cloudCustomData });
  }

  chats.on('message', listen);
  return () => {
    chats.off('message', listen);
    waiting.clear();
  };
}

/** A process that has nothing else to do ends meanwhile. */
const pause = (milliseconds: number) => wait(milliseconds, undefined, { ref: false });

/** Never what was said just before, where there are others. */
function choose({ rules, kinds, otherwise }: Answers, messages: ChatMessage[], before = '') {
  const text = messages.map(textOf).join('\n');
  const [, ...matching] = rules.find(([words]) => words.test(text)) ?? [undefined];
  const ofKind = messages.map(({ type }) => kinds[type]).findLast(Boolean);
  const fitting = matching.length > 0 ? matching : (ofKind ?? otherwise);
  return fitting[(fitting.indexOf(before) + 1) % fitting.length];
}
