/*
 * Runs the scan screen in a stack of routes, with the scanner, analytics, homepage request and
 * picture picker mocked. Tests play the camera by calling the handler that the mocked
 * `ScannerCamera` stored last. They read the outcome from the alert on screen or from the params
 * that the order form prints. Several tests hold a call open to check what happens while it is
 * pending or after the screen was left.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { AlertHost } from '@/platform/alert';
import { getCameraPermission, readPictureCode, requestCameraPermission } from '@/platform/scanner';
import { trackEvent, trackEventData } from '@/services/analytics';
import { fetchPilotPublicHomepage, type PilotHomepage } from '@/services/api/pilot-homepage';
import { pickSingleImage } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText } from '@/test/press';
import { ScanScreen } from './scan-screen';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The handler is replaced at each render and stays set when the camera is
 * gone, so reports can also come at times when they must be ignored.
 */
let mockReport: ((text: string) => void) | undefined;
jest.mock('@/platform/scanner', () => ({
  getCameraPermission: jest.fn(),
  requestCameraPermission: jest.fn(),
  readPictureCode: jest.fn(),
  ScannerCamera({ onCode }: { onCode: (text: string) => void }) {
    mockReport = onCode;
    return null;
  },
}));
jest.mock('@/services/analytics');
jest.mock('@/services/api/pilot-homepage');
jest.mock('@/services/uploads', () => ({ pickSingleImage: jest.fn() }));
// The signed-in user, whose id stands in the last of the refused codes.
jest.mock('@/session', () => ({ userModel: { userId: '1873920456136927001' } }));

const ID = '1873920456136927133';
/**
 * Decodes to the name "50% A&B": %25 is the percent sign, the plus a space and %26 the ampersand.
 */
const WHOLE = `https://any.test/?trigger=link-order&flyerId=${ID}&flyerName=50%25+A%26B&flyerAvatar=https%3A%2F%2Fany.test%2F1.svg`;
/**
 * A byte order mark in front and a line break behind must not keep the JSON from being read. Name
 * and avatar are absent, so they have to come from the homepage.
 */
const BARE = `\uFEFF{"trigger":"link-order","data":{"flyerId":"${ID}"}}\r\n`;
const HOMEPAGE = { nickname: '陈默', avatarUrl: 'https://any.test/2.svg' } as PilotHomepage;
const GRANTED = { granted: true, canAskAgain: false };

const fetchHomepage = jest.mocked(fetchPilotPublicHomepage);
const readPicture = jest.mocked(readPictureCode);
/**
 * Waits in real time, as this test uses no fake timers, so that navigation and pending promises
 * can finish.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** The camera reports what it sees several times. */
async function show(text: string) {
  // `await null` lets promise callbacks run between reports, so the repeats reach the screen at
  // different stages of handling the first one.
  await act(async () => {
    for (let times = 0; times < 20; times++) {
      mockReport?.(text);
      await null;
    }
  });
  await settle();
}

const Layout = () => (
  <>
    <Stack />
    <AlertHost />
  </>
);
/**
 * Prints its params as JSON; `givenParams` cuts off the five characters of "form " and parses the
 * rest.
 */
const OrderForm = () => `form ${JSON.stringify(useRouteParams())}`;
const givenParams = () => JSON.parse(screen.getByText(/^form/).textContent?.slice(5) ?? '');

async function openScanner() {
  openRoutes('/', {
    './_layout.tsx': Layout,
    './index.tsx': () => 'opener',
    './scan.tsx': ScanScreen,
    './user/create-order.tsx': OrderForm,
  });
  // Pushed on top of the opener, so there is a screen to go back to.
  await act(async () => router.push('/scan'));
  await settle();
}

beforeEach(() => {
  // `ScannerCamera` is a plain function and not a `jest.fn`, so the reset leaves it working.
  jest.resetAllMocks();
  jest.mocked(getCameraPermission).mockResolvedValue(GRANTED);
  jest.mocked(pickSingleImage).mockResolvedValue({ uri: 'blob:1', width: 0, height: 0 });
});

// The number is how many analytics events one refusal sends: one for a text that is no ordering
// code, none for an empty or an own id.
test.each([
  ['hello', '无效的下单码', 1],
  ['https://any.test/?trigger=link-order&flyerId=', '无效的下单码', 0],
  ['{"trigger":"link-order","data":{"flyerId":"1873920456136927001"}}', '不能扫描自己的下单码', 0],
])('%s is refused once, until the alert is closed', async (text, message, events) => {
  await openScanner();
  // The second round shows that closing the alert makes the scanner listen again. The event count
  // then doubles, though each round reports the text 20 times.
  for (const times of [1, 2]) {
    await show(text);
    expect(screen.getByText(message)).toBeTruthy();
    await pressText('确定');
    // Alerts show one after the other: a second one would be here now.
    expect(screen.queryByText(message)).toBeNull();
    expect(trackEventData).toHaveBeenCalledTimes(times * events);
  }
});

