import { useEffect } from 'react';
import { getUserProfile } from '@/services/api/profile';
import { saveCurrentUserInfo, userModel } from '@/session';
import { useRecord } from '@/ui/use-record';

/** The company customer for whom the user orders: as stored at first, then as the server knows it. */
export function useKeyAccount() {
  const { data: user } = useRecord(getUserProfile, []);

  useEffect(() => {
    if (user) saveCurrentUserInfo(user);
  }, [user]);

  const { kaId, kaCompanyName } = user ?? userModel;
  return { kaId, kaCompanyName };
}
