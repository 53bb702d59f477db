/*
 * Drives the settings page by its visible texts and roles, with the store as the incoming side and
 * spied service calls as the outgoing one. open writes the group to the store before it mounts the
 * page; whatever the service would report later is played by further store updates inside act. The
 * spies answer but change nothing in the store, so a test that still sees the old value after a
 * press checks that the page waits for a report. Before each test the answers, the own profile,
 * the members and the conversation are set anew.
 */
import { act, render, screen, waitFor, within } from '@testing-library/react';
import {
  type GroupMember,
  type GroupProfile,
  StoreName,
  TUIChatEngine,
  TUIChatService,
  TUIGroupService,
  TUIStore,
} from '@/platform/im';
import { leaveGroup } from '@/platform/im/current-group';
import { fakeConversation } from '@/test/fake-conversation';
import { fakeGroup } from '@/test/fake-group';
import { heedsPresses, press, pressText, type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { selectChinese } from '../core/select-chinese';
import { ChatSetting } from './chat-setting';

/**
 * The prefix "mock" lets the hoisted jest.mock factory refer to this variable. The hook reads it
 * at each call, so a new path counts from the next render on.
 */
let mockPath = '/';
jest.mock('expo-router', () => ({ usePathname: () => mockPath }));

selectChinese();
// Makes 'me' the person at the screen, whom the member rows are compared with. It outlives the
// beforeEach, since clearAllMocks drops recorded calls and keeps implementations.
jest.spyOn(TUIChatEngine, 'getMyUserID').mockReturnValue('me');
const navigateToConversationList = jest.fn();

/**
 * The keys are the names that sent reports, and the table of the irreversible actions picks its
 * spy by them.
 */
const calls = {
  updateGroupProfile: jest.spyOn(TUIGroupService, 'updateGroupProfile'),
  setGroupMemberNameCard: jest.spyOn(TUIGroupService, 'setGroupMemberNameCard'),
  setGroupMemberRole: jest.spyOn(TUIGroupService, 'setGroupMemberRole'),
  deleteGroupMember: jest.spyOn(TUIGroupService, 'deleteGroupMember'),
  changeGroupOwner: jest.spyOn(TUIGroupService, 'changeGroupOwner'),
  quitGroup: jest.spyOn(TUIGroupService, 'quitGroup'),
  dismissGroup: jest.spyOn(TUIGroupService, 'dismissGroup'),
  clearHistoryMessage: jest.spyOn(TUIChatService, 'clearHistoryMessage'),
};
/**
 * Lists the first argument of each call, grouped by spy in the order of the keys above and not by
 * time. An expected updateGroupProfile therefore stands before setGroupMemberNameCard, whichever
 * was called first.
 */
const sent = () =>
  Object.entries(calls).flatMap(([name, { mock }]) => mock.calls.map(([data]) => [name, data]));

/**
 * The nick is the ID in capitals, so member 'b' is looked up on the screen as B.
 */
const member = (userID: string, role: GroupMember['role'] = 'member') => ({
  userID,
  nick: userID.toUpperCase(),
  avatar: '',
  role,
});
const setMembers = (...members: GroupMember[]) =>
  TUIStore.update(StoreName.GRP, 'currentGroupMemberList', members);
/**
 * Writes ID and profile together because GroupSetting reads both: with an ID of '' it would show
 * the way back to the list, whatever the profile holds.
 */
function setGroup(changes: Parameters<typeof fakeGroup>[0]) {
  const group = fakeGroup(changes);
  TUIStore.update(StoreName.GRP, 'currentGroupID', group.groupID);
  TUIStore.update(StoreName.GRP, 'currentGroup', group);
}

/**
 * The store is filled before the render, so the first render already has the group. The wrapper is
 * there for useSafeAreaInsets, which the page calls.
 */
function open(group: Parameters<typeof fakeGroup>[0]) {
  setGroup(group);
  render(
    <ChatSetting
      navigateBack={() => {}}
      navigateToChat={() => {}}
      navigateToConversationList={navigateToConversationList}
    />,
    { wrapper: SafeArea },
  );
}

/**
 * A label wins over the text content, as a row's label also carries the role, like 'B，管理员'.
 * Nameless elements and those that close something are left out.
 */
const names = (role: string) =>
  screen
    .queryAllByRole(role)
    .map((one) => one.getAttribute('aria-label') ?? one.textContent)
    .filter((name) => name && !name.startsWith('关闭'));
/**
 * queryByText throws when several elements match, so this also demands that the text stands on the
 * screen no more than once.
 */
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.clearAllMocks();
  // Brings success back after a test has put a rejection or a pending promise in its place.
  for (const call of Object.values(calls)) call.mockResolvedValue(undefined);
  TUIStore.update(StoreName.USER, 'userProfile', member('me'));
  TUIStore.update(StoreName.GRP, 'isCompleted', true);
  setMembers(member('me'), member('a', 'owner'), member('b', 'admin'), member('c'));
  TUIStore.update(
    StoreName.CONV,
    'currentConversation',
    fakeConversation('wheat', { conversationID: 'GROUPwheat', type: 'GROUP' }),
  );
});

