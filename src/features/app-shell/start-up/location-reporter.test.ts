/*
 * Runs a reporter on a fake clock with the device position and the server call mocked, and checks
 * when a report goes out. The permission, the position, the role and the session are changed
 * between ticks to reach each way out of a tick. The distance and the coordinate shift are the
 * real ones, so moves are given in metres and turned into degrees.
 */
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import {
  getCurrentPosition,
  hasLocationPermission,
  requestLocationPermission,
} from '@/platform/location';
import { reportLocation } from '@/services/api/location';
import { holdNextCall } from '@/test/hold-next-call';
import { LocationReporterService } from './location-reporter';

jest.mock('@/platform/location');
jest.mock('@/services/api/location');

const MINUTE_MS = 60_000;
const START = { longitude: 117.22, latitude: 31.82 };
/** Degrees of latitude. */
const METER = 360 / (Math.PI * 12_742_000);

const takePosition = jest.mocked(getCurrentPosition);
const report = jest.mocked(reportLocation);
const pilot = getRoleStorage('pilot');
let reporter: LocationReporterService;

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  for (const level of ['info', 'warn'] as const) jest.spyOn(console, level).mockReturnValue();
  // Has to follow the reset above, which drops return values set by earlier tests.
  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  takePosition.mockResolvedValue(START);
  setCurrentRole('pilot');
  pilot.setSession({ token: 'a' });
  // A new one for each test, because an instance remembers that it has asked for permission, even
  // across a stop.
  reporter = new LocationReporterService();
});

afterEach(() => reporter.stop());

/**
 * Zero still has a use: it lets the promises of the first tick finish without reaching the next
 * minute.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** To the north-east. */
function move(meters: number) {
  const { longitude, latitude } = START;
  // Shares of 0.8 and 0.6 make the straight distance equal to the argument: 50 metres are 40 east
  // and 30 north. A degree of longitude shrinks with the cosine of the latitude, hence the
  // division.
  const east = (0.8 * meters * METER) / Math.cos((latitude * Math.PI) / 180);
  const north = 0.6 * meters * METER;
  takePosition.mockResolvedValue({ longitude: longitude + east, latitude: latitude + north });
}

test('reports at once, then each minute if the pilot has moved 50 metres', async () => {
  reporter.start();
  // The second start is ignored while the timer runs, or there would be two reports below.
  reporter.start();
  await pass(0);
  expect(report.mock.calls).toEqual([
    [{ lon: expect.closeTo(117.2254871), lat: expect.closeTo(31.8180077), userType: 'pilot' }],
  ]);
  // A cached position may be half an interval old: 60,000 / 2 = 30,000.
  expect(takePosition.mock.calls).toEqual([[{ timeout: 8000, maximumAge: 30_000 }]]);
  expect(reporter.lastReportAt).toBe(Date.now());

  move(49);
  // 49 metres are under the limit of 50, so the tick looks but sends nothing, and the first report
  // stays the one to compare with.
  await pass(MINUTE_MS);
  expect(report).toHaveBeenCalledTimes(1);
  // The shift to the Chinese frame differs a little from place to place.
  move(50.1);
  await pass(MINUTE_MS);
  expect(report).toHaveBeenCalledTimes(2);
});

test('compares with the last report that arrived', async () => {
  report.mockRejectedValueOnce(new Error('服务繁忙'));
  reporter.start();
  await pass(0);
  expect([report.mock.calls.length, reporter.lastReportAt]).toEqual([1, 0]);
  await pass(MINUTE_MS);
  // The first minute sends the same place again, as the failed report wasn't remembered. The
  // second finds that report and no movement, so the count stays at 2.
  await pass(MINUTE_MS);
  expect(report).toHaveBeenCalledTimes(2);

  reporter.stop();
  await pass(MINUTE_MS);
  expect([report.mock.calls.length, reporter.lastReportAt]).toEqual([2, 0]);
  // Stopping forgot the last report, so the same place is sent again at once.
  reporter.start();
  await pass(0);
  expect(report).toHaveBeenCalledTimes(3);
});

test.each([
  ['a user', () => setCurrentRole('user')],
  ['a pilot who is logged out', () => pilot.clearSession()],
])('never looks for %s', async (_case, become) => {
  become();
  reporter.start();
  await pass(0);
  expect(hasLocationPermission).not.toHaveBeenCalled();
  expect(takePosition).not.toHaveBeenCalled();
});

test('asks once, and reports when the permission comes later', async () => {
  jest.mocked(hasLocationPermission).mockResolvedValue(false);
  reporter.start();
  await pass(2 * MINUTE_MS);
  // Three ticks have run, at 0, 1 and 2 minutes. Only the first may ask; the later ones just look
  // whether permission is there.
  expect(requestLocationPermission).toHaveBeenCalledTimes(1);
  expect(takePosition).not.toHaveBeenCalled();

  jest.mocked(hasLocationPermission).mockResolvedValue(true);
  await pass(MINUTE_MS);
  expect(report).toHaveBeenCalledTimes(1);
});

test.each([
  ['the role was switched', () => setCurrentRole('user')],
  ['the pilot has logged out', () => pilot.clearSession()],
  [
    'another pilot has logged in',
    () => {
      pilot.clearSession();
      pilot.setSession({ token: 'b' });
    },
  ],
])('a position that is found after %s is not reported', async (_case, change) => {
  // Keeps the position search open, so the change falls between the check before it and the one
  // after it.
  const find = holdNextCall(takePosition);
  reporter.start();
  await pass(0);
  change();
  find(START);
  await pass(0);
  // Shows that the search had really begun, so it was the later check that held the report back.
  expect(takePosition).toHaveBeenCalledTimes(1);
  expect(report).not.toHaveBeenCalled();
});

test('the next pilot on the phone is reported at the same place too', async () => {
  reporter.start();
  await pass(0);
  setCurrentRole('user');
  await pass(MINUTE_MS);
  setCurrentRole('pilot');
  await pass(MINUTE_MS);
  // Same session and same place: switching the role there and back doesn't make the pilot new.
  expect(report).toHaveBeenCalledTimes(1);

  pilot.clearSession();
  // A new login is a new session, so the distance to the former pilot's report isn't compared at
  // all.
  pilot.setSession({ token: 'b' });
  await pass(MINUTE_MS);
  expect(report).toHaveBeenCalledTimes(2);
});
