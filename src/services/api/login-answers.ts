import { ApiError, isApiEnvelope } from '@/core/http';
import { exactRecordOf, isFields, optional, toBoolean, toFields, toNumber, toText } from './fields';
import { toIssuedImInfo } from './im';

/** What the server knows about a person. */
export const USER_INFO = {
  /** Rounded when it is long: `userId` is exact. */
  id: toNumber,
  userId: toText,
  loginPhone: toText,
  nickname: toText,
  avatarUrl: toText,
  cardName: toText,
  cardNo: toText,
  /** The real-name verification is passed. */
  realPerson: toBoolean,
  /** 0 not submitted, 1 pending, 2 approved, 3 rejected. */
  pilotAuditStatus: toNumber,
  isBanned: toBoolean,
  banDesc: toText,
  /** The key account, a company customer, to which the person is bound. */
  kaId: toText,
  kaCompanyName: toText,
  kaCityName: toText,
  kaCityGb: toText,
  lastLoginAt: toText,
  createdAt: toText,
  updatedAt: toText,
};

/** Without the rest: in a login's answer that may be the tokens. */
export const toUserInfo = exactRecordOf(USER_INFO);

export type UserInfo = ReturnType<typeof toUserInfo>;

const toLoginResult = exactRecordOf({
  token: toText,
  refreshToken: toText,
  /** Seconds. */
  accessExpiresIn: optional(toNumber),
  /** The server's name of the role. */
  role: toText,
  userInfo: toUserInfo,
  imInfo: optional(toIssuedImInfo),
});

export type LoginResult = ReturnType<typeof toLoginResult>;

const toRefreshTokenResult = exactRecordOf({
  role: toText,
  token: toText,
  refreshToken: toText,
  /** Seconds, 0 when the server names none. */
  accessExpiresIn: toNumber,
});

export type RefreshTokenResult = ReturnType<typeof toRefreshTokenResult>;

/** The answer may be flat, hold the record under `userInfo`, or lie one level down as a whole. */
export function extractLoginResult(body: unknown): LoginResult {
  if (!isFields(body)) throw new ApiError(0, '登录返回数据异常', body);
  const outer = toFields(body.userInfo ?? body);

  const result = toLoginResult({
    token: body.token ?? outer.token,
    refreshToken: body.refreshToken ?? outer.refreshToken,
    accessExpiresIn: outer.accessExpiresIn ?? body.accessExpiresIn,
    role: outer.role ?? body.role,
    userInfo: outer.userInfo ?? outer,
    imInfo: outer.imInfo ?? body.imInfo,
  });
  if (!result.token) throw new ApiError(0, '登录返回缺少 token', body);
  return result;
}

/** Takes the whole answer, envelope included. */
export function normalizeRefreshTokenResult(body: unknown): RefreshTokenResult {
  if (!isFields(body)) throw new ApiError(0, '刷新 Token 返回数据异常', body);
  const result = toRefreshTokenResult(body.data ?? body);
  if (!result.token || !result.refreshToken) {
    const status = isApiEnvelope(body) ? body.code : 0;
    throw new ApiError(status, '刷新 Token 返回缺少 token', body);
  }
  return result;
}
