import { request } from '@/core/http';
import { exactRecordOf, toNumber, toText } from './fields';

/** Chat credentials as the server issues them, here and with a login. */
export const toIssuedImInfo = exactRecordOf({
  userSig: toText,
  userId: toText,
  sdkAppId: toNumber,
  /** Seconds of validity, 0 when the server gave none. */
  expireTime: toNumber,
});

export type IssuedImInfo = ReturnType<typeof toIssuedImInfo>;

/** For the current role. */
export async function fetchIMUserSig(): Promise<IssuedImInfo> {
  const answer = await request('/api/v1/user/im/getUserSig', {
    method: 'POST',
    data: {},
    showLoading: false,
  });
  return toIssuedImInfo(answer);
}
