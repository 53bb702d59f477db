import { type GroupMember, StoreName, TUIGroupService, TUIStore } from '@/platform/im';
import { USER_AVATAR_DEFAULT } from './default-avatars';

export const getAvatar = (avatar?: string) => avatar || USER_AVATAR_DEFAULT;
export const getName = ({ nick, userID }: GroupMember) => nick || userID;

/** The next page of a list of members, which asks again when its end comes near another time. */
export function loadMoreMembers(groupID: string) {
  if (TUIStore.getData(StoreName.GRP, 'isCompleted')) return;
  TUIGroupService.getGroupMemberList({ groupID }).catch(() => {});
}
