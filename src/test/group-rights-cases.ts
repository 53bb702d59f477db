import { TYPES } from '@/platform/im/types';

const GROUP_TYPES = [
  TYPES.GRP_WORK,
  TYPES.GRP_PUBLIC,
  TYPES.GRP_MEETING,
  TYPES.GRP_AVCHATROOM,
  TYPES.GRP_COMMUNITY,
  '',
] as const;

/** Whom each rule allows it: by role, one mark for each of the types above. */
const RULES = {
  canIUpdateBasicProfile: { owner: '++++++', admin: '++++++', member: '+-----' },
  canIUpdateJoinOptions: { owner: '-+--+-', admin: '-+--+-', member: '------' },
  canIUpdateInviteOptions: { owner: '+++-++', admin: '+++-++', member: '------' },
  canIDismissGroup: { owner: '-+++++', admin: '------', member: '------' },
  canILeaveGroup: { owner: '+-----', admin: '-+++++', member: '-+++++' },
  canITransferOwner: { owner: '+++-++', admin: '------', member: '------' },
  canISetAdmin: { owner: '-+++++', admin: '------', member: '------' },
  canIDeleteMember: { owner: '++++++', admin: '++++++', member: '------' },
};

export type GroupRule = keyof typeof RULES;

/** What both the app and the chat service must keep to. The type is empty before it is known. */
export const GROUP_RIGHTS = Object.entries(RULES).flatMap(([rule, roles]) =>
  Object.entries(roles).flatMap(([role, marks]) =>
    GROUP_TYPES.map((type, place) => ({
      rule: rule as GroupRule,
      role: role as keyof typeof roles,
      type,
      isAllowed: marks[place] === '+',
    })),
  ),
);
