import { useEffect, useState } from 'react';
import type { UserInfo } from '@/services/api/login-answers';
import { getUserProfile } from '@/services/api/profile';
import { saveCurrentUserInfo, userModel } from '@/session';

type KeyAccount = Pick<UserInfo, 'kaId' | 'kaCompanyName'>;

/** The company customer for whom the user orders: as stored at first, then as the server knows it. */
export function useKeyAccount() {
  const [account, setAccount] = useState(() => toKeyAccount(userModel));

  useEffect(() => {
    let open = true;
    getUserProfile().then(
      (user) => {
        if (!open) return;
        saveCurrentUserInfo(user);
        setAccount(toKeyAccount(user));
      },
      () => {},
    );
    return () => {
      open = false;
    };
  }, []);

  return account;
}

function toKeyAccount({ kaId, kaCompanyName }: KeyAccount): KeyAccount {
  return { kaId, kaCompanyName };
}
