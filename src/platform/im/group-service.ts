import { isCurrentGroup, loadCurrentGroup, setCurrentGroup } from './current-group';
import { relay } from './relay';
import type { DataOf } from './relay-protocol';
import { StoreName, TUIStore } from './store';

/** The changes fail where the group's rules forbid them, and reach the stores like those of others. */
export const TUIGroupService = {
  /** Makes it the current one, with the first page of its members. */
  async switchGroup(groupID: string) {
    if (isCurrentGroup(groupID)) return;
    setCurrentGroup(groupID);
    await loadCurrentGroup();
  },

  /** Adds the next page of members, unless it no longer fits what is there. */
  async getGroupMemberList({ groupID }: { groupID: string }) {
    const offset = getMembers().length;
    const page = await relay.call('getGroupMemberList', { groupID, offset });
    const members = getMembers();
    if (!isCurrentGroup(groupID) || members.length !== offset) return;
    TUIStore.update(StoreName.GRP, 'isCompleted', page.isCompleted);
    TUIStore.update(StoreName.GRP, 'currentGroupMemberList', [...members, ...page.members]);
  },

  updateGroupProfile: (changes: DataOf<'updateGroupProfile'>) =>
    relay.call('updateGroupProfile', changes),

  /** This account's own one. */
  setGroupMemberNameCard: (card: DataOf<'setGroupMemberNameCard'>) =>
    relay.call('setGroupMemberNameCard', card),

  setGroupMemberRole: (member: DataOf<'setGroupMemberRole'>) =>
    relay.call('setGroupMemberRole', member),

  deleteGroupMember: (members: DataOf<'deleteGroupMember'>) =>
    relay.call('deleteGroupMember', members),

  changeGroupOwner: (owner: DataOf<'changeGroupOwner'>) => relay.call('changeGroupOwner', owner),

  quitGroup: (groupID: string) => relay.call('quitGroup', { groupID }),

  dismissGroup: (groupID: string) => relay.call('dismissGroup', { groupID }),
};

const getMembers = () => TUIStore.getData(StoreName.GRP, 'currentGroupMemberList') ?? [];
