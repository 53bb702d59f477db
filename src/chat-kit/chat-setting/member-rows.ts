import {
  type GroupMember,
  type GroupProfile,
  TUIChatEngine,
  TUITranslateService,
  TYPES,
} from '@/platform/im';
import { getAvatar, getName } from '../core/group-members';
import { canIDeleteMember, canISetAdmin } from './group-rights';

/** A member as the lists show it. */
export interface MemberRow {
  userID: string;
  icon: string;
  text: string;
  role: GroupMember['role'];
  /** Says that the member is more than a plain one. */
  mark?: string;
  /** There is something to do with the member. */
  arrowNext: boolean;
}

export const getRoleText = (role: string) => {
  if (role === TYPES.GRP_MBR_ROLE_OWNER) return TUITranslateService.t('ChatSetting.OWNER');
  if (role === TYPES.GRP_MBR_ROLE_ADMIN) return TUITranslateService.t('ChatSetting.ADMIN');
  return TUITranslateService.t('ChatSetting.MEMBER');
};

/** `group` tells what the person who looks at the rows may do. */
export function toMemberRow(member: GroupMember, group?: GroupProfile): MemberRow {
  const { role, userID } = member;
  const ownRole = group?.selfInfo.role ?? '';
  const isAbove = canISetAdmin(ownRole, group?.type ?? '') || canIDeleteMember(ownRole);
  return {
    userID,
    icon: getAvatar(member.avatar),
    text: getName(member),
    role,
    mark: role === TYPES.GRP_MBR_ROLE_MEMBER ? undefined : getRoleText(role),
    arrowNext:
      isAbove && userID !== TUIChatEngine.getMyUserID() && role !== TYPES.GRP_MBR_ROLE_OWNER,
  };
}