test.each<[GroupMember['role'], GroupProfile['type'], string]>([
  ['owner', '公开群', '解散该群、转让群主'],
  ['owner', 'Work', '转让群主、退出群聊'],
  ['owner', '直播群', '解散该群'],
  ['admin', 'Meeting', '退出群聊'],
  ['member', '社群', '退出群聊'],
  ['admin', 'Work', ''],
])('%s of a group of the type %s can: clear the history, %s', (role, groupType, others) => {
  open({ role, type: groupType });
  // The filter keeps the order of this array, so the comparison says nothing about the order on
  // the page. An empty third column is dropped before joining: an admin of a Work group is
  // expected to see just '清除聊天记录', without a trailing separator.
  const all = ['清除聊天记录', '解散该群', '转让群主', '退出群聊'];
  const shown = all.filter((name) => isShown(name));
  expect(shown.join('、')).toBe(['清除聊天记录', others].filter(Boolean).join('、'));
});

test('a plain member reads what the others can change', async () => {
  open({ notification: '' });
  expect(screen.queryByRole('button', { name: '水稻飞防' })).toBeNull();
  expect(screen.queryByRole('button', { name: /加群方式/ })).toBeNull();
  expect(isShown('管理员审批')).toBe(true);
  // The notice opens for reading even without the right to change it: the text then stands in the
  // row and in what was opened, hence two matches and no textbox.
  await pressText('暂无群公告。');
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(screen.getAllByText('暂无群公告。')).toHaveLength(2);
});

test('a new name and a new notice go out as they were typed', async () => {
  // In a Work group a plain member may change the name and the notice too, so no role is needed
  // here.
  open({ type: 'Work' });
  await pressText('水稻飞防');
  type('修改群名称', ' 果园飞防 ');
  await pressText('确定');
  // Until the service says so, it is the old one.
  expect(isShown('水稻飞防')).toBe(true);

  // From here on updates fail. The empty notice must still be sent, as emptying it is a valid
  // change, and the editor must close with the old notice left in the row.
  calls.updateGroupProfile.mockRejectedValue(new Error('offline'));
  await pressText('六点集合');
  type('修改群公告', '');
  await pressText('确定');
  expect(sent()).toEqual([
    ['updateGroupProfile', { groupID: 'wheat', name: ' 果园飞防 ' }],
    ['updateGroupProfile', { groupID: 'wheat', notification: '' }],
  ]);
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(isShown('六点集合')).toBe(true);
});

test('a switch stays where it was put until the service reports or refuses something', async () => {
  const muteConversation = jest.fn().mockResolvedValue(undefined);
  // Builds a new conversation object each time, as a report from the service would, with the same
  // mock behind its mute method.
  const showConversation = (isMuted: boolean, isPinned: boolean) =>
    act(() =>
      TUIStore.update(
        StoreName.CONV,
        'currentConversation',
        Object.assign(fakeConversation('wheat', { conversationID: 'GROUPwheat', type: 'GROUP' }), {
          isMuted,
          isPinned,
          muteConversation,
        }),
      ),
    );
  showConversation(false, true);
  open({});
  const isOn = (name: string) =>
    screen.getByRole('switch', { name }).getAttribute('aria-checked') === 'true';
  expect([isOn('消息免打扰'), isOn('置顶聊天')]).toEqual([false, true]);
  await press('消息免打扰', 'switch');
  expect(muteConversation).toHaveBeenCalledTimes(1);
  // This report changes the pin alone; isMuted is false as it was before the press. The mute
  // switch therefore stays on while the other one follows to off.
  showConversation(false, false);
  expect([isOn('消息免打扰'), isOn('置顶聊天')]).toEqual([true, false]);
  // A report of true catches up with the press. After that the store leads again, so the next
  // false turns the switch off.
  showConversation(true, false);
  showConversation(false, false);
  expect(isOn('消息免打扰')).toBe(false);

  // A refusal brings no store update, so the switch has to fall back to the reported false by
  // itself.
  muteConversation.mockRejectedValue(new Error('offline'));
  await press('消息免打扰', 'switch');
  expect(muteConversation).toHaveBeenCalledTimes(2);
  expect(isOn('消息免打扰')).toBe(false);
});

