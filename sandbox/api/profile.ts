import { type ApiRouter, Refusal } from '../api-router';
import type { World } from '../world';
import { userRecord } from './login';

const MAX_NICKNAME_LENGTH = 20;

export function registerProfile(router: ApiRouter, world: World) {
  // Those who were here before have a portrait of their own.
  const needNoAvatarGuide = new Set(world.accounts);
  const sawPromotion = new Set<object>();

  router.post('/api/v1/user/profile', ({ account }) => ({ userInfo: userRecord(account) }));

  router.post('/api/v1/user/profile/avatar', ({ account, body }) => {
    const key = String(body.avatarUrl ?? '');
    if (!world.objects.has(key)) throw new Refusal('头像图片不存在，请重新上传');
    account.avatarUrl = key;
    needNoAvatarGuide.add(account);
    return { userInfo: userRecord(account) };
  });

  router.post('/api/v1/user/profile/nickname', ({ account, body }) => {
    const nickname = String(body.nickname ?? '').trim();
    const { length } = [...nickname];
    if (length === 0 || length > MAX_NICKNAME_LENGTH) throw new Refusal('昵称为 1 到 20 个字');
    account.nickname = nickname;
    return { userInfo: userRecord(account) };
  });

  router.post('/api/v1/user/profile/avatarGuide/check', ({ account }) => ({
    showGuide: !needNoAvatarGuide.has(account),
  }));

  router.post('/api/v1/user/profile/avatarGuide/dismiss', ({ account }) => {
    needNoAvatarGuide.add(account);
  });

  // Everybody sees the promotion once.
  router.post('/api/v1/user/profile/alert', ({ account }) => {
    const showAlert = !sawPromotion.has(account);
    sawPromotion.add(account);
    return { showAlert };
  });
}
