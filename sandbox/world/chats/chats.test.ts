/** @jest-environment node */
import { setTimeout as pause } from 'node:timers/promises';
import { toConversationRecord } from '../../vendors/im-records';
import type { Nickname } from '../people';
import { createWorld } from '../world';
import { startAnswering } from './answering';
import { textOf } from './room';
import { setNameCard } from './run-group';
import { readWords } from './words';

/**
 * All tests share this world and leave their messages in it. So they measure what is there first,
 * or mark it as read, before they count.
 */
const world = createWorld();
const { accounts, chats, ready, stores } = world;
/**
 * Accounts have bigint ids, while the chats work with strings.
 */
const idOf = (name: Nickname) => String(accounts.find(({ nickname }) => nickname === name)?.id);
const user = String(ready.user.id);
const pilot = String(ready.pilot.id);
/**
 * `GROUP` and the group's own id; `setNameCard` takes the id without the prefix.
 */
const riceGroup = 'GROUPgangji-rice';

test('only members see a group and get its messages', () => {
  const reached: string[] = [];
  // Called once for each person a message reaches, the sender included. This happens within
  // `send`, so the listener can go right after it.
  const note = (userId: string) => reached.push(userId);
  chats.on('message', note);
  chats.send(user, riceGroup, { text: '开饭了' });
  chats.off('message', note);
  const members = [user, pilot, idOf('巢湖飞防月娥'), idOf('云帆植保队')];
  expect(reached.sort()).toEqual(members.sort());

  const stranger = idOf('郭梅的稻虾田');
  expect(chats.listOf(stranger)).not.toContain(riceGroup);
  // Reading and sending are refused alike, as if the group didn't exist.
  expect(() => chats.pageOf(stranger, riceGroup)).toThrow('会话不存在');
  expect(() => chats.send(stranger, riceGroup, { text: '我也来' })).toThrow('会话不存在');
});

test('a deletion holds for one account, and only until the next message', () => {
  // One conversation seen from two sides: each names it after the other person.
  const [mine, theirs] = [`C2C${pilot}`, `C2C${user}`];
  const before = chats.pageOf(pilot, theirs);
  chats.delete(user, mine);
  expect(chats.listOf(user)).not.toContain(mine);
  expect(chats.pageOf(pilot, theirs)).toEqual(before);
  chats.send(pilot, theirs, { text: '到了' });
  expect(chats.listOf(user)).toContain(mine);
  // The conversation is back, but what came before the deletion stays away.
  expect(chats.pageOf(user, mine).messages.map(textOf)).toEqual(['到了']);
});

test('a deleted group stays away when a member gets another name', () => {
  // A new message makes sure that the user has the group in the list before deleting it.
  chats.send(pilot, riceGroup, { text: '到了' });
  chats.delete(user, riceGroup);
  const shown: string[] = [];
  const note = (userId: string) => shown.push(userId);
  chats.on('conversation', note);
  // Changes how the group looks to its members without a new message, so it mustn't bring the
  // group back for those who deleted it.
  setNameCard(chats, pilot, 'gangji-rice', '陈默');
  chats.off('conversation', note);
  expect(shown).toContain(pilot);
  expect(shown).not.toContain(user);
});

test('whom a text names is mentioned until they have read it', () => {
  const mentions = (userId: string) =>
    chats.look(userId, riceGroup).unread.map((one) => one.mentions);
  // Earlier tests have left messages in the group; from here on only the next one is unread.
  chats.setRead(user, riceGroup);
  chats.setRead(pilot, riceGroup);
  chats.send(idOf('云帆植保队'), riceGroup, { text: '@飞手陈默 水车到了，@所有人 吃饭' });
  // One message can mention somebody twice over, by name and as part of everybody.
  expect(mentions(pilot)).toEqual([['all', pilot]]);
  chats.setRead(pilot, riceGroup);
  expect(mentions(pilot)).toEqual([]);
  // The pilot's reading leaves the user's count alone.
  expect(mentions(user)).toHaveLength(1);
});

