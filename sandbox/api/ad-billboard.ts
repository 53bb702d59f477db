import { type ApiRouter, Refusal } from '../api-router';
import type { World } from '../world';
import { readPhone } from './login';

/** Somebody rings the applicant up: nothing in the app shows the application again. */
export function registerAdBillboard(router: ApiRouter, world: World) {
  router.post('/api/v1/adBillboard/save', ({ account, body }) => {
    if (!account.realPerson) throw new Refusal('请先完成实名认证');
    if (!String(body.name ?? '').trim()) throw new Refusal('请填写姓名');
    readPhone(body.phone);
    if (!String(body.role ?? '').trim()) throw new Refusal('请填写您的角色');
    return { id: world.nextId() };
  });
}
