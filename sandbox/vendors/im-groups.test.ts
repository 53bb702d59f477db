/** @jest-environment-options {"customExportConditions": ["node"]} */
import { waitFor } from '@testing-library/react';
import {
  StoreName,
  TUIChatService,
  TUIConversationService,
  TUIGroupService,
  TUILogin,
  TUIStore,
  TYPES,
} from '@/platform/im';
import { relay } from '@/platform/im/relay';
import { GROUP_RIGHTS, type GroupRule } from '@/test/group-rights-cases';
import type { Sandbox } from '../server';
import { logIntoChat } from '../test/log-into-chat';
import { startServices } from '../test/start-services';
import type { ChatGroup, Membership } from '../world/chats/groups';
import { textOf } from '../world/chats/room';
import { quitGroup, removeMembers, setNameCard, updateGroup } from '../world/chats/run-group';

/**
 * One sandbox and one client serve the tests in turn, so the conversation list and the world carry
 * over from one test to the next. Tests keep apart by founding a group of their own.
 */
let services: Sandbox;
let me: string;
const [peer, third] = ['villager-1', 'villager-2'];
let count = 0;

/** A new group in which this account has the role. */
function found(role: Membership['role'], type: ChatGroup['type']) {
  // Counting up first makes the ids group-1, group-2 and so on, so no group of an earlier test is
  // met again.
  count += 1;
  const id = `group-${count}`;
  const is = (other: Membership['role']) => ({ role: other, nameCard: '' });
  // The group goes straight into the world, so any role can be had without calls leading up to it.
  // There is exactly one owner: for 'admin' the roles are admin, owner, member, and for 'owner'
  // they are owner, member, member. The order of the seats counts too, as the test on leaving
  // owners shows.
  services.world.chats.addGroup(
    {
      id,
      name: '旧名',
      avatar: '',
      type,
      notification: '',
      joinOption: 'closed',
      inviteOption: 'closed',
    },
    new Map([
      [me, is(role)],
      [peer, is(role === 'owner' ? 'member' : 'owner')],
      [third, is('member')],
    ]),
  );
  return id;
}

/**
 * The readers below look at whatever is current in the store, so a test has to call this before
 * them.
 */
async function open(groupID: string) {
  await TUIConversationService.switchConversation(TYPES.CONV_GROUP + groupID);
  await TUIGroupService.switchGroup(groupID);
}

const group = () => TUIStore.getData(StoreName.GRP, 'currentGroup');
/**
 * The own nick is replaced, so that expectations don't depend on how the account is called.
 */
const members = () =>
  TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')?.map(({ userID, nick, role }) => [
    userID === me ? '我' : nick,
    role,
  ]);
const messages = () => TUIStore.getData(StoreName.CHAT, 'messageList') ?? [];
const tips = () =>
  messages()
    .filter(({ type }) => type === TYPES.MSG_GRP_TIP)
    .map(({ payload }) => (payload as { text: string }).text);
/**
 * Without a list this is undefined rather than false, so waiting for false can't succeed merely
 * because nothing has loaded.
 */
const isListed = (groupID: string) =>
  TUIStore.getData(StoreName.CONV, 'conversationList')?.some(
    ({ conversationID }) => conversationID === TYPES.CONV_GROUP + groupID,
  );

beforeAll(async () => {
  services = await startServices();
  // Chat ids are strings, and members() compares them with ===.
  me = String(services.world.ready.user.id);
  await logIntoChat(services, 'user');
});

afterAll(async () => {
  // The client leaves while there is still a service to leave.
  await TUILogin.logout();
  await services.close();
});

/**
 * One sample call for each right; the Record type makes a rule without a call fail to compile.
 * Where a call needs a target it is the third account, a plain member in each founded group, so
 * that the owner's protection doesn't mix with the question of rights.
 */
const CALLS: Record<GroupRule, (groupID: string) => Promise<unknown>> = {
  canIUpdateBasicProfile: (groupID) =>
    TUIGroupService.updateGroupProfile({ groupID, name: '新名', notification: '六点集合' }),
  canIUpdateJoinOptions: (groupID) =>
    TUIGroupService.updateGroupProfile({ groupID, joinOption: 'open' }),
  canIUpdateInviteOptions: (groupID) =>
    TUIGroupService.updateGroupProfile({ groupID, inviteOption: 'open' }),
  canIDismissGroup: (groupID) => TUIGroupService.dismissGroup(groupID),
  canILeaveGroup: (groupID) => TUIGroupService.quitGroup(groupID),
  canITransferOwner: (groupID) => TUIGroupService.changeGroupOwner({ groupID, newOwnerID: third }),
  canISetAdmin: (groupID) =>
    TUIGroupService.setGroupMemberRole({ groupID, userID: third, role: 'admin' }),
  canIDeleteMember: (groupID) =>
    TUIGroupService.deleteGroupMember({ groupID, userIDList: [third] }),
};

