import { type AppRole, getCurrentRole } from './app-role';
import { getSessionEpoch } from './session-epoch';

/** Whoever is logged in under a role, until that login ends. */
export interface Account {
  role: AppRole;
  sessionEpoch: number;
}

/**
 * The one who is pressing now. A press that sets off several calls gives it to each of them: the role
 * can change between two of them, and belong to somebody else.
 */
export function getAccount(role = getCurrentRole()): Account {
  return { role, sessionEpoch: getSessionEpoch(role) };
}

export const isStillLoggedIn = ({ role, sessionEpoch }: Account) =>
  getSessionEpoch(role) === sessionEpoch;
