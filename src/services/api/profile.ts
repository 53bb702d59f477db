import { ApiError, request, userRequest } from '@/core/http';
import type { Account } from '@/core/storage';
import { isFields, recordOf, toBoolean, toFields } from './fields';
import { USER_INFO, type UserInfo } from './login-answers';

const toPerson = recordOf(USER_INFO);

const toProfileAnswer = recordOf({
  /** Screens store it, so nothing is made up where there is none. */
  userInfo: (value) => (isFields(value) ? toPerson(value) : undefined),
});

export async function getUserProfile(account?: Account): Promise<UserInfo> {
  const options = { method: 'POST', showLoading: false, account };
  const answer = await request('/api/v1/user/profile', options);
  const { userInfo } = toProfileAnswer(answer);
  if (!userInfo) throw new ApiError(0, '获取个人信息失败');
  return userInfo;
}

/** Takes the object key of the new picture. */
export async function updateAvatar(avatarUrl: string, account?: Account) {
  const answer = await request('/api/v1/user/profile/avatar', {
    method: 'POST',
    data: { avatarUrl },
    loadingText: '更新头像中...',
    account,
  });
  return toProfileAnswer(answer);
}

export async function updateNickname(nickname: string, account?: Account) {
  const answer = await request('/api/v1/user/profile/nickname', {
    method: 'POST',
    data: { nickname },
    loadingText: '更新昵称中...',
    account,
  });
  return toProfileAnswer(answer);
}

/** Whether the person is to be asked for a picture of themselves. */
export async function checkAvatarGuide(): Promise<boolean> {
  const answer = await request('/api/v1/user/profile/avatarGuide/check', {
    method: 'POST',
    showLoading: false,
  });
  return toBoolean(toFields(answer).showGuide);
}

export async function dismissAvatarGuide(): Promise<void> {
  await request('/api/v1/user/profile/avatarGuide/dismiss', { method: 'POST', showLoading: false });
}

/** Whether the user's home is to show its promotion. */
export async function checkShowAlert(): Promise<boolean> {
  const answer = await userRequest('/api/v1/user/profile/alert', {
    method: 'POST',
    showLoading: false,
  });
  const { showAlert, ShowAlert } = toFields(answer);
  return toBoolean(showAlert ?? ShowAlert);
}