test('a row shows what the group holds, whoever has set it', async () => {
  open({ role: 'admin' });
  await pressText('主动加群方式');
  expect(names('radio')).toEqual(['禁止加群', '管理员审批', '自动审批']);
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe('管理员审批');
  await pressText('禁止加群');
  await pressText('确定');
  await pressText('我的群昵称');
  type('修改我的群昵称', '老许');
  await pressText('确定');
  expect(sent()).toEqual([
    ['updateGroupProfile', { groupID: 'wheat', joinOption: 'closed' }],
    ['setGroupMemberNameCard', { groupID: 'wheat', nameCard: '老许' }],
  ]);
  // Plays the service's report: the mocked calls left the store alone, and the rows show the new
  // values only after this update.
  const selfInfo = { role: 'admin', nameCard: '老许' } as const;
  act(() => setGroup({ joinOption: 'closed', selfInfo }));
  expect([isShown('禁止加群'), isShown('老许')]).toEqual([true, true]);

  // Nobody pressed anything for this change. It shows that a row keeps no copy of what was once
  // chosen in it.
  act(() => setGroup({ joinOption: 'approval', selfInfo: { ...selfInfo, nameCard: '许师傅' } }));
  expect([isShown('管理员审批'), isShown('许师傅')]).toEqual([true, true]);

  // The list closes and the row goes on showing the approval, because no report of 'closed' ever
  // comes.
  calls.updateGroupProfile.mockRejectedValue(new Error('offline'));
  await pressText('主动加群方式');
  await pressText('禁止加群');
  await pressText('确定');
  expect(isShown('管理员审批')).toBe(true);
});

test("an option that the group doesn't have marks nothing", async () => {
  // The cast gets a value past the types that is in no option. The search for its index gives -1,
  // so no radio is checked.
  open({ role: 'owner', joinOption: '' as 'open' });
  await pressText('主动加群方式');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  // Confirming without a mark sends nothing and leaves the list open, which the three radios still
  // present prove.
  await pressText('确定');
  expect(names('radio')).toHaveLength(3);
  expect(sent()).toEqual([]);
});

