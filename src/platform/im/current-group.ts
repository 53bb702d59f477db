import { relay } from './relay';
import { RelayRefusal } from './relay-connection';
import type { GroupMember, GroupProfile } from './relay-protocol';
import { StoreName, TUIStore } from './store';

export const isCurrentGroup = (groupID: string) =>
  groupID === TUIStore.getData(StoreName.GRP, 'currentGroupID');

/** Drops what is known of the last one. An empty id stands for none. */
export function setCurrentGroup(groupID: string) {
  for (const key of ['currentGroup', 'currentGroupMemberList', 'isCompleted'] as const) {
    TUIStore.update(StoreName.GRP, key, undefined);
  }
  TUIStore.update(StoreName.GRP, 'currentGroupID', groupID);
}

/** The account is no longer in it, or the group itself has ended. */
export function leaveGroup(groupID: string) {
  if (isCurrentGroup(groupID)) setCurrentGroup('');
}

/** With its first members. After a lost connection it must be loaded again. */
export async function loadCurrentGroup() {
  const groupID = TUIStore.getData(StoreName.GRP, 'currentGroupID');
  if (!groupID) return;
  const answer = await relay.call('openGroup', { groupID }).catch((error: unknown) => {
    // Whoever is no member is refused. A lost connection loads it when it is back.
    if (error instanceof RelayRefusal) leaveGroup(groupID);
  });
  if (!answer || !isCurrentGroup(groupID)) return;
  TUIStore.update(StoreName.GRP, 'currentGroup', answer.group);
  TUIStore.update(StoreName.GRP, 'isCompleted', answer.isCompleted);
  TUIStore.update(StoreName.GRP, 'currentGroupMemberList', answer.members);
}

export function changeGroup(group: GroupProfile) {
  if (isCurrentGroup(group.groupID)) TUIStore.update(StoreName.GRP, 'currentGroup', group);
}

/** Who isn't in the list yet comes with the page. */
export function changeMember(groupID: string, changed: GroupMember) {
  changeMembers(groupID, (members) =>
    members.map((member) => (member.userID === changed.userID ? changed : member)),
  );
}

export function dropMember(groupID: string, userID: string) {
  changeMembers(groupID, (members) => members.filter((member) => member.userID !== userID));
}

function changeMembers(groupID: string, change: (members: GroupMember[]) => GroupMember[]) {
  const members = TUIStore.getData(StoreName.GRP, 'currentGroupMemberList');
  if (!members || !isCurrentGroup(groupID)) return;
  TUIStore.update(StoreName.GRP, 'currentGroupMemberList', change(members));
}
