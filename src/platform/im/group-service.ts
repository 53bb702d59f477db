import { relay } from './relay';
import { StoreName, TUIStore } from './store';

export const TUIGroupService = {
  /** Makes it the current one, with the first page of its members. */
  async switchGroup(groupID: string) {
    if (groupID === TUIStore.getData(StoreName.GRP, 'currentGroupID')) return;
    TUIStore.update(StoreName.GRP, 'currentGroupMemberList', undefined);
    TUIStore.update(StoreName.GRP, 'isCompleted', undefined);
    TUIStore.update(StoreName.GRP, 'currentGroupID', groupID);
    await loadFirstMembers();
  },

  /** Adds the next page of members. */
  async getGroupMemberList({ groupID }: { groupID: string }) {
    const known = TUIStore.getData(StoreName.GRP, 'currentGroupMemberList') ?? [];
    const page = await relay.call('getGroupMemberList', { groupID, offset: known.length });
    const isLate =
      groupID !== TUIStore.getData(StoreName.GRP, 'currentGroupID') ||
      known.length !== (TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')?.length ?? 0);
    if (isLate) return;
    TUIStore.update(StoreName.GRP, 'isCompleted', page.isCompleted);
    TUIStore.update(StoreName.GRP, 'currentGroupMemberList', [...known, ...page.members]);
  },
};

/** Unless they are there. A lost connection loads them when it is back. */
export async function loadFirstMembers() {
  const groupID = TUIStore.getData(StoreName.GRP, 'currentGroupID');
  if (!groupID || TUIStore.getData(StoreName.GRP, 'currentGroupMemberList')) return;
  await TUIGroupService.getGroupMemberList({ groupID }).catch(() => {});
}
