import { type ApiRouter, Refusal } from '../http/api-router';
import { readLimitedText, readText } from '../http/fields';
import type { World } from '../world/world';
import { userRecord } from './login';

export function registerProfile(router: ApiRouter, world: World) {
  // Those who were here before have a portrait of their own.
  const needNoAvatarGuide = new Set(world.accounts);
  const sawPromotion = new Set<object>();

  router.post('/api/v1/user/profile', ({ account }) => ({ userInfo: userRecord(account) }));

  router.post('/api/v1/user/profile/avatar', ({ account, body }) => {
    const key = readText(body.avatarUrl);
    if (!world.objects.has(key)) throw new Refusal('头像图片不存在，请重新上传');
    account.avatarUrl = key;
    needNoAvatarGuide.add(account);
    return { userInfo: userRecord(account) };
  });

  router.post('/api/v1/user/profile/nickname', ({ account, body }) => {
    account.nickname = readLimitedText(body.nickname, '昵称', 20);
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
