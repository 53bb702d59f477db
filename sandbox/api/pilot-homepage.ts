/*
 * Shows pilots' homepages, saves a pilot's own and lists the reviews. The routes need a pilot
 * record and refuse through the same helper when there is none. Both homepage routes share one
 * builder and pass it a function that fetches quotes by type, which is where the two answers
 * differ. An update writes into the stored pilot record, so the next reading of either homepage
 * shows it.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readLimitedText, readTexts } from '../http/fields';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import { averageRating, type Pilot } from '../world/pilots';
import { quotesOf } from '../world/quotes';
import type { World } from '../world/world';

const MAX_DRONE_PHOTOS = 3;

export function registerPilotHomepage(router: ApiRouter, world: World) {
  // There are two ways to fail: the id belongs to no account, or the account has no pilot record,
  // which pilotOf refuses in words of its own.
  const findPilot = (userId: unknown) => {
    const account = findById(world.accounts, userId);
    // The homepage heeds the second half, and whoever asks about a post's author the first.
    if (!account) throw new Refusal('用户不存在，主页不存在');
    return { account, pilot: pilotOf(world, account) };
  };

  const shownQuotes = (account: Account, quoteType: number) =>
    quotesOf(world.quotes, account, quoteType).map((quote) => ({
      ...quote,
      quoteRule: JSON.stringify(quote.quoteRule),
    }));

  router.post('/api/v1/user/pilot/homepage', ({ account }) => {
    const pilot = pilotOf(world, account);
    // Pilots see just the first quote of each type on their own homepage, and undefined where they
    // have none. The public homepage gets the whole list for a type instead, empty if there are
    // none.
    const ownQuote = (quoteType: number) => {
      const [quote] = shownQuotes(account, quoteType);
      return quote && { ...quote, enabled: true };
    };
    return homepage(account, pilot, ownQuote);
  });

  router.post('/api/v1/user/pilot/publicHomepage', ({ body }) => {
    const { account, pilot } = findPilot(body.userId);
    return homepage(account, pilot, (quoteType) => shownQuotes(account, quoteType));
  });

  router.post('/api/v1/user/pilot/homepage/update', ({ account, body }) => {
    const pilot = pilotOf(world, account);
    const introduce = readLimitedText(body.introduce, '飞手简介', 500);
    const droneUrl = readTexts(body.droneUrl, '主页资料');
    const serviceType = readTexts(body.serviceType, '主页资料');
    // Leaving licenseUrl out keeps the stored pictures, whereas a list that is sent replaces them.
    const licenseUrl =
      body.licenseUrl === undefined ? pilot.licenseUrl : readTexts(body.licenseUrl, '主页资料');
    if (droneUrl.length === 0 || droneUrl.length > MAX_DRONE_PHOTOS) {
      throw new Refusal('无人机照片须为 1 到 3 张');
    }
    if (serviceType.length === 0) throw new Refusal('请选择服务类型');
    // The fields are read and checked above, so a refused update changes nothing. The record is
    // changed in place because the world's map holds this same object.
    Object.assign(pilot, { introduce, droneUrl, licenseUrl, serviceType });
  });

  router.post('/api/v1/user/pilot/evaluation/list', ({ body }) => {
    const { reviews } = findPilot(body.pilotId).pilot;
    // Names and portraits are looked up in the author's account at each request, so a later change
    // of nickname shows on old reviews. A review without an author gets empty texts and no userId.
    const rows = reviews.map(({ author, images, ...review }) => ({
      ...review,
      userId: author?.id,
      nickname: author?.nickname ?? '',
      avatarUrl: author?.avatarUrl ?? '',
      images: JSON.stringify(images),
    }));
    return cutPage(rows, body);
  });
}

function pilotOf(world: World, account: Account): Pilot {
  // What counts is an entry in the pilots map; the account's audit status is not asked.
  const pilot = world.pilots.get(account);
  if (!pilot) throw new Refusal('飞手资料尚未通过审核');
  return pilot;
}

/** Lists travel as JSON text. */
function homepage(account: Account, pilot: Pilot, quote: (quoteType: number) => unknown) {
  return {
    userId: account.id,
    nickname: account.nickname,
    avatarUrl: account.avatarUrl,
    phone: account.phone,
    introduce: pilot.introduce,
    avgRating: averageRating(pilot),
    location: pilot.position,
    regionName: pilot.regionName,
    droneName: pilot.droneName,
    droneUrl: JSON.stringify(pilot.droneUrl),
    licenseUrl: JSON.stringify(pilot.licenseUrl),
    serviceType: JSON.stringify(pilot.serviceType),
    quoteAgri: quote(1),
    quoteTransport: quote(2),
    quoteHighAlt: quote(3),
  };
}
