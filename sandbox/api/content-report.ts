/*
 * Checks a report about a person or a store and answers with a number for it. The report itself is
 * not kept; only the count goes on. Refusals come before counting, so they use up no number.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readLimitedText, readText } from '../http/fields';
import { dayText } from '../world/date-time-text';
import { findById } from '../world/ids';
import type { World } from '../world/world';

const TYPES = ['spam', 'porn', 'fraud', 'abuse', 'infringement', 'illegal', 'other'];

export function registerContentReport(router: ApiRouter, world: World) {
  // Counts from registration on and doesn't restart with a new day.
  let reportsSoFar = 0;

  router.post('/api/v1/user/contentReport/submit', ({ account, body }) => {
    const { targetUserId } = body;
    const target = world.authors.withId(targetUserId) ?? findById(world.stores, targetUserId);
    if (!target) throw new Refusal('被举报用户不存在');
    if (target === account) throw new Refusal('不能举报自己');
    if (!TYPES.includes(String(body.reportType))) throw new Refusal('举报类型有误');
    // Called only for its refusal; the text is not used.
    readLimitedText(body.description, '举报描述', 500);
    if (readText(body.images).split(',').length > 9) throw new Refusal('举报图片最多 9 张');

    // The day without dashes comes before the count, which is padded to four digits: 12 becomes
    // 0012, and 10000 simply gets longer.
    const day = dayText(new Date()).replaceAll('-', '');
    reportsSoFar += 1;
    return { reportNo: `JB${day}${String(reportsSoFar).padStart(4, '0')}` };
  });
}
