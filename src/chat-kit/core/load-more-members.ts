import { StoreName, TUIGroupService, TUIStore } from '@/platform/im';

/** The next page of a list of members, which asks again when its end comes near another time. */
export function loadMoreMembers(groupID: string) {
  if (TUIStore.getData(StoreName.GRP, 'isCompleted')) return;
  TUIGroupService.getGroupMemberList({ groupID }).catch(() => {});
}