describe('the members', () => {
  const openMembers = () => pressText('群成员(3)');
  // A row is a button only if something can be done with its member. The search stays inside the
  // one open dialog, since the page has buttons too.
  const openable = () =>
    within(screen.getByRole('dialog'))
      .queryAllByRole('button')
      .map((button) => button.getAttribute('aria-label'))
      .filter((name) => name && !name.startsWith('关闭'));

  // The last columns are the rows that open and the entries of C's sheet. The person and the owner
  // A never open. In a Work group the owner can't appoint admins, so C offers '删除' alone; in the
  // public group '设置为管理员' comes first.
  test.each<[GroupMember['role'], GroupProfile['type'], string[], string[]]>([
    ['admin', '公开群', ['B，管理员', 'C'], ['删除']],
    ['owner', 'Work', ['B，管理员', 'C'], ['删除']],
    ['owner', '公开群', ['B，管理员', 'C'], ['设置为管理员', '删除']],
    ['member', 'Work', [], []],
  ])('%s of a group of the type %s', async (role, groupType, rows, entries) => {
    open({ role, type: groupType });
    await openMembers();
    expect(openable()).toEqual(rows);
    if (rows.length === 0) return;
    await pressText('C');
    const offered = ['设置为管理员', '取消管理员', '删除'].filter((text) => isShown(text));
    expect(offered).toEqual(entries);
  });

  test('cover no other page, also with the sheet over them', async () => {
    open({ role: 'owner' });
    await openMembers();
    await pressText('C');
    // Changing the variable renders nothing by itself. The store update after it makes the page
    // render again and read the new path.
    mockPath = '/wallet';
    act(() => setGroup({ role: 'owner', name: '果园飞防' }));
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  test('none is removed by the second tap of a double tap', async () => {
    open({ role: 'owner' });
    await openMembers();
    await pressText('C');
    // Right after the sheet opens its entry must ignore presses, or the second tap of a double tap
    // on the row could land on it. It has to heed them later, which the wait checks.
    expect(heedsPresses(screen.getByText('删除'))).toBe(false);
    const heeds = () => expect(heedsPresses(screen.getByText('删除'))).toBe(true);
    await waitFor(heeds, { timeout: 5000 });
  });

  test('stay listed when a call fails, and the sheet closes all the same', async () => {
    open({ role: 'owner' });
    await openMembers();
    await pressText('B', 1);
    await pressText('取消管理员');
    // Only the removal fails. The change of B's role before it succeeds, and being an admin B is
    // sent the role 'member'.
    calls.deleteGroupMember.mockRejectedValue(new Error('offline'));
    await pressText('C');
    await pressText('删除');
    expect(sent()).toEqual([
      ['setGroupMemberRole', { groupID: 'wheat', userID: 'b', role: 'member' }],
      ['deleteGroupMember', { groupID: 'wheat', userIDList: ['c'] }],
    ]);
    // The sheet closes only once the call has settled, so its going is waited for. C is still
    // openable because the store never lost the member.
    await waitFor(() => expect(isShown('删除')).toBe(false));
    expect(openable()).toContain('C');
  });

  test('a late answer closes no sheet but its own', async () => {
    // The promise stays pending until answer is called. That leaves time to cancel C's sheet and
    // open B's, which must survive when the removal of C settles.
    let answer = () => {};
    calls.deleteGroupMember.mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
    open({ role: 'admin' });
    await openMembers();
    await pressText('C');
    await pressText('删除');
    await pressText('取消');
    await pressText('B', 1);
    await act(async () => answer());
    expect(isShown('删除')).toBe(true);
  });
});

test('the group goes to whom was marked, wherever the others have gone meanwhile', async () => {
  open({ role: 'owner' });
  await pressText('转让群主');
  expect(names('radio')).toEqual(['A，群主', 'B，管理员', 'C']);
  await press('B，管理员', 'radio');
  // A leaves, so B moves from the second place to the first and C takes the second. A mark kept by
  // position would now hand the group to C.
  act(() => setMembers(member('me', 'owner'), member('b', 'admin'), member('c')));
  await pressText('确定');
  expect(sent()).toEqual([['changeGroupOwner', { groupID: 'wheat', newOwnerID: 'b' }]]);
  expect(navigateToConversationList).not.toHaveBeenCalled();
});

// Columns: the row, its question, the spy, the ID it must get, and whether success leads to the
// list. Clearing takes the conversation's ID, 'GROUPwheat'; the other two take the bare group ID.
test.each([
  ['清除聊天记录', '您确认清除聊天记录？', 'clearHistoryMessage', 'GROUPwheat', false],
  ['解散该群', '您确认解散该群？', 'dismissGroup', 'wheat', true],
  ['退出群聊', '您确认退出该群？', 'quitGroup', 'wheat', true],
] as const)('%s asks first, and leads away only after success', async (...action) => {
  const [name, question, call, id, leads] = action;
  // An owner can't quit a group of this type, so that row needs a plain member; dismissing needs
  // the owner.
  open({ role: name === '退出群聊' ? 'member' : 'owner' });
  await pressText(name);
  expect(isShown(question)).toBe(true);
  await pressText('取消');
  expect(isShown(question)).toBe(false);
  expect(sent()).toEqual([]);

  // Fails once. The second try falls back to the success set in beforeEach, so both calls are
  // recorded but at most one navigation follows.
  calls[call].mockRejectedValueOnce(new Error('offline'));
  await pressText(name);
  await pressText('确定');
  expect(navigateToConversationList).not.toHaveBeenCalled();
  await pressText(name);
  await pressText('确定');
  expect(sent()).toEqual([
    [call, id],
    [call, id],
  ]);
  expect(navigateToConversationList).toHaveBeenCalledTimes(leads ? 1 : 0);
});

test('whoever is out of the group meanwhile finds the way to the list', async () => {
  open({});
  await pressText('退出群聊');
  // Happens while the question is open. Both the row and the question must go, as the confirmation
  // would otherwise act on a group already left.
  act(() => leaveGroup('wheat'));
  expect([isShown('退出群聊'), isShown('您确认退出该群？')]).toEqual([false, false]);
  await press('返回消息列表');
  expect(navigateToConversationList).toHaveBeenCalledTimes(1);
});
