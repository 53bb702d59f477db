/*
 * Answers which banners belong to a position in the app. The rows are built once, at registration,
 * so a banner has the same id in whichever position it appears. POSITIONS then picks the rows for
 * a request and sets their order.
 */
import type { ApiRouter } from '../http/api-router';
import type { Origins } from '../http/origins';
import type { World } from '../world/world';

/** An app route opens as a screen, a page of the web site as one, and the others show their picture. */
const BANNERS = [
  { name: 'spraying', title: '秋收之前，再飞防一遍' },
  { name: 'lifting', title: '山上的物资，一趟吊到位' },
  { name: 'cleaning', title: '高楼外墙，不搭架也能洗' },
  { name: 'parts', title: '无人机配件到货上架', route: '/mall/accessories' },
  { name: 'course', title: '飞手考证班，周周开班', page: '/pilot-course' },
  { name: 'invite', title: '邀请飞手，一起接单' },
  { name: 'lessons', title: '理论考点，看图就懂', route: '/caac/courses' },
] as const;

/**
 * Taken from BANNERS, so that a position naming a banner that doesn't exist fails the type check.
 */
type BannerName = (typeof BANNERS)[number]['name'];

const POSITIONS: Record<string, readonly BannerName[]> = {
  '001': ['spraying', 'parts', 'lessons', 'lifting', 'cleaning'],
  '002': ['course', 'spraying', 'invite'],
  '003': ['lifting', 'course', 'parts'],
  '004': ['invite', 'course'],
  '005': ['parts', 'spraying', 'course'],
  '006': ['spraying', 'parts'],
  '007': ['course'],
  '008': ['parts', 'invite'],
  '009': ['parts'],
  '010': ['parts'],
  '011': ['invite', 'lessons', 'course', 'lifting'],
};

/** Open to everybody: advertisements know nothing of who looks at them. */
export function registerAdBanner(router: ApiRouter, world: World, urls: Origins<string>) {
  // Three cases: course has a page and gets jumpType 1 with a full address, parts has a route and
  // gets 0 with /mall/accessories, spraying has neither and gets 0 with an empty jumpUrl.
  const banners = BANNERS.map((banner) => ({
    name: banner.name,
    id: world.nextId('banners'),
    title: banner.title,
    imageUrl: `banners/${banner.name}.svg`,
    jumpType: 'page' in banner ? 1 : 0,
    jumpUrl: 'page' in banner ? urls.site + banner.page : 'route' in banner ? banner.route : '',
  }));
  router.openPost('/api/v1/adBanner/list', ({ body }) => {
    // A missing tagId turns into the text "undefined", which is no key, and gives an empty list
    // instead of a refusal.
    const names = POSITIONS[String(body.tagId)] ?? [];
    return { list: names.map((wanted) => banners.find(({ name }) => name === wanted)) };
  });
}
