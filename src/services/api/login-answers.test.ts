/*
 * Pins how login and refresh answers of different shapes are read into one fixed result, and which
 * `ApiError` comes out when the tokens are missing. The readers are called directly on plain
 * bodies, so no request or mock is involved.
 */
import { extractLoginResult, normalizeRefreshTokenResult } from './login-answers';

const record = { userId: '1234567890123456789', nickname: '张三', realPerson: '1', isBanned: '0' };
const imInfo = { userSig: 's', sdkAppId: '14', userId: 'im7' };

test.each([
  [
    'tokens on top, the record below',
    { token: 't', refreshToken: 'r', userInfo: { ...record, imInfo } },
  ],
  [
    'everything one level down',
    { userInfo: { token: 't', refreshToken: 'r', imInfo, userInfo: record } },
  ],
  ['everything flat', { token: 't', refreshToken: 'r', imInfo, ...record }],
])('a login answer with %s', (_name, body) => {
  const result = extractLoginResult(body);
  // No body here names a lifetime, and a login leaves it undefined, where a refresh gives 0.
  expect(result.accessExpiresIn).toBeUndefined();
  // In the flat body the tokens lie among the person's own members. `toMatchObject` ignores extra
  // members, so a leaked token needs this check of its own.
  expect(result.userInfo).not.toHaveProperty('token');
  expect(result).toMatchObject({
    token: 't',
    refreshToken: 'r',
    role: '',
    userInfo: {
      userId: '1234567890123456789',
      nickname: '张三',
      cardNo: '',
      pilotAuditStatus: 0,
      realPerson: true,
      isBanned: false,
    },
    imInfo: { userSig: 's', sdkAppId: 14, expireTime: 0, userId: 'im7' },
  });
});

// An empty outer token still wins over the inner 't', because `??` passes over only null and
// undefined; that login is refused.
test.each([
  [extractLoginResult, null, '登录返回数据异常'],
  [extractLoginResult, { token: '', userInfo: { token: 't' } }, '登录返回缺少 token'],
  [normalizeRefreshTokenResult, '<html>', '刷新 Token 返回数据异常'],
  [normalizeRefreshTokenResult, { data: { token: 't' } }, '刷新 Token 返回缺少 token'],
])('%p refuses %j', (read, body, message) => {
  expect(() => read(body)).toThrow(expect.objectContaining({ status: 0, message, data: body }));
});

test('a refused refresh keeps its code, which tells an overloaded server apart', () => {
  const refuse = () => normalizeRefreshTokenResult({ code: 503, message: '系统繁忙' });
  expect(refuse).toThrow(
    expect.objectContaining({ status: 503, message: '刷新 Token 返回缺少 token' }),
  );
});

test('a refresh answer comes with or without its envelope', () => {
  const tokens = { role: 'user', token: 't', refreshToken: 'r', accessExpiresIn: 600 };
  expect(normalizeRefreshTokenResult({ code: 0, data: tokens })).toEqual(tokens);
  expect(normalizeRefreshTokenResult({ token: 't', refreshToken: 'r' })).toEqual({
    ...tokens,
    role: '',
    accessExpiresIn: 0,
  });
});