test('what was taken back is in no answer to it either, and mentions nobody', () => {
  const { id } = chats.send(user, riceGroup, { text: '@飞手陈默 密码是 1234' });
  // An answer carries its own copy of the quoted text, so taking back the original isn't enough to
  // make the words disappear.
  const messageReply = { messageID: id, messageType: 1, messageText: '密码是 1234' };
  const cloudCustomData = JSON.stringify({ messageReply });
  chats.send(pilot, riceGroup, { text: '好', cloudCustomData });
  // Noted before the message is taken back, so that `changesOf` has to report what that changes.
  const { version } = chats.look(user, riceGroup).last ?? { version: 0 };
  chats.revoke(user, riceGroup, id);
  // Written before, but it had no line.
  chats.send(pilot, riceGroup, { text: '记住了', cloudCustomData });
  // Both ways to read are checked: what changed since a version, and the page as a whole.
  for (const seen of [
    chats.changesOf(pilot, riceGroup, version),
    chats.pageOf(pilot, riceGroup).messages,
  ]) {
    // The message keeps its place in the list; only its words are gone.
    expect(seen?.map((one) => one.id)).toContain(id);
    expect(JSON.stringify(seen)).not.toContain('1234');
  }
  const { groupAtInfoList } = toConversationRecord(chats, pilot, riceGroup, '');
  expect(groupAtInfoList).toEqual([]);
});

test('what somebody has deleted is in no answer that they see, while others still read it', () => {
  const [mine, theirs] = [`C2C${pilot}`, `C2C${user}`];
  const secret = chats.send(pilot, theirs, { text: '密码是 1234' });
  const cloudCustomData = chats.quote(theirs, secret);
  // This version is that of the answer itself. If the answer turns up among later changes, the
  // deletion of the quoted message has put it there.
  const { version } = chats.send(pilot, theirs, { text: '记住了吗', cloudCustomData });
  chats.deleteMessage(user, mine, secret.id);
  const changes = chats.changesOf(user, mine, version);
  expect(changes?.map(textOf)).toContain('记住了吗');
  // With the conversation emptied, the answer sent next is the only message on the user's page.
  chats.delete(user, mine);
  chats.send(user, mine, { text: '忘了', cloudCustomData });
  const [answer] = chats.pageOf(user, mine).messages;
  const isTold = expect.stringContaining('"isDeleted":true');
  for (const seen of [changes?.find((one) => textOf(one) === '记住了吗'), answer]) {
    expect(seen?.cloudCustomData).toEqual(isTold);
    expect(seen?.cloudCustomData).not.toContain('1234');
  }
  // The last two messages on the pilot's side are the same two answers, with their quotes
  // untouched.
  const [first, second] = chats.pageOf(pilot, theirs).messages.slice(-2);
  expect([first.cloudCustomData, second.cloudCustomData]).toEqual([
    cloudCustomData,
    cloudCustomData,
  ]);
});

test('a deleted message no longer waits to be read', () => {
  // Clears what was unread, so that the list at the end can only hold the new message.
  chats.setRead(user, `C2C${pilot}`);
  const { id } = chats.send(pilot, `C2C${user}`, { text: '算了' });
  chats.deleteMessage(user, `C2C${pilot}`, id);
  expect(chats.look(user, `C2C${pilot}`).unread).toEqual([]);
});

