import { createUserInfoModel, getRoleImInfo } from '@/core/session';
import type { AppRole } from '@/core/storage';

/** What this device keeps about the person, without anything that opens an account. */
export function readStoredInfo(role: AppRole) {
  const imInfo = getRoleImInfo(role);
  return {
    userInfo: createUserInfoModel(role).toJSON(),
    imInfo: imInfo && {
      userId: imInfo.userId,
      sdkAppId: imInfo.sdkAppId,
      expireTime: imInfo.expireTime,
      expiresAt: imInfo.expiresAt,
    },
  };
}
