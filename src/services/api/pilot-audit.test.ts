/*
 * Follows a pilot's application from its check, through sending, to reading how it stands, with
 * pilotRequest mocked so that no call leaves the test. The check is tried with small changes to
 * one valid application, and the same application is then sent as it is. The last test queues one
 * answer before each call that reads the status.
 */
import { pilotRequest } from '@/core/http';
import {
  Gender,
  type PilotAuditSubmitParams,
  pilotAuditSubmit,
  pilotPreCheck,
  validateAuditSubmitParams,
} from './pilot-audit';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  pilotRequest: jest.fn(),
}));

/**
 * Passes every check as it stands. The spaces around the phone and the drone name are there for
 * the sending test to see them trimmed.
 */
const VALID: PilotAuditSubmitParams = {
  phone: ' 13800000001 ',
  sex: Gender.UNKNOWN,
  regionId: 1029,
  licenseUrl: ['a', 'b'],
  droneUrl: ['c'],
  droneType: 4,
  droneName: ' T50 ',
  serviceType: ['巡检', '测绘'],
};
/**
 * One picture more than the three allowed.
 */
const FOUR = ['1', '2', '3', '4'];

// Rows that break two rules expect the message of the earlier one, so they also fix the order of
// the checks: a blank phone without a sex asks for the phone.
test.each<[Partial<PilotAuditSubmitParams>, string | null]>([
  [{}, null],
  [{ phone: ' ', sex: undefined }, '请输入联系电话'],
  [{ phone: '12800000001' }, '请输入正确的手机号'],
  [{ phone: '138000000012' }, '请输入正确的手机号'],
  [{ sex: undefined, regionId: 0 }, '请选择性别'],
  [{ sex: 3 as Gender }, '性别参数无效'],
  [{ regionId: 0, licenseUrl: [] }, '请选择服务地区'],
  [{ licenseUrl: [], droneUrl: [] }, '请上传执照证书图片'],
  [{ licenseUrl: FOUR, droneUrl: [] }, '执照证书图片最多上传3张'],
  [{ droneUrl: [], droneType: undefined }, '请上传无人机照片'],
  [{ droneUrl: FOUR }, '无人机照片最多上传3张'],
  [{ droneType: undefined, droneName: '' }, '请选择无人机机型'],
  [{ droneType: 0 }, '无人机机型参数无效'],
  [{ droneName: ' ', serviceType: [] }, '请输入无人机名称'],
  [{ serviceType: [] }, '请选择服务类型'],
])('an application with %j is checked: %s', (changes, message) => {
  // The spread copies undefined as well, so a row can take a valid value away.
  expect(validateAuditSubmitParams({ ...VALID, ...changes })).toBe(message);
});

test('sends trimmed texts, and lists as JSON texts', async () => {
  await pilotAuditSubmit(VALID);
  expect(pilotRequest).toHaveBeenCalledWith('/api/v1/user/profile/pilotAuditSubmit', {
    method: 'POST',
    data: {
      phone: '13800000001',
      sex: 0,
      regionId: 1029,
      licenseUrl: '["a","b"]',
      droneUrl: '["c"]',
      droneType: 4,
      droneName: 'T50',
      serviceType: '["巡检","测绘"]',
    },
  });
});

test('reads pictures from a JSON text or a list, and fails without a status', async () => {
  const answer = { auditStatus: 3, licenseUrl: '["a"]', droneUrl: ['c'] };
  jest.mocked(pilotRequest).mockResolvedValueOnce(answer);
  expect(await pilotPreCheck()).toMatchObject({ licenseUrl: ['a'], droneUrl: ['c'] });

  // A text that cannot be parsed becomes an empty list and does not fail the call.
  jest.mocked(pilotRequest).mockResolvedValueOnce({ ...answer, droneUrl: 'not json' });
  expect(await pilotPreCheck()).toMatchObject({ droneUrl: [] });

  // The text '2' fails like a missing status, because only a number is accepted.
  jest.mocked(pilotRequest).mockResolvedValueOnce({ ...answer, auditStatus: '2' });
  await expect(pilotPreCheck()).rejects.toThrow('查询审核状态失败，请稍后重试');
});
