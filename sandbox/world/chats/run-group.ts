/*
 * Carries out what a member does to a group, from editing its profile to leaving or ending it.
 * Each exported function first passes `enter`, which fetches the group, the room and the caller's
 * membership and checks the right. It then changes those shared objects in place, and tells the
 * members through events and tips. Whoever is acted upon comes from `findOther`, and both ways of
 * losing a single member end in `leave`. Requests are checked before the first change, so a
 * refused call leaves the group as it was.
 */
import {
  canIDeleteMember,
  canIDismissGroup,
  canILeaveGroup,
  canISetAdmin,
  canITransferOwner,
  canIUpdateBasicProfile,
  canIUpdateInviteOptions,
  canIUpdateJoinOptions,
} from '@/chat-kit/chat-setting/group-rights';
import type { GroupChanges } from '@/platform/im/relay-protocol';
import type { Chats } from './chats';
import type { Room } from './room';

/**
 * The `-?` makes every field of `GroupChanges` required here, so a new field doesn't compile until
 * somebody decides which right it needs.
 */
const EDITED: { [Field in keyof GroupChanges]-?: typeof canIUpdateBasicProfile } = {
  name: canIUpdateBasicProfile,
  notification: canIUpdateBasicProfile,
  joinOption: canIUpdateJoinOptions,
  inviteOption: canIUpdateInviteOptions,
};

const isOption = (value: string) => ['closed', 'approval', 'open'].includes(value);

/** All that follows fails for whoever the group's rules don't allow it, and reaches every member. */
export function updateGroup(chats: Chats, userId: string, groupId: string, changes: GroupChanges) {
  // Fields are checked at run time too: one that `EDITED` lacks, or one the role may not edit,
  // refuses the whole request before `Object.assign` can copy it.
  const { group, room } = enter(chats, userId, groupId, (role, type) =>
    Object.entries(changes).every(
      ([field, value]) =>
        Object.hasOwn(EDITED, field) &&
        EDITED[field as keyof GroupChanges](role, type) &&
        typeof value === 'string',
    ),
  );
  // A copy, because `group` itself is overwritten below; without it the comparisons with the old
  // name and notice would find no difference.
  const before = { ...group };
  // Fields left out of `changes` keep their present value, so the checks below work for a partial
  // edit as well.
  const { name, notification, joinOption, inviteOption } = { ...before, ...changes };
  if (!name.trim()) throw new Error('群名称不能为空');
  if (!isOption(joinOption) || !isOption(inviteOption)) throw new Error('没有这个选项');
  Object.assign(group, changes);
  tellGroup(chats, room);
  const who = chats.profileOf(userId, `GROUP${groupId}`).nick;
  if (name !== before.name) chats.sendTip(room, `${who}修改群名为“${name}”`);
  if (notification === before.notification) return;
  chats.sendTip(room, who + (notification ? `把群公告修改为“${notification}”` : '清空了群公告'));
}

export function setNameCard(chats: Chats, userId: string, groupId: string, nameCard: string) {
  const { membership, room } = enter(chats, userId, groupId, () => typeof nameCard === 'string');
  membership.nameCard = nameCard;
  tellGroup(chats, room, userId);
  chats.renameSender(room, userId);
}

export function setRole(
  chats: Chats,
  userId: string,
  groupId: string,
  memberId: string,
  role: 'admin' | 'member',
) {
  const { room } = enter(chats, userId, groupId, canISetAdmin);
  const member = findOther(room, memberId);
  // The type binds only compiled callers. A stray 'owner' would give the group a second one.
  if (role !== 'admin' && role !== 'member') throw new Error('没有这个角色');
  if (member.role === role) return;
  member.role = role;
  tellGroup(chats, room, memberId);
  const who = chats.profileOf(memberId, `GROUP${groupId}`).nick;
  chats.sendTip(room, who + (role === 'admin' ? '成为管理员' : '被撤销管理员'));
}