test('the service allows each role in each group exactly what the app offers', async () => {
  // Rules without a group type can't be tried on a group and drop out. Setting the type again
  // narrows it for the compiler.
  const cases = GROUP_RIGHTS.flatMap((one) => (one.type ? [{ ...one, type: one.type }] : []));
  const results = [];
  for (const { rule, role, type } of cases) {
    // Each case has a fresh group, since a call that succeeds, such as a dismissal, would spoil
    // the next case.
    const answer = CALLS[rule](found(role, type));
    // Success gives true and the refusal '没有权限' gives false. Any other error gives its own
    // message, which equals neither, so a call that fails for a wrong reason shows up in the
    // comparison with its text.
    const isAllowed = await answer.then(
      () => true,
      ({ message }) => message !== '没有权限' && message,
    );
    results.push({ rule, role, type, isAllowed });
  }
  expect(results).toEqual(cases);
});

test('nobody can do anything to the owner, whose place is only handed over', async () => {
  const groupID = found('admin', TYPES.GRP_PUBLIC);
  // The third account could be removed, the peer as owner can't. Three members afterwards prove
  // that the list is refused as a whole and not worked through up to the owner.
  const removal = TUIGroupService.deleteGroupMember({ groupID, userIDList: [third, peer] });
  await expect(removal).rejects.toThrow('不能对群主操作');
  await open(groupID);
  expect(members()).toHaveLength(3);

  const own = found('owner', TYPES.GRP_PUBLIC);
  // Even the owner can't step down by a change of role, which would leave the group without one.
  const change = { groupID: own, userID: me, role: 'member' } as const;
  await expect(TUIGroupService.setGroupMemberRole(change)).rejects.toThrow('不能对群主操作');
  await open(own);
  await TUIGroupService.changeGroupOwner({ groupID: own, newOwnerID: third });
  expect(group()?.selfInfo.role).toBe('member');
  expect(members()?.map(([, role]) => role)).toEqual(['member', 'member', 'owner']);
});

// The "__proto__" row is parsed from JSON because in an object literal that key would set the
// prototype, and spreading would then leave nothing to send.
test.each([
  ['an unknown option', 'updateGroupProfile', { joinOption: 'free' }],
  ['no option', 'updateGroupProfile', { name: '新名', inviteOption: null }],
  ['a name that is none', 'updateGroupProfile', { name: { length: 1 } }],
  ['an empty name', 'updateGroupProfile', { name: ' ', notification: '六点集合' }],
  ["an object's own fields", 'updateGroupProfile', JSON.parse('{"__proto__":{"name":"新名"}}')],
  ['a name card that is none', 'setGroupMemberNameCard', { nameCard: 5 }],
  ['a second owner', 'setGroupMemberRole', { userID: third, role: 'owner' }],
  ['the removal of a stranger', 'deleteGroupMember', { userIDList: [third, '__proto__'] }],
  ['the removal of no list', 'deleteGroupMember', { userIDList: third }],
  ['a stranger as the owner', 'changeGroupOwner', { newOwnerID: 'villager-9' }],
] as const)('%s is refused, and nothing of it done', async (_name, call, odd) => {
  const groupID = found('owner', TYPES.GRP_PUBLIC);
  // Several rows join a good value to a bad one, such as a new name to an inviteOption of null.
  // The state from before shows whether the good half was applied ahead of the refusal. The calls
  // go through the relay directly, since the types of the chat services don't admit such values.
  const before = await relay.call('openGroup', { groupID });
  await expect(relay.call(call, { groupID, ...odd } as never)).rejects.toThrow();
  expect(await relay.call('openGroup', { groupID })).toEqual(before);
});

test('who is named twice is removed once', async () => {
  const groupID = found('owner', TYPES.GRP_PUBLIC);
  await open(groupID);
  await TUIGroupService.deleteGroupMember({ groupID, userIDList: [third, third] });
  // Tips arrive as events of their own, so they may come after the answer to the call. Of three
  // members two are left, with one tip and not two.
  await waitFor(() => expect(tips()).toHaveLength(1));
  expect(members()).toHaveLength(2);
});

