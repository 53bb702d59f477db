import { type AppRole, getCurrentRole } from '@/core/storage';
import { toUserInfo, type UserInfo } from '@/services/api/login-answers';
import { getRoleUserInfo } from './role-records';

const DEFAULTS = { ...toUserInfo({}), id: null };

export type UserInfoModel = Readonly<Omit<UserInfo, 'id'> & { id: number | null }> & {
  /** The stored record itself. */
  toJSON(): UserInfo | null;
};

/** A live view: every read goes to the store. Without a role it follows the current one. */
export function createUserInfoModel(role?: AppRole): UserInfoModel {
  const read = () => getRoleUserInfo(role ?? getCurrentRole());
  const model = { ...DEFAULTS, toJSON: read };
  for (const field of Object.keys(DEFAULTS) as (keyof UserInfo)[]) {
    Object.defineProperty(model, field, {
      enumerable: true,
      get: () => read()?.[field] ?? DEFAULTS[field],
    });
  }
  return model;
}

export const userModel = createUserInfoModel();

/** The person who is logged in as a pilot, whichever role is current. */
export const pilotModel = createUserInfoModel('pilot');
