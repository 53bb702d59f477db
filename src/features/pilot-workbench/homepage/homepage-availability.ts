import type { PilotHomepage } from '@/services/api/pilot-homepage';

/** In what the server says of pilots who have no homepage, or none yet. */
const HOMEPAGE_UNAVAILABLE_FRAGMENTS = [
  'no rows',
  'not found',
  '查询飞手资料失败',
  '主页不存在',
  '未找到',
  '暂无主页',
  '尚未通过审核',
  '未通过审核',
  '审核未通过',
  '审核中',
  '待审核',
];

/** Whether a failure says that there is nothing to see, rather than that it can't be had now. */
export function isHomepageUnavailable(message: string): boolean {
  const text = message.toLowerCase();
  return HOMEPAGE_UNAVAILABLE_FRAGMENTS.some((fragment) => text.includes(fragment));
}

export const hasPublicHomepage = (record: PilotHomepage) => Boolean(record.userId);