export function removeMembers(chats: Chats, userId: string, groupId: string, memberIds: string[]) {
  const { room } = enter(chats, userId, groupId, canIDeleteMember);
  // A set, so that an id given twice leaves only once and brings one tip.
  const ids = new Set(memberIds);
  if (ids.has(userId)) throw new Error('不能移出自己');
  // Everybody is looked up before anybody goes: with one stranger in the list, nobody is removed.
  for (const memberId of ids) findOther(room, memberId);
  for (const memberId of ids) leave(chats, room, memberId, '被踢出群组');
}

export function handOver(chats: Chats, userId: string, groupId: string, newOwnerId: string) {
  const { membership, room } = enter(chats, userId, groupId, canITransferOwner);
  const next = findOther(room, newOwnerId);
  // Both roles change before anyone is told, so no event goes out while the group has two owners
  // or none.
  membership.role = 'member';
  next.role = 'owner';
  tellGroup(chats, room, userId, newOwnerId);
  announceOwner(chats, room, newOwnerId);
}

/** Without an owner nobody could ever leave a work group again, so the next member takes over. */
export function quitGroup(chats: Chats, userId: string, groupId: string) {
  const { group, membership, room } = enter(chats, userId, groupId, canILeaveGroup);
  leave(chats, room, userId, '退出群组');
  // The seat is gone by now, but `membership` was taken before and still tells the role.
  if (membership.role !== 'owner') return;
  // A Map keeps the order of insertion, so this is the remaining member seated first, or undefined
  // when the room is empty.
  const [next] = room.seats.keys();
  if (!next) return chats.endGroup(group);
  findOther(room, next).role = 'owner';
  tellGroup(chats, room, next);
  announceOwner(chats, room, next);
}

export function dismissGroup(chats: Chats, userId: string, groupId: string) {
  const { group, room } = enter(chats, userId, groupId, canIDismissGroup);
  chats.endGroup(group);
  for (const memberId of room.seats.keys()) chats.emit('groupLeft', memberId, groupId);
}

function enter(
  chats: Chats,
  userId: string,
  groupId: string,
  isAllowed: (role: string, type: string) => boolean,
) {
  const entered = chats.enterGroup(userId, groupId);
  if (!isAllowed(entered.membership.role, entered.group.type)) throw new Error('没有权限');
  return entered;
}

/** Nobody changes or removes the owner, who only hands the group over. */
function findOther({ seats }: Room, memberId: string) {
  const membership = seats.get(memberId)?.membership;
  if (!membership) throw new Error('群里没有这个人');
  if (membership.role === 'owner') throw new Error('不能对群主操作');
  return membership;
}

function leave(chats: Chats, room: Room, memberId: string, how: string) {
  const groupId = room.group?.id ?? '';
  // Read while the member still has a seat, since the tip is sent after it's gone.
  const who = chats.profileOf(memberId, `GROUP${groupId}`).nick;
  room.seats.delete(memberId);
  chats.emit('groupLeft', memberId, groupId);
  for (const userId of room.seats.keys()) chats.emit('groupMemberLeft', userId, groupId, memberId);
  tellGroup(chats, room);
  // The name card goes too.
  chats.renameSender(room, memberId);
  chats.sendTip(room, who + how);
}

const announceOwner = (chats: Chats, room: Room, ownerId: string) =>
  chats.sendTip(room, `${chats.profileOf(ownerId, `GROUP${room.group?.id}`).nick}成为新的群主`);

/** Every member sees the group as it is now, and those members who have changed. */
function tellGroup(chats: Chats, { group, seats }: Room, ...changedIds: string[]) {
  if (!group) return;
  // Handing over in a group of three sends each member two `groupMember` events and one `group`,
  // nine in all.
  for (const userId of seats.keys()) {
    for (const id of changedIds) chats.emit('groupMember', userId, group.id, id);
    chats.emit('group', userId, group.id);
  }
}
