/*
 * Runs the certification page in a real router with its server calls, session, alerts and uploads
 * replaced, and follows a pilot through applying, being refused and applying again. The helpers
 * open the page with a given status, fill the form in and wait out the guard against double
 * presses. The mocked pilot model is one object shared by all tests, and answers queued on the
 * mocks are used up in order, so the place of each queued answer matters.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { StrictMode } from 'react';
import { ApiError } from '@/core/http';
import { toast } from '@/core/toast';
import type { RegionPickerProps } from '@/features/profile/region-picker/region-picker';
import { showAlert } from '@/platform/alert';
import { trackEventData } from '@/services/analytics';
import {
  AuditStatus,
  type PilotAuditInfo,
  pilotAuditSubmit,
  pilotPreCheck,
} from '@/services/api/pilot-audit';
import { fetchPilotQuoteList, type PilotQuote } from '@/services/api/pilot-quote';
import { CityLocator } from '@/services/location/city-locator';
import { NOWHERE } from '@/services/location/locator-state';
import { pilotModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, type } from '@/test/press';
import type { UploadedImage } from '@/ui/image-upload';
import { FlyerCertPage } from './flyer-cert-page';

// A plain object, so that a test can assign the pilot's fields directly.
jest.mock('@/session', () => ({
  pilotModel: {},
  refreshUserInfo: jest.fn(async () => {}),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));
// Only the two calls are replaced; the enums must stay real, since page and tests compare with
// them.
jest.mock('@/services/api/pilot-audit', () => ({
  ...jest.requireActual('@/services/api/pilot-audit'),
  pilotAuditSubmit: jest.fn(),
  pilotPreCheck: jest.fn(),
}));
jest.mock('@/services/api/pilot-quote');
// The upload becomes a button that adds one image per press.
jest.mock('@/ui/image-upload', () => ({
  ImageUpload({ images, onImagesChange }: MockUploadProps) {
    const label = '上传';
    // Named after the number of images already there: the first in an empty list is new-0.png, but
    // one added to an old photo is new-1.png.
    const image = { uri: 'blob:1', url: `new-${images.length}.png` };
    return (
      <button onClick={() => onImagesChange([...images, image])} type="button">
        {label}
      </button>
    );
  },
}));
/**
 * Jest lifts mock factories above the other code and lets them refer to outer variables only if
 * their names begin with mock.
 */
const mockPicker = {} as { props: RegionPickerProps };
jest.mock('@/features/profile/region-picker/region-picker', () => ({
  RegionPicker(props: RegionPickerProps) {
    // Keeps the latest props, so that a test can confirm a region without a picker on the screen.
    mockPicker.props = props;
    return null;
  },
}));

interface MockUploadProps {
  images: UploadedImage[];
  onImagesChange: (images: UploadedImage[]) => void;
}

const submit = jest.mocked(pilotAuditSubmit);
const preCheck = jest.mocked(pilotPreCheck);
const quoteList = jest.mocked(fetchPilotQuoteList);
/**
 * Stands for both kinds of toast, so a test sees the last message whichever kind it was.
 */
const told = jest.fn();

/**
 * The record of a refused application; its class, name and photos are what the next form starts
 * with.
 */
const REFUSED: PilotAuditInfo = {
  auditStatus: AuditStatus.REJECTED,
  auditReason: '执照照片不清晰',
  cardName: '许禾',
  phone: '13900000009',
  droneType: 1,
  droneName: 'T20',
  droneUrl: ['old-drone.png'],
  licenseUrl: ['old-license.png'],
};
const APPROVED = { ...REFUSED, auditStatus: AuditStatus.APPROVED };

// Clearing forgets the calls but keeps implementations, so the quote list gets its usual answer
// again after a test that changed it.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(toast, 'info').mockImplementation(told);
  jest.spyOn(toast, 'error').mockImplementation(told);
  // Locating fails by default, which leads to the alert that the first test expects.
  jest.spyOn(CityLocator, 'reload').mockResolvedValue({ ...NOWHERE, error: '位置权限被拒绝' });
  // Only quote type 3 has a template, so the count over the types comes to 1.
  quoteList.mockImplementation(async ({ quoteType } = {}) => ({
    list: quoteType === 3 ? [{} as PilotQuote] : [],
  }));
});

const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * Waits in real time inside act, so that state updates from answers arriving meanwhile are applied
 * before the next check.
 */
const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));
/** Until a press is no longer taken for the second one of a double press. */
const settle = () => wait(360);
/**
 * Cuts everything up to the last slash, so the checks don't depend on the base that an image's
 * address gets.
 */
