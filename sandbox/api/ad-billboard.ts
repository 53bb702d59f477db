import { type ApiRouter, Refusal } from '../http/api-router';
import { readPhone, readText } from '../http/fields';
import type { World } from '../world/world';

/** Somebody rings the applicant up: nothing in the app shows the application again. */
export function registerAdBillboard(router: ApiRouter, world: World) {
  router.post('/api/v1/adBillboard/save', ({ account, body }) => {
    if (!account.realPerson) throw new Refusal('请先完成实名认证');
    if (!readText(body.name)) throw new Refusal('请填写姓名');
    readPhone(body.phone);
    if (!readText(body.role)) throw new Refusal('请填写您的角色');
    return { id: world.nextId('billboard applications') };
  });
}