test('what others change shows at once, and as a tip', async () => {
  const { chats } = services.world;
  const groupID = found('member', TYPES.GRP_WORK);
  const conversationID = TYPES.CONV_GROUP + groupID;
  chats.send(peer, conversationID, { text: '在吗' });
  // This card is set before the message, so that the name over the message can be seen to fall
  // back once the member is removed.
  setNameCard(chats, third, groupID, '阿力 · 山腰');
  chats.send(third, conversationID, { text: '在' });
  await open(groupID);
  updateGroup(chats, peer, groupID, { name: '茶山吊运' });
  setNameCard(chats, peer, groupID, '汪哥 · 起吊点');
  removeMembers(chats, peer, groupID, [third]);
  // The removal is the last of the three changes, so once the count has gone from 3 to 2 the new
  // name and the card must have arrived as well.
  await waitFor(() => expect(group()?.memberCount).toBe(2));
  expect(group()?.name).toBe('茶山吊运');
  expect(members()).toEqual([
    ['我', 'member'],
    ['汪哥 · 起吊点', 'owner'],
  ]);
  // Three changes make two tips: the name card leaves none.
  await waitFor(() => expect(tips()).toHaveLength(2));
  expect(tips()[0]).toMatch(/修改群名为“茶山吊运”$/);
  const nameOver = (text: string) => messages().find((one) => textOf(one) === text)?.nick;
  expect(nameOver('在吗')).toBe('汪哥 · 起吊点');
  // With the member went the name card.
  expect(nameOver('在')).toBe(chats.profileOf(third).nick);
  // The unread 2 are '在吗' and '在'; with the tips counted it would be 4.
  const conversation = TUIStore.getConversationModel(conversationID);
  expect(conversation?.getShowName()).toBe('茶山吊运');
  // Tips don't wait to be read.
  expect(conversation?.unreadCount).toBe(2);
});

test('members who change or leave while more of them load are not brought back', async () => {
  const { chats } = services.world;
  const groupID = 'hefei-growers';
  await open(groupID);
  const ids = () =>
    TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')?.map(({ userID }) => userID);

  // Not awaited yet, so that the name card changes while the page is on its way. The page must not
  // put the old name back.
  const page = TUIGroupService.getGroupMemberList({ groupID });
  setNameCard(chats, peer, groupID, '养蜂的');
  await page;
  expect(ids()).toHaveLength(100);
  expect(members()).toContainEqual(['养蜂的', 'member']);

  const latePage = TUIGroupService.getGroupMemberList({ groupID });
  removeMembers(chats, me, groupID, [third]);
  await latePage;
  // Pages are asked for by offset, and the removal moves later members up by one. Comparing the
  // full list with the world's seats, order included, would show a member skipped, doubled or
  // brought back.
  await TUIGroupService.getGroupMemberList({ groupID });
  expect(ids()).toEqual([...chats.enterGroup(me, groupID).room.seats.keys()]);
});

test('a work group whose owner leaves belongs to the next member', async () => {
  const { chats } = services.world;
  const groupID = found('member', TYPES.GRP_WORK);
  await open(groupID);
  quitGroup(chats, peer, groupID);
  await waitFor(() => expect(group()?.selfInfo.role).toBe('owner'));
  await TUIGroupService.quitGroup(groupID);
  expect(chats.enterGroup(third, groupID).membership.role).toBe('owner');
  // The last member leaves, and after that the group can't be entered.
  quitGroup(chats, third, groupID);
  expect(() => chats.enterGroup(third, groupID)).toThrow();
});

test('who is no longer in a group loses it from the list, and can say nothing there', async () => {
  const { chats } = services.world;
  const groupID = found('member', TYPES.GRP_PUBLIC);
  // The message brings the group into the list, so that its later absence means something.
  chats.send(peer, TYPES.CONV_GROUP + groupID, { text: '都到了吗' });
  await waitFor(() => expect(isListed(groupID)).toBe(true));
  await open(groupID);
  removeMembers(chats, peer, groupID, [me]);
  await waitFor(() => expect(isListed(groupID)).toBe(false));
  // The call itself doesn't reject; the refusal shows in the status of the message, which stays on
  // screen below the earlier one.
  await TUIChatService.sendTextMessage({ payload: { text: '到了' } });
  expect(messages().map((one) => [textOf(one), one.status])).toEqual([
    ['都到了吗', 'success'],
    ['到了', 'fail'],
  ]);
});

test('a cleared history is gone for one member alone, and the group stays in its place', async () => {
  const { chats } = services.world;
  const groupID = found('member', TYPES.GRP_PUBLIC);
  const conversationID = TYPES.CONV_GROUP + groupID;
  chats.send(peer, conversationID, { text: '一' });
  chats.send(peer, conversationID, { text: '二' });
  await waitFor(() => expect(isListed(groupID)).toBe(true));
  await open(groupID);
  expect(messages()).toHaveLength(2);
  await TUIChatService.clearHistoryMessage(conversationID);
  expect(messages()).toEqual([]);
  const ids = () =>
    TUIStore.getData(StoreName.CONV, 'conversationList')?.map((one) => one.conversationID);
  // A group without a last message could easily sink in an order by time, so its place is noted
  // here and compared after a new login.
  const place = ids()?.indexOf(conversationID);
  expect(TUIStore.getConversationModel(conversationID)).toMatchObject({ unreadCount: 0 });
  expect(TUIStore.getConversationModel(conversationID)?.lastMessage).toBeUndefined();
  expect(chats.pageOf(peer, conversationID).messages).toHaveLength(2);

  // Logging in anew makes the client load its list from the service, so the place can't come from
  // what it remembered.
  await TUILogin.logout();
  await logIntoChat(services, 'user');
  expect(ids()?.indexOf(conversationID)).toBe(place);
});