describe('who answers by themselves', () => {
  const helper = 'C2Cservice';
  const ask = (text: string) => chats.send(user, helper, { text });
  const said = () => chats.pageOf(user, helper).messages.map((one) => [one.from, textOf(one)]);
  // Asked anew for each message, so a test can let somebody come online while the answering runs.
  const online = new Set<string>();
  let stop: () => void;

  beforeEach(() => {
    // With 20 ms for each wait, messages are read after about 20 ms and answered after about 40.
    stop = startAnswering(world, (id) => online.has(id), { read: 20, answer: 20 });
  });
  afterEach(() => {
    // Otherwise the listeners of earlier tests would go on answering in the shared world.
    stop();
    online.clear();
  });

  test('reads first and answers once, in other words the next time', async () => {
    ask('你好');
    // Joins the greeting while that still waits, and starts the wait again. Both are then answered
    // together, and the rule for invoices comes before the one for greetings.
    ask('发票怎么开？');
    const asked = said().length;
    // Falls between the two waits: the messages are read, but nothing has been said yet.
    await pause(30);
    const { last, peerReadUpTo } = chats.look(user, helper);
    expect(peerReadUpTo).toBe(last?.sequence);
    expect(said()).toHaveLength(asked);
    await pause(100);
    expect(said().slice(asked)).toEqual([['service', expect.stringMatching(/开票|发票/)]]);
    ask('发票呢？');
    await pause(100);
    // The one left out in the middle is the user's second question.
    const [first, , second] = said().slice(asked);
    expect(second).toEqual(['service', expect.stringMatching(/开票|发票/)]);
    expect(second).not.toEqual(first);
  });

  test('a pilot answers each kind of message, and quotes every other question', async () => {
    const crew = idOf('云帆植保队');
    const answerTo = async (words: string) => {
      chats.send(user, `C2C${crew}`, readWords(words));
      await pause(100);
      const { type, payload, cloudCustomData } =
        chats.pageOf(user, `C2C${crew}`).messages.at(-1) ?? {};
      return { type, payload, quoted: cloudCustomData && JSON.parse(cloudCustomData).messageReply };
    };
    // A picture has no text for the rules, so the answer comes from `kinds`.
    expect(await answerTo('【图片】')).toMatchObject({
      payload: { text: expect.stringContaining('好飞') },
    });
    expect(await answerTo('明天几点到？')).toMatchObject({
      payload: { text: expect.stringContaining('六点') },
      quoted: { messageType: 1, messageText: '明天几点到？' },
    });
    // Also a question, but the answer before it had a quote, so this one goes without.
    expect(await answerTo('多少钱？')).toMatchObject({ type: 'text', quoted: '' });
    // A quote would be due again, yet the text doesn't end like a question. The rule for photos
    // sends a picture.
    expect(await answerTo('地里怎么样，拍给我看看')).toMatchObject({ type: 'image', quoted: '' });
  });

  test('a shop answers under its own name and logo, with its own facts', async () => {
    // The shops wait side by side, so one pause is enough for all of them.
    for (const { id } of stores) chats.send(user, `C2C${id}`, { text: '你们在哪里？' });
    await pause(100);
    for (const { id, name, address } of stores) {
      expect(toConversationRecord(chats, user, `C2C${id}`, '')).toMatchObject({
        unreadCount: 1,
        userProfile: { nick: name, avatar: `stores/${id}.svg` },
        lastMessage: { payload: { text: expect.stringContaining(address) } },
      });
    }
  });

  test('leaves alone what another one of them says, and everything after the end', async () => {
    const crew = idOf('云帆植保队');
    // Both sides answer by themselves here, so the service keeps silent; otherwise the two could
    // go on forever.
    chats.send(crew, helper, { text: '你好' });
    ask('在吗');
    // The question is already waiting. Stopping empties the list of what waits, so the pending
    // answer finds itself outdated and gives up.
    stop();
    const asked = said().length;
    await pause(100);
    expect(chats.pageOf(crew, helper).messages).toHaveLength(1);
    expect(said()).toHaveLength(asked);
  });

  test('leaves the word to whoever is online as the pilot, and answers them too', async () => {
    const crew = idOf('云帆植保队');
    // Being online counts in both directions: nobody answers in the pilot's place, and the service
    // treats the pilot as a person.
    online.add(crew);
    chats.send(user, `C2C${crew}`, { text: '在吗' });
    chats.send(crew, helper, { text: '你好' });
    await pause(100);
    expect(chats.pageOf(user, `C2C${crew}`).messages.at(-1)?.from).toBe(user);
    expect(chats.pageOf(crew, helper).messages.at(-1)?.from).toBe('service');
  });
});
