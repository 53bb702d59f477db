/*
 * Verifies a person in two steps. `livenessAuthCall` sends the details and gives the address of a
 * page; that page returns through `callbackUrl` with a token, which `livenessRecheck` exchanges
 * for the result. Both trim and check their input before the request, and throw an `ApiError` with
 * code 0 for bad input or an unusable answer.
 */
import { ApiError, request } from '@/core/http';
import type { Account } from '@/core/storage';
import { isValidCardNo } from '@/core/validation';
import { recordOf, toFields, toNumber, toText } from './fields';

export enum AuthStatus {
  PASSED = 1,
  FAILED = 2,
}

interface LivenessParams {
  /** An app link; the verification page opens it at its end, with an `authToken`. */
  callbackUrl: string;
  /** As on the identity card. */
  cardName: string;
  cardNo: string;
}

const toLivenessResult = recordOf({
  status: toNumber,
  cardName: toText,
  cardId: toText,
});

export type LivenessResult = ReturnType<typeof toLivenessResult>;

const AUTH_STATUS_TEXTS = {
  [AuthStatus.PASSED]: '认证通过',
  [AuthStatus.FAILED]: '认证不通过',
} as const;

/** Gives the address of the verification page. */
export async function livenessAuthCall(params: LivenessParams, account?: Account): Promise<string> {
  const callbackUrl = params.callbackUrl.trim();
  const cardName = params.cardName.trim();
  const cardNo = params.cardNo.trim();
  if (!callbackUrl) throw new ApiError(0, '缺少回调地址');
  if (!cardName) throw new ApiError(0, '请输入真实姓名');
  if (!cardNo) throw new ApiError(0, '请输入身份证号');
  // Comes after the check for an empty number, which has a message of its own, and needs the
  // trimmed value.
  if (!isValidCardNo(cardNo)) throw new ApiError(0, '身份证号格式不正确');

  const answer = await request('/api/v1/user/profile/livenessAuthCall', {
    method: 'POST',
    data: { callbackUrl, cardName, cardNo },
    loadingText: '正在发起认证...',
    account,
  });
  // `toFields` makes an empty record of null or a plain text, so the one check below covers those
  // answers as well.
  const { authUrl } = toFields(answer);
  if (!authUrl || typeof authUrl !== 'string') {
    throw new ApiError(0, '认证服务返回异常，请稍后重试');
  }
  return authUrl;
}

/** Asks how the verification ended, with the token that its page brought back. */
export async function livenessRecheck(params: { authToken: string }, account?: Account) {
  const authToken = params.authToken.trim();
  if (!authToken) throw new ApiError(0, '缺少认证凭证，请重新进行人脸识别');

  const answer = await request('/api/v1/user/profile/livenessRecheck', {
    method: 'POST',
    data: { authToken },
    loadingText: '正在核验认证信息...',
    account,
  });
  // Must look at the raw answer: `toLivenessResult` would turn a missing status into 0 and hide
  // that the answer is unusable.
  if (typeof toFields(answer).status !== 'number') {
    throw new ApiError(0, '核验服务返回异常，请稍后重试');
  }
  return toLivenessResult(answer);
}

export function getAuthStatusText(status: AuthStatus): string {
  // The status comes from the server, so at run time it can be a number outside the enum.
  return AUTH_STATUS_TEXTS[status] ?? '未知状态';
}
