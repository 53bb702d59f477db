/*
 * Fills empty chats with the groups and conversations that exist at the start. Groups get their
 * rooms first, since a message to a group is refused until its room and the sender's seat are
 * there. Then the lines of the talks are replayed by time, so that sequences grow with the times,
 * and last come pins, mutes and marks.
 */
import { TYPES } from '@/platform/im/types';
import type { Account } from '../people';
import type { Chats } from './chats';
import { FIRST_GROUPS } from './groups';
import { OFFICIALS } from './officials';
import { type Line, readTalks } from './read-talks';
import type { SeenMessage } from './room';
import { VILLAGERS } from './villagers';
import { readWords } from './words';

/** What the ready accounts have made of their conversations. */
const HABITS = [
  {
    who: '禾丰农场老许',
    pinned: ['飞手陈默'],
    muted: ['活动通知', '合肥飞防互助群'],
    markedUnread: ['晓燕航拍测绘'],
  },
  {
    who: '飞手陈默',
    pinned: ['茶山吊运队'],
    muted: ['活动通知'],
    markedUnread: ['云帆植保队'],
  },
];

/** What people have written to each other by the time the services start. */
export function sendFirstMessages(chats: Chats, accounts: readonly Account[]) {
  // Where two share a name the later entry wins, so a villager would hide an account.
  const ids = new Map([
    ...accounts.map(({ id, nickname }) => [nickname, String(id)] as const),
    ...[...OFFICIALS, ...VILLAGERS].map(([id, { nick }]) => [nick, id] as const),
  ]);
  function idOf(name: string) {
    const id = ids.get(name);
    if (!id) throw new Error(`A talk names somebody unknown: ${name}`);
    return id;
  }
  const groups = new Map(FIRST_GROUPS.map((group) => [group.name, group]));
  const chatWith = (name: string) =>
    groups.has(name) ? `GROUP${groups.get(name)?.id}` : `C2C${idOf(name)}`;

  for (const { members, others = [], ...group } of FIRST_GROUPS) {
    chats.addGroup(
      { ...group, avatar: `groups/${group.id}.svg` },
      new Map([
        ...members.map(([name, role, nameCard = '']) => [idOf(name), { role, nameCard }] as const),
        ...others.map((id) => [id, { role: 'member', nameCard: '' }] as const),
      ]),
    );
  }
  const said: [Line, SeenMessage][] = [];
  for (const line of readTalks()) {
    const { circle, time, from, words, quoted, isRevoked, unreadBy } = line;
    // Seen from one of two it is the other's C2C conversation; a group's circle holds just its
    // name, which differs from each speaker's and so is found for everyone.
    const chatOf = (name: string) => chatWith(circle.find((other) => other !== name) ?? name);
    const cloudCustomData = quoted && chats.quote(chatOf(from), findSaid(said, circle, quoted));
    const message = { ...readWords(words), time, cloudCustomData };
    const sent = chats.send(idOf(from), chatOf(from), message);
    // `sent` is a copy from before this, so a later line can still quote it; `send` then blanks
    // the quoted words.
    if (isRevoked) chats.revoke(idOf(from), chatOf(from), sent.id);
    said.push([line, sent]);
    const members = groups.get(circle[0])?.members.map(([name]) => name) ?? circle;
    for (const name of members) {
      // Reads up to the newest message, so whoever isn't named here has also read what earlier
      // lines left unread. A group's `others` aren't among `members` and read nothing.
      if (!unreadBy.includes(name)) chats.setRead(idOf(name), chatOf(name));
    }
  }
  for (const { who, pinned, muted, markedUnread } of HABITS) {
    const userId = idOf(who);
    for (const name of pinned) chats.setPinned(userId, chatWith(name), true);
    for (const name of muted) chats.setMuted(userId, chatWith(name), true);
    for (const name of markedUnread) {
      chats.setMark(userId, chatWith(name), TYPES.CONV_MARK_TYPE_UNREAD, true);
    }
  }
}

/**
 * The latest match wins. Circles are compared as joined text, so the same two names in another
 * order don't match.
 */
function findSaid(said: [Line, SeenMessage][], circle: string[], quoted: string) {
  const isMeant = ([line]: [Line, SeenMessage]) =>
    String(line.circle) === String(circle) && line.words.includes(quoted);
  const found = said.findLast(isMeant);
  if (!found) throw new Error(`A talk quotes what nobody has said: ${quoted}`);
  return found[1];
}
