/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { fetchNearbyPilots } from '@/services/api/location';
import {
  AuditStatus,
  Gender,
  type PilotAuditSubmitParams,
  pilotAuditSubmit,
  pilotPreCheck,
} from '@/services/api/pilot-audit';
import { fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';
import {
  createPilotQuote,
  deletePilotQuote,
  fetchPilotQuoteList,
  updatePilotQuote,
} from '@/services/api/pilot-quote';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { WORLD_CENTER } from '../test/world-center';
import { findDistrictId } from '../world/addresses';
import { accountByPhone } from '../world/people';

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

/**
 * Spread into each template that these tests create, where the ranges don't matter.
 */
const NO_RANGES = { heightDiffMin: 0, heightDiffMax: 0, distanceMin: 0, distanceMax: 0 };
/**
 * A single step whose price is the only thing that varies, so the price tells templates of the
 * same name apart.
 */
const ladder = (price: number) => [{ min: 0, max: 100, unit: '亩', price }];

test('templates are changed and deleted by their exact ids, long and short', async () => {
  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
  const [long, short] = (await fetchPilotQuoteList({ quoteType: 1 })).list;
  // An id of 19 digits is beyond what a JavaScript number holds exactly, so it must arrive as
  // text; a short one arrives as a number. Both are sent back as text below.
  expect([long.id, short.id]).toEqual([expect.stringMatching(/^\d{19}$/), expect.any(Number)]);

  const quote = { quoteType: 1, templateName: '玉米飞防', ...NO_RANGES };
  await createPilotQuote({ ...quote, quoteRule: JSON.stringify(ladder(12.5)) });
  const changed = { ...quote, id: String(long.id), quoteRule: JSON.stringify(ladder(9)) };
  await updatePilotQuote(changed);
  await deletePilotQuote({ id: String(short.id) });
  const { list } = await fetchPilotQuoteList({ quoteType: 1 });
  // The changed template keeps its place before the new one, and the deleted one is gone. Rules
  // are sent as JSON text but come back as arrays.
  expect(list).toMatchObject([
    { id: long.id, templateName: '玉米飞防', quoteRule: ladder(9) },
    { templateName: '玉米飞防', quoteRule: ladder(12.5) },
  ]);
  // Without a quoteType the list has one more, a template of another type that was there from the
  // start.
  expect((await fetchPilotQuoteList()).list).toHaveLength(3);

  const userId = String(sandbox.world.ready.pilot.id);
  // The public homepage has to show the same templates in the same order.
  expect((await fetchPilotPublicHomepage({ userId })).quoteAgri).toMatchObject(list);
});

test('an application waits, is refused with a reason, and then makes a pilot', async () => {
  const { accounts, objects } = sandbox.world;
  const phone = '13800000014';
  const applicant = accountByPhone(accounts, phone);
  // Stops with a clear message if the world lacks this phone, and also narrows the type for the
  // lines below.
  if (!applicant) throw new Error('Nobody has this phone');
  // Decides the waiting application: a reason refuses it, and no reason approves it.
  const judge = (reason?: string) =>
    request('/try/pilot/judge', { method: 'POST', data: { phone, reason } });
  logIn(sandbox, applicant, 'pilot');
  // This account begins as a refused applicant, and its licenseUrl from that time is used again in
  // the new application.
  const { auditStatus, auditReason, licenseUrl } = await pilotPreCheck();
  expect([auditStatus, auditReason]).toEqual([
    AuditStatus.REJECTED,
    expect.stringMatching('操控员执照'),
  ]);

  // Puts the picture into storage directly, where an upload would have put it, under the key that
  // the application names.
  objects.set('uploads/drone.png', { type: 'image/png', bytes: Buffer.from('') });
  const application: PilotAuditSubmitParams = {
    phone,
    sex: Gender.MALE,
    regionId: findDistrictId('合肥市', '包河区'),
    licenseUrl,
    droneUrl: ['uploads/drone.png'],
    droneType: 1,
    droneName: '禾翼 M10',
    serviceType: ['测绘'],
  };
  // The application is complete but for a quote. Once a template exists, the very same object is
  // accepted, which shows that the quote was all it lacked.
  await expect(pilotAuditSubmit(application)).rejects.toThrow('作业报价');
  const template = { quoteType: 3, templateName: '光伏巡检', ...NO_RANGES };
  await createPilotQuote({ ...template, quoteRule: JSON.stringify(ladder(3)) });
  await pilotAuditSubmit(application);
  expect(await pilotPreCheck()).toMatchObject({ auditStatus: AuditStatus.PENDING });
  await judge('照片不清晰');
  expect(await pilotPreCheck()).toMatchObject({ auditReason: '照片不清晰' });

  // After a refusal the same application may simply be sent again.
  await pilotAuditSubmit(application);
  await judge();
  // Approval also clears the reason of the refusal before.
  expect(await pilotPreCheck()).toMatchObject({
    auditStatus: AuditStatus.APPROVED,
    auditReason: '',
    droneUrl: application.droneUrl,
  });
  // Switches to a customer, because the rest is about what others see of the new pilot.
  logIn(sandbox, sandbox.world.ready.user);
  const { quoteHighAlt } = await fetchPilotPublicHomepage({ userId: String(applicant.id) });
  expect(quoteHighAlt).toMatchObject([{ templateName: '光伏巡检' }]);
  const nearby = await fetchNearbyPilots({ ...WORLD_CENTER, userType: 'pilot' });
  // Searches the whole answer as text, so the check doesn't depend on how nearby pilots are
  // grouped.
  expect(JSON.stringify(nearby)).toContain(applicant.nickname);
});
