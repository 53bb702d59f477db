import { ApiError } from '@/core/http';
import { type Fields, isFields, toBoolean, toFields, toNumber, toText } from './fields';

/** What the server knows about a person. Long ids are exact only in `userId`: `id` rounds them. */
export interface UserInfo {
  id: number;
  userId: string;
  loginPhone: string;
  nickname: string;
  avatarUrl: string;
  cardName: string;
  cardNo: string;
  /** The real-name verification is passed. */
  realPerson: boolean;
  /** 0 not submitted, 1 pending, 2 approved, 3 rejected. */
  pilotAuditStatus: number;
  isBanned: boolean;
  banDesc: string;
  /** The key account, a company customer, to which the person is bound. */
  kaId: string;
  kaCompanyName: string;
  kaCityName: string;
  kaCityGb: string;
  lastLoginAt: string;
  createdAt: string;
  updatedAt: string;
}

/** Chat credentials as the server issues them. */
export interface IssuedImInfo {
  userSig: string;
  sdkAppId: number;
  /** Seconds. */
  expireTime: number;
  userId: string;
}

export interface LoginResult {
  token: string;
  refreshToken: string;
  /** Seconds. */
  accessExpiresIn?: number;
  /** The server's name of the role. */
  role: string;
  userInfo: UserInfo;
  imInfo?: IssuedImInfo;
}

export interface RefreshTokenResult {
  role: string;
  token: string;
  refreshToken: string;
  /** Seconds, 0 when the server names none. */
  accessExpiresIn: number;
}

/** The answer may be flat, hold the record under `userInfo`, or lie one level down as a whole. */
export function extractLoginResult(body: unknown): LoginResult {
  if (!isFields(body)) throw new ApiError(0, '登录返回数据异常', body);
  const outer = toFields(body.userInfo ?? body);

  const token = toText(body.token ?? outer.token);
  if (!token) throw new ApiError(0, '登录返回缺少 token', body);

  const imInfo = outer.imInfo ?? body.imInfo;
  const accessExpiresIn = outer.accessExpiresIn ?? body.accessExpiresIn;
  return {
    token,
    refreshToken: toText(body.refreshToken ?? outer.refreshToken),
    accessExpiresIn: accessExpiresIn == null ? undefined : Number(accessExpiresIn),
    role: toText(outer.role ?? body.role),
    userInfo: toUserInfo(toFields(outer.userInfo ?? outer)),
    imInfo: imInfo == null ? undefined : toIssuedImInfo(toFields(imInfo)),
  };
}

/** Takes the whole answer, envelope included. */
export function normalizeRefreshTokenResult(body: unknown): RefreshTokenResult {
  if (!isFields(body)) throw new ApiError(0, '刷新 Token 返回数据异常', body);
  const payload = toFields(body.data ?? body);

  const token = toText(payload.token);
  const refreshToken = toText(payload.refreshToken);
  if (!token || !refreshToken) throw new ApiError(0, '刷新 Token 返回缺少 token', body);

  return {
    role: toText(payload.role),
    token,
    refreshToken,
    accessExpiresIn: toNumber(payload.accessExpiresIn),
  };
}

function toIssuedImInfo(fields: Fields): IssuedImInfo {
  return {
    userSig: toText(fields.userSig),
    sdkAppId: toNumber(fields.sdkAppId),
    expireTime: toNumber(fields.expireTime),
    userId: toText(fields.userId),
  };
}

/** The one way from a server's record of a person to the stored one. */
export function toUserInfo(fields: Fields): UserInfo {
  return {
    id: toNumber(fields.id),
    userId: toText(fields.userId),
    loginPhone: toText(fields.loginPhone),
    nickname: toText(fields.nickname),
    avatarUrl: toText(fields.avatarUrl),
    cardName: toText(fields.cardName),
    cardNo: toText(fields.cardNo),
    realPerson: toBoolean(fields.realPerson),
    pilotAuditStatus: toNumber(fields.pilotAuditStatus),
    isBanned: toBoolean(fields.isBanned),
    banDesc: toText(fields.banDesc),
    kaId: toText(fields.kaId),
    kaCompanyName: toText(fields.kaCompanyName),
    kaCityName: toText(fields.kaCityName),
    kaCityGb: toText(fields.kaCityGb),
    lastLoginAt: toText(fields.lastLoginAt),
    createdAt: toText(fields.createdAt),
    updatedAt: toText(fields.updatedAt),
  };
}
