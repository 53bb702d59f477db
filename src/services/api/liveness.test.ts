/*
 * Checks both steps of a verification: faulty input fails before a request leaves, sound input
 * goes out trimmed, and an unusable answer becomes an error. Only `request` is mocked, so the card
 * number check is the real one.
 */
import { getErrorText, request } from '@/core/http';
import { getAuthStatusText, livenessAuthCall, livenessRecheck } from './liveness';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

// Drops recorded calls and prepared answers, so that "not called" holds whichever test ran before.
beforeEach(() => jest.mocked(request).mockReset());

const params = {
  callbackUrl: ' derezir://deeplink ',
  cardName: ' 许禾 ',
  cardNo: ' 1101011990010112 ',
};
/**
 * 17 digits and a small x, with spaces around them that must not count.
 */
const valid = { ...params, cardNo: ' 11010119900101123x ' };

// The first row lacks all three values and pins which is named first. The last three numbers are
// one character short, end in a wrong letter, and are one character long.
test.each([
  [{ callbackUrl: ' ', cardName: '', cardNo: '' }, '缺少回调地址'],
  [{ cardName: ' ', cardNo: '' }, '请输入真实姓名'],
  [{ cardNo: ' ' }, '请输入身份证号'],
  [{ cardNo: '11010119900101123' }, '身份证号格式不正确'],
  [{ cardNo: '11010119900101123a' }, '身份证号格式不正确'],
  [{ cardNo: '11010119900101123x1' }, '身份证号格式不正确'],
])('a verification with %j does not start: %s', async (fields, message) => {
  const failure = await livenessAuthCall({ ...valid, ...fields }).catch((error: unknown) => error);
  expect(getErrorText(failure, '')).toBe(message);
  expect(request).not.toHaveBeenCalled();
});

test('a verification starts with trimmed values and gives the address of its page', async () => {
  jest.mocked(request).mockResolvedValue({ authUrl: 'https://auth.example/1' });
  await expect(livenessAuthCall(valid)).resolves.toBe('https://auth.example/1');
  const [, options] = jest.mocked(request).mock.lastCall ?? [];
  expect(options?.data).toEqual({
    callbackUrl: 'derezir://deeplink',
    cardName: '许禾',
    cardNo: '11010119900101123x',
  });
});

// The 7 is truthy, so it shows that an address must also be a text.
test.each([null, '', {}, { authUrl: '' }, { authUrl: 7 }])(
  '%j holds no address',
  async (answer) => {
    jest.mocked(request).mockResolvedValue(answer);
    await expect(livenessAuthCall(valid)).rejects.toThrow('认证服务返回异常，请稍后重试');
  },
);

test('a recheck needs a token, and an answer with a number for its status', async () => {
  await expect(livenessRecheck({ authToken: ' ' })).rejects.toThrow(
    '缺少认证凭证，请重新进行人脸识别',
  );
  expect(request).not.toHaveBeenCalled();

  // The text '1' is refused too, although `toNumber` alone would read it as 1.
  for (const answer of [null, 'ok', {}, { status: '1' }]) {
    jest.mocked(request).mockResolvedValue(answer);
    await expect(livenessRecheck({ authToken: 't' })).rejects.toThrow(
      '核验服务返回异常，请稍后重试',
    );
  }
  // `reason` has no reader of its own, yet it must come through.
  const answer = { status: 2, cardName: '许禾', cardId: '1', reason: '光线不足' };
  jest.mocked(request).mockResolvedValue(answer);
  await expect(livenessRecheck({ authToken: ' t ' })).resolves.toEqual(answer);
  expect(request).toHaveBeenLastCalledWith(
    expect.any(String),
    expect.objectContaining({ data: { authToken: 't' } }),
  );
});

test('each status has its text', () => {
  // 0 is no member of `AuthStatus` and gets the fallback text.
  expect([1, 2, 0].map(getAuthStatusText)).toEqual(['认证通过', '认证不通过', '未知状态']);
});
