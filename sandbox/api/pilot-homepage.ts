import { type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readLimitedText } from '../http/fields';
import { type Account, accountById } from '../world/people';
import { averageRating, type Pilot, type PilotQuote } from '../world/pilots';
import type { World } from '../world/world';

const MAX_DRONE_PHOTOS = 3;

export function registerPilotHomepage(router: ApiRouter, world: World) {
  const findPilot = (userId: unknown) => {
    const account = accountById(world.accounts, userId);
    if (!account) throw new Refusal('用户不存在');
    return { account, pilot: pilotOf(world, account) };
  };

  router.post('/api/v1/user/pilot/homepage', ({ account }) => {
    const pilot = pilotOf(world, account);
    const ownQuote = (quoteType: PilotQuote['quoteType']) => {
      const [quote] = quotesOf(pilot, quoteType);
      return quote && { ...quote, enabled: true };
    };
    return homepage(account, pilot, ownQuote);
  });

  router.post('/api/v1/user/pilot/publicHomepage', ({ body }) => {
    const { account, pilot } = findPilot(body.userId);
    return homepage(account, pilot, (quoteType) => quotesOf(pilot, quoteType));
  });

  router.post('/api/v1/user/pilot/homepage/update', ({ account, body }) => {
    const pilot = pilotOf(world, account);
    const introduce = readLimitedText(body.introduce, '飞手简介', 500);
    const droneUrl = readTexts(body.droneUrl);
    const serviceType = readTexts(body.serviceType);
    const licenseUrl =
      body.licenseUrl === undefined ? pilot.licenseUrl : readTexts(body.licenseUrl);
    if (droneUrl.length === 0 || droneUrl.length > MAX_DRONE_PHOTOS) {
      throw new Refusal('无人机照片为 1 到 3 张');
    }
    if (serviceType.length === 0) throw new Refusal('请选择服务类型');
    Object.assign(pilot, { introduce, droneUrl, licenseUrl, serviceType });
  });

  router.post('/api/v1/user/pilot/evaluation/list', ({ body }) => {
    const { reviews } = findPilot(body.pilotId).pilot;
    const rows = reviews.map((review) => ({ ...review, images: JSON.stringify(review.images) }));
    return cutPage(rows, body);
  });
}

function pilotOf(world: World, account: Account): Pilot {
  const pilot = world.pilots.get(account);
  if (!pilot) throw new Refusal('飞手资料尚未通过审核');
  return pilot;
}

/** Lists travel as JSON text. */
function homepage(
  account: Account,
  pilot: Pilot,
  quote: (quoteType: PilotQuote['quoteType']) => unknown,
) {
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

function quotesOf({ quotes }: Pilot, quoteType: PilotQuote['quoteType']) {
  return quotes
    .filter((quote) => quote.quoteType === quoteType)
    .map((quote) => ({ ...quote, quoteRule: JSON.stringify(quote.quoteRule) }));
}

function readTexts(value: unknown): string[] {
  try {
    const list: unknown = JSON.parse(String(value));
    if (Array.isArray(list) && list.every((item) => item && typeof item === 'string')) return list;
  } catch {}
  throw new Refusal('主页资料格式有误');
}
