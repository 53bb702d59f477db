/*
 * Shows and changes the caller's portrait and nickname, and tells the app when to show its avatar
 * guide and its promotion. Changes go straight to the account, and the chats are told afterwards.
 * Who needs no guide is remembered in a set that lives as long as this registration.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { findByPhone, readLimitedText, readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import type { World } from '../world/world';
import { userRecord } from './login';

export function registerProfile(router: ApiRouter, world: World, tryCalls: TryCalls) {
  // Those who were here before have a portrait of their own.
  const needNoAvatarGuide = new Set(world.accounts);

  router.post('/api/v1/user/profile', ({ account }) => ({ userInfo: userRecord(account) }));

  router.post('/api/v1/user/profile/avatar', ({ account, body }) => {
    const key = readText(body.avatarUrl);
    // The picture has to be uploaded beforehand: this route takes its key, not its content.
    if (!world.objects.has(key)) throw new Refusal('头像图片不存在，请重新上传');
    account.avatarUrl = key;
    needNoAvatarGuide.add(account);
    // The chats get just the account's id, so the account must already hold the new portrait.
    world.chats.showNewProfile(String(account.id));
    return { userInfo: userRecord(account) };
  });

  router.post('/api/v1/user/profile/nickname', ({ account, body }) => {
    account.nickname = readLimitedText(body.nickname, '昵称', 20);
    world.chats.showNewProfile(String(account.id));
    return { userInfo: userRecord(account) };
  });

  router.post('/api/v1/user/profile/avatarGuide/check', ({ account }) => ({
    showGuide: !needNoAvatarGuide.has(account),
  }));

  router.post('/api/v1/user/profile/avatarGuide/dismiss', ({ account }) => {
    needNoAvatarGuide.add(account);
  });

  // Asking also uses the promotion up: delete answers true when the account was in the set and
  // removes it, so a second call gets false.
  router.post('/api/v1/user/profile/alert', ({ account }) => ({
    showAlert: world.promotionDue.delete(account),
  }));

  tryCalls.add(
    'user/promotion',
    "The user's home shows its promotion once more: a few seconds after you come to it",
    { phone: '13800000001' },
    ({ body }) => void world.promotionDue.add(findByPhone(world, body.phone)),
  );
}
