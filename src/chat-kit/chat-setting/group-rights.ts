import { TYPES } from '@/platform/im/types';

// What a member may do in a group, by the own role there and the group's type. Before either is known
// both are empty, which counts as a plain member of a group of no known type. The chat service holds
// everybody to the same rules.

/** Its name and its notice. */
export const canIUpdateBasicProfile = (role: string, type: string) =>
  isLeading(role) || type === TYPES.GRP_WORK;

export const canIUpdateJoinOptions = (role: string, type: string) =>
  isLeading(role) && (type === TYPES.GRP_PUBLIC || type === TYPES.GRP_COMMUNITY);

export const canIUpdateInviteOptions = (role: string, type: string) =>
  isLeading(role) && type !== TYPES.GRP_AVCHATROOM;

export const canIDismissGroup = (role: string, type: string) =>
  isOwner(role) && type !== TYPES.GRP_WORK;

/** A work group can be left by its owner alone, and every other one by all but the owner. */
export const canILeaveGroup = (role: string, type: string) =>
  isOwner(role) === (type === TYPES.GRP_WORK);

export const canITransferOwner = (role: string, type: string) =>
  isOwner(role) && type !== TYPES.GRP_AVCHATROOM;

export const canISetAdmin = (role: string, type: string) =>
  isOwner(role) && type !== TYPES.GRP_WORK;

export const canIDeleteMember = (role: string) => isLeading(role);

const isOwner = (role: string) => role === TYPES.GRP_MBR_ROLE_OWNER;
const isLeading = (role: string) => isOwner(role) || role === TYPES.GRP_MBR_ROLE_ADMIN;
