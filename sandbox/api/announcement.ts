import type { ApiRouter } from '../http/api-router';
import type { World } from '../world/world';

/** Headline and text, in the order in which they are shown. */
const ANNOUNCEMENTS = [
  [
    '秋季飞防高峰，请提前下单',
    '近期水稻、玉米病虫害防治订单集中，合肥及周边的飞手档期较满。建议至少提前两天下单，并在订单里写清作物、亩数和取水点，方便飞手安排药剂和电池。',
  ],
  [
    '大风天气作业提醒',
    '风力超过四级时，喷洒容易飘移，吊运也不安全。飞手可以与用户协商改期，平台不会因此扣分或收取费用。',
  ],
  [
    '飞手认证审核提速',
    '资料齐全的飞手认证申请，现在一个工作日内完成审核。请上传清晰的执照照片，并保证姓名与实名信息一致。',
  ],
  ['', '客服热线的服务时间为每天 8:00 至 20:00，夜间请在“消息”里给在线客服留言。'],
] as const;

/** Open to everybody, as a notice board is. */
export function registerAnnouncement(router: ApiRouter, world: World) {
  const list = ANNOUNCEMENTS.map(([tagName, content]) => ({
    tagId: world.nextId('announcements'),
    tagName,
    content,
  }));
  router.openPost('/api/v1/announcement/list', () => ({ list }));
}