const pictures = () =>
  [...document.querySelectorAll('img')].map(({ src }) => src.replace(/.*\//, ''));

/**
 * Must assign the pilot before the routes open, as the page starts from that status. Fields not
 * named here, such as a card name set by an earlier test, stay on the shared object.
 */
async function openPage(pilotAuditStatus: AuditStatus, realPerson = true) {
  const person = { pilotAuditStatus, realPerson, cardNo: '341181199001011234' };
  Object.assign(pilotModel, person);
  openRoutes('/profile/flyer-cert', {
    './_layout.tsx': Stack,
    './profile/flyer-cert.tsx': () => (
      <StrictMode>
        <FlyerCertPage />
      </StrictMode>
    ),
    './profile/job-quote.tsx': () => null,
  });
  // Lets the answers that are ready at once arrive before the test looks at the page.
  await wait(0);
}

/**
 * Fills in every field through the page. It adds to what is there, so on a form that starts with
 * old photos the new ones come after them.
 */
async function fillIn() {
  type('联系电话', '+86 138 0000 0001');
  await pressText('请选择省/市/区县');
  const hefei = { province: '安徽省', city: '合肥市', regionId: 1029, lng: 0, lat: 0 };
  // No district is given, so the field reads province and city only.
  act(() => mockPicker.props.onConfirm({ level: 3, ...hefei }));
  // The licence card comes before the drone card, so index 0 is the licence and 1 the drone.
  await pressText('上传', 0);
  await pressText('上传', 1);
  await pressText('中型');
  type('机型名称', 'T50');
  // Each press toggles: 巡检 goes on, 测绘 on, 巡检 off and on again, which leaves 测绘 before 巡检.
  for (const tag of ['巡检', '测绘', '巡检', '巡检']) await pressText(tag);
  // Opening the agreement also ticks it, so the checkbox needn't be pressed.
  await pressText('《飞手入驻协议》');
}

test('asks for what is missing in its order, and sends the application once', async () => {
  await openPage(AuditStatus.NOT_SUBMITTED, false);
  expect(preCheck).not.toHaveBeenCalled();
  expect(isShown('已添加1条')).toBe(true);
  // Settles after each attempt, or the next press would be dropped as the second of a double one.
  const tryToSubmit = async (message: string) => {
    await pressText('提交申请');
    expect(told).toHaveBeenLastCalledWith(message);
    await settle();
  };
  await tryToSubmit('请先完成实名认证，再提交飞手认证');
  // Changes the model while the page is open, so the press has to read the pilot afresh.
  Object.assign(pilotModel, { realPerson: true, cardName: '许禾' });
  await tryToSubmit('请先阅读并同意《飞手入驻协议》');
  await pressText('我已阅读并同意');
  await tryToSubmit('请选择无人机机型');
  await pressText('小型');
  await tryToSubmit('请输入联系电话');

  await fillIn();
  expect(showAlert).toHaveBeenCalledWith('定位失败', '位置权限被拒绝');
  expect(isShown('安徽省 合肥市')).toBe(true);
  // The server's refusal is reported, and the form stays open for another attempt.
  submit.mockRejectedValueOnce(new ApiError(500, '服务繁忙'));
  await pressText('提交申请');
  expect(told).toHaveBeenLastCalledWith('提交失败', '服务繁忙');
  await settle();

  // Holds the answer back, so that the next press falls into a running submission.
  const finish = holdNextCall(submit);
  await pressText('提交申请');
  await settle();
  await press('提交申请');
  await act(async () => finish());
  // One call failed and one was held; the press made while it was held added none.
  expect(submit).toHaveBeenCalledTimes(2);
  expect(submit).toHaveBeenLastCalledWith({
    phone: '13800000001',
    sex: 1,
    regionId: 1029,
    licenseUrl: ['new-0.png'],
    droneUrl: ['new-0.png'],
    droneType: 2,
    droneName: 'T50',
    serviceType: ['测绘', '巡检'],
  });
  // One event for two calls: the failed attempt isn't tracked.
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['my_flyer_cert_submit', { cert_type: '2' }],
  ]);
  expect(isShown('审核中')).toBe(true);
  expect(isShown('许禾')).toBe(true);
});

// An error with status 0 leaves open whether the server got the application. The check fails as
// well, so the first press can only report a failure; the second finds a pending application and
// must not send it again.
test('an application whose answer got lost counts as sent', async () => {
  await openPage(AuditStatus.NOT_SUBMITTED);
  await fillIn();
  submit.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  preCheck.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await pressText('提交申请');
  expect(told).toHaveBeenLastCalledWith('提交失败', '网络异常');
  await settle();

  preCheck.mockResolvedValueOnce({ ...REFUSED, auditStatus: AuditStatus.PENDING });
  await pressText('提交申请');
  expect(submit).toHaveBeenCalledTimes(1);
  expect(told).toHaveBeenCalledTimes(1);
  expect(isShown('审核中')).toBe(true);
});