// `found` has three meanings: undefined expects no homepage request, null makes the request fail,
// and an object is its answer. A failed request still opens the form, with name and avatar empty.
test.each([
  ['a whole code', WHOLE, undefined, '50% A&B', 'https://any.test/1.svg'],
  ['a bare code', BARE, HOMEPAGE, '陈默', 'https://any.test/2.svg'],
  ['a bare code without a network', BARE, null, '', ''],
])('%s leads to the order form, and back to the opener', async (_, text, found, name, avatar) => {
  if (found) fetchHomepage.mockResolvedValue(found);
  else fetchHomepage.mockRejectedValue(new Error('offline'));
  await openScanner();
  await show(text);

  expect(givenParams()).toEqual({
    preselectedFlyerId: ID,
    preselectedFlyerName: name,
    preselectedFlyerAvatar: avatar,
    orderChannel: 'code',
  });
  expect(fetchHomepage).toHaveBeenCalledTimes(found === undefined ? 0 : 1);
  expect(trackEvent).toHaveBeenCalledTimes(1);
  await act(async () => router.back());
  // The form took the scanner's place in the stack, so one step back reaches the opener at the
  // bottom.
  expect(router.canGoBack()).toBe(false);
});

// The picture fails in three ways: reading throws, finds nothing, or finds a text that is no
// ordering code.
test.each([
  [
    'is none',
    () => readPicture.mockRejectedValue(new Error('no picture')),
    '无法识别图片中的二维码',
  ],
  ['has no code', () => readPicture.mockResolvedValue(''), '未识别到二维码'],
  ['has another code', () => readPicture.mockResolvedValue('hello'), '无效的下单码'],
])('a picture that %s gets an alert; the camera waits meanwhile', async (_, prepare, message) => {
  await openScanner();
  // Holds the picker open. The good code that the camera sees now, and again behind the alert,
  // must not lead to the form.
  const pick = holdNextCall(jest.mocked(pickSingleImage));
  await pressText('相册');
  await show(WHOLE);
  prepare();
  await act(async () => pick({ uri: 'blob:1', width: 0, height: 0 }));
  await show(WHOLE);
  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.queryByText(/^form/)).toBeNull();

  await pressText('确定');
  // With the alert closed the same code counts again.
  await show(WHOLE);
  expect(givenParams().preselectedFlyerId).toBe(ID);
});

// Covers two late results: a homepage answer and a picture's text, each arriving after the way
// back. Neither may open the form or show an alert over another screen.
test('what comes after the scanner was left changes nothing', async () => {
  await openScanner();
  const finishFetch = holdNextCall(fetchHomepage);
  await show(BARE);
  expect(screen.getByText('获取飞手信息...')).toBeTruthy();
  await act(async () => router.back());
  await act(async () => finishFetch(HOMEPAGE));

  await act(async () => router.push('/scan'));
  await settle();
  const finishReading = holdNextCall(readPicture);
  await pressText('相册');
  await act(async () => router.back());
  await act(async () => finishReading('hello'));
  await settle();
  expect(screen.queryByText(/^form|无效的下单码/)).toBeNull();
});

// While `canAskAgain` is true the screen asks by itself: the first refusal leaves it true and the
// second makes it false, which gives two requests. After that only the button asks, and a grant
// removes it.
test('the camera is asked for until the answer is final, and then by the button', async () => {
  jest.mocked(getCameraPermission).mockResolvedValue({ granted: false, canAskAgain: true });
  const ask = jest.mocked(requestCameraPermission);
  ask.mockResolvedValueOnce({ granted: false, canAskAgain: true });
  ask.mockResolvedValueOnce({ granted: false, canAskAgain: false });
  await openScanner();
  expect(ask).toHaveBeenCalledTimes(2);

  ask.mockResolvedValueOnce(GRANTED);
  await pressText('授予权限');
  expect(screen.queryByText('授予权限')).toBeNull();
});

// Reading a picture must not depend on the camera permission, which is refused for good here.
test('who refuses the camera can still pick a picture of the code', async () => {
  jest.mocked(getCameraPermission).mockResolvedValue({ granted: false, canAskAgain: false });
  readPicture.mockResolvedValue(WHOLE);
  await openScanner();
  await pressText('相册');
  await settle();
  expect(givenParams().preselectedFlyerId).toBe(ID);
});
