/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { fetchNearbyPilots, reportLocation } from '@/services/api/location';
import {
  fetchPilotEvaluationList,
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  updatePilotHomepage,
} from '@/services/api/pilot-homepage';
import { fetchPublishMyStats, fetchPublishPostUserList } from '@/services/api/publish';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { WORLD_CENTER } from '../test/world-center';

let sandbox: Sandbox;

// The tests move pilots, rename users and save homepages, so each gets services of its own.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

const here = { ...WORLD_CENTER, userType: 'pilot' } as const;

/**
 * The answer may be a bare array or an object with a list; both are brought down to the ids in the
 * order received.
 */
async function nearbyIds(query: Parameters<typeof fetchNearbyPilots>[0] = here) {
  const answer = await fetchNearbyPilots(query);
  return (Array.isArray(answer) ? answer : answer.list).map(({ userId }) => userId);
}

test('nearby pilots come nearest first, and a report moves the pilot', async () => {
  const { user, pilot } = sandbox.world.ready;
  const before = await nearbyIds();
  expect(before.length).toBeGreaterThan(1);
  // If this pilot were first already, the check after the report would pass without any move.
  expect(before[0]).not.toBe(String(pilot.id));
  // A count of 1 has to give the head of the same order, not just any one pilot.
  expect(await nearbyIds({ ...here, count: 1 })).toEqual(before.slice(0, 1));
  // A point far from the world's center finds nobody, so distance limits the answer and does not
  // merely sort it.
  expect(await nearbyIds({ ...here, lon: 87.6, lat: 43.8 })).toEqual([]);
  // The query itself says userType "pilot" and is still refused, so that claim does not decide who
  // may report.
  await expect(reportLocation(here)).rejects.toThrow('只有飞手可以上报位置');

  logIn(sandbox, pilot, 'pilot');
  await reportLocation(here);
  expect((await nearbyIds())[0]).toBe(String(pilot.id));
  // The new place is read as another account sees it, through the public homepage.
  logIn(sandbox, user);
  const { location } = await fetchPilotPublicHomepage({ userId: String(pilot.id) });
  expect(location).toEqual(WORLD_CENTER);
});

test('every approved pilot has a homepage with pictures, and reviews come in pages', async () => {
  for (const userId of await nearbyIds()) {
    const homepage = await fetchPilotPublicHomepage({ userId });
    const { droneUrl, licenseUrl, quoteAgri, quoteTransport, quoteHighAlt } = homepage;
    // The server sends quoteRule as JSON text; reading its first step here also shows that the
    // app's client has turned it back into a list.
    for (const { quoteRule } of [...quoteAgri, ...quoteTransport, ...quoteHighAlt]) {
      expect(quoteRule[0]).toMatchObject({ unit: expect.any(String), min: expect.any(Number) });
    }
    // Each picture key has to lead to a picture that can be fetched, not just be present.
    for (const key of [homepage.avatarUrl, ...droneUrl, ...licenseUrl]) {
      expect(await request(`/images/${key}`)).toContain('<svg');
    }
  }

  const pilotId = String(sandbox.world.ready.pilot.id);
  const first = await fetchPilotEvaluationList({ pilotId });
  const second = await fetchPilotEvaluationList({ pilotId, pageNum: 2 });
  expect(first.list).toHaveLength(10);
  expect(second.list.length).toBeGreaterThan(0);
  // Page one holds 10 and page two the rest: with a total of 13 that would be 3. The sum holds as
  // long as the pilot has no more than 20 reviews.
  expect(second.list).toHaveLength(first.total - 10);
});

test('a review bears the name that its author has now', async () => {
  const { pilot, user } = sandbox.world.ready;
  // The name changes after the reviews were written, so a name copied into a review at that time
  // would fail this test.
  user.nickname = '许家农场';
  const { list } = await fetchPilotEvaluationList({ pilotId: String(pilot.id) });
  expect(list.map(({ nickname }) => nickname)).toContain('许家农场');
});

test("a pilot's posts come in pages, and each counts once", async () => {
  const { pilot } = sandbox.world.ready;
  const author = { authorUserId: String(pilot.id), publishType: 1, pageSize: 10 } as const;
  const fetchPage = (pageNum: number) => fetchPublishPostUserList({ ...author, pageNum });
  const [first, second, third] = await Promise.all([1, 2, 3].map(fetchPage));
  expect([first.list.length, second.list.length]).toEqual([10, 10]);

  // Gathering the ids of three pages in a set drops repeats: a post shown on two pages would make
  // the set smaller than the publishCount. Three pages of 10 cover at most 30 posts.
  const ids = [first, second, third].flatMap(({ list }) => list.map(({ postId }) => postId));
  // The stats are those of the caller, so the pilot has to be logged in before they are compared.
  logIn(sandbox, pilot, 'pilot');
  expect((await fetchPublishMyStats()).publishCount).toBe(new Set(ids).size);
});

test('a homepage is kept as it was saved; who is no pilot has none', async () => {
  const { user, pilot } = sandbox.world.ready;
  // Two different refusals are told apart: no account has the id '1', while the user's account
  // exists without a pilot record.
  await expect(fetchPilotPublicHomepage({ userId: '1' })).rejects.toThrow('主页不存在');
  await expect(fetchPilotPublicHomepage({ userId: String(user.id) })).rejects.toThrow(
    '尚未通过审核',
  );

  logIn(sandbox, pilot, 'pilot');
  const { licenseUrl } = await fetchPilotHomepage();
  // licenseUrl is left out on purpose; the check below expects the earlier pictures to be kept.
  const update = { introduce: '飞防七年', droneUrl: ['uploads/a.png'], serviceType: ['航拍测绘'] };
  await updatePilotHomepage(update);
  expect(await fetchPilotHomepage()).toMatchObject({ ...update, licenseUrl });
  await expect(updatePilotHomepage({ ...update, droneUrl: [] })).rejects.toThrow('无人机照片');
});