// An unknown count shows neither text. The message at the press tells whether a template was
// found: the demand for a quote comes before the one for the agreement, so being asked to agree
// means that the count was made up for.
test('a count of templates that failed is made up for at the press', async () => {
  quoteList.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  quoteList.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await openPage(AuditStatus.NOT_SUBMITTED);
  expect(isShown(/已添加|未添加/)).toBe(false);
  await pressText('提交申请');
  expect(told).toHaveBeenLastCalledWith('请先阅读并同意《飞手入驻协议》');

  // From here on each count finds nothing, so the return to the page brings the count down to
  // none.
  quoteList.mockResolvedValue({ list: [] });
  await settle();
  act(() => router.push('/profile/job-quote'));
  act(() => router.back());
  await wait(0);
  expect(isShown('未添加')).toBe(true);
  await pressText('提交申请');
  expect(told).toHaveBeenLastCalledWith('请先添加至少一条作业报价');

  // Somebody has just written one, but the count at the return fails.
  await settle();
  act(() => router.push('/profile/job-quote'));
  // The queued failure is used first, at the return; the press then gets the lasting answer with
  // one template.
  quoteList.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  quoteList.mockResolvedValue({ list: [{} as PilotQuote] });
  act(() => router.back());
  await wait(0);
  await pressText('提交申请');
  expect(told).toHaveBeenLastCalledWith('请先阅读并同意《飞手入驻协议》');
});

// Goes through the whole course: a failed check, a retry, a refusal, a second application and at
// last an approval.
test('a refused pilot applies again with new photos, and sees those', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  preCheck.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await openPage(AuditStatus.PENDING);
  expect(isShown('审核中')).toBe(true);
  // The rows for the photos aren't drawn before the application is loaded, so their fallback text
  // must be absent.
  expect(isShown('未上传')).toBe(false);
  // The session still says pending; the check's answer takes precedence over it.
  preCheck.mockResolvedValue(REFUSED);
  await pressText('重试');
  expect(isShown('认证失败')).toBe(true);
  expect(isShown('执照照片不清晰')).toBe(true);
  expect(isShown('3411 **** **** **** 1234')).toBe(true);
  expect(pictures()).toEqual(['old-drone.png', 'old-license.png']);

  await pressText('重新认证');
  // The second press of a double one.
  await pressText('提交申请');
  expect(told).not.toHaveBeenCalled();
  // The size class comes from the refused record, where it is 1.
  expect(screen.getByRole('radio', { name: '小型', checked: true })).toBeTruthy();
  await settle();
  await fillIn();
  // Coming back while the check still answers with the refusal must not close the form or empty
  // it; the submission below needs all of its values.
  act(() => router.push('/profile/job-quote'));
  act(() => router.back());
  await wait(0);
  await pressText('提交申请');
  expect(isShown('审核中')).toBe(true);
  // Each list held one old photo, so the added ones are named new-1.png. Both drone photos show,
  // but of the licences only the first, which is the old one.
  expect(pictures()).toEqual(['old-drone.png', 'new-1.png', 'old-license.png']);

  // The return to the page asks again, which is how the approval gets shown.
  preCheck.mockResolvedValue(APPROVED);
  act(() => router.push('/profile/job-quote'));
  act(() => router.back());
  await wait(0);
  expect(isShown('已认证')).toBe(true);
});

test.each([
  ['a refusal leaves the form open', REFUSED, '提交申请'],
  ['an approval shows', APPROVED, '已认证'],
  ['a failure leaves the form open', new ApiError(0, '网络异常'), '提交申请'],
])('applying again before the check has ended: %s', async (_name, outcome, text) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // The check stays open until the test ends it, so the wish to apply again comes first.
  const finish = holdNextCall(preCheck);
  await openPage(AuditStatus.REJECTED);
  await pressText('重新认证');
  // The form has to wait for the check, since the old record may still fill it or an approval make
  // it needless.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(isShown('提交申请')).toBe(false);
  // The rejected promise is made here and not in the table, where it would be reported as
  // unhandled before its test began.
  await act(async () =>
    finish(outcome instanceof Error ? Promise.reject(outcome) : (outcome as PilotAuditInfo)),
  );
  expect(isShown(text)).toBe(true);
});
