import { useOnReturn } from '@/hooks/use-on-return';
import { useRecord } from '@/hooks/use-record';
import { createUserInfoModel, refreshUserInfo } from '@/session';

// Not the current role's: the form may be drawn anew below the other role's screens.
const storedUser = createUserInfoModel('user');

/** The company customer for whom the user orders: as stored at first, then as the server knows it. */
export function useKeyAccount() {
  const { refresh } = useRecord(refreshUserInfo, []);
  // Maybe from the verification by real name, and the contract needs that name.
  useOnReturn(() => !storedUser.realPerson && refresh());
  const { kaId, kaCompanyName } = storedUser;
  return { kaId, kaCompanyName };
}
