/*
 * Runs the request functions against a real HTTP server on this machine, so that headers, query,
 * body and failures take the whole way through the client. Each test sets the server's answer and
 * then looks at what arrived there, what the caller got, and whether the unauthorized handler was
 * called. The later tests also watch the order of side effects: the loading entry, the end of the
 * session and the notes about changed subjects.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { followChanges } from '@/core/changes';
import {
  ApiError,
  pilotRequest,
  type RequestOptions,
  request,
  setUnauthorizedHandler,
  userRequest,
} from '@/core/http';
import { loading } from '@/core/loading';
import { getAccount, getRoleStorage, setCurrentRole, startSessionEpoch } from '@/core/storage';

const LONG = '1790123456789012345';

/**
 * Read anew for every incoming call, so a test can replace it between two requests.
 */
let answer: (request: IncomingMessage, response: ServerResponse) => void;
let url: string;
const server = createServer((incoming, response) => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  // The page and the server have different origins, and the requests carry headers of their own,
  // so the browser asks for permission first. Echoing the names it asks for allows them all.
  response.setHeader(
    'Access-Control-Allow-Headers',
    incoming.headers['access-control-request-headers'] ?? '',
  );
  // The permission request ends here, so the answers set by tests see just the real calls and
  // their records hold no extra entries.
  if (incoming.method === 'OPTIONS') response.end();
  else answer(incoming, response);
});

const answerWith = (body: string, status = 200, type = 'application/json') => {
  answer = (_request, response) => {
    response.writeHead(status, { 'Content-Type': type }).end(body);
  };
};

const unauthorized = jest.fn();

beforeAll(async () => {
  // Port 0 lets the system choose a free one, which the address then tells.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});

afterAll(() => {
  // The timeout test leaves a request unanswered; close alone would wait for such a connection to
  // end.
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  localStorage.clear();
  // A reset also removes what an earlier test made the handler do, such as returning a promise
  // that never settles.
  unauthorized.mockReset();
  setUnauthorizedHandler(unauthorized);
});

test('a request names its role and carries that role’s newest token', async () => {
  const seen: (string | undefined)[][] = [];
  answer = ({ headers }, response) => {
    seen.push([headers['x-app-role'] as string, headers.authorization]);
    // The header counts milliseconds; a time in seconds would be near 1.7e9 and fail here.
    expect(Number(headers['x-request-time'])).toBeGreaterThan(1.7e12);
    response.end('{"code":0,"data":null}');
  };
  await request(url);
  setCurrentRole('pilot');
  getRoleStorage('pilot').setSession({ token: 'first' });
  await request(url);
  getRoleStorage('pilot').setSession({ token: 'second' });
  await request(url);
  await request(url, { skipAuth: true });
  // The role in the options loses, because userRequest puts its own role after them.
  await userRequest(url, { role: 'pilot' });
  expect(seen).toEqual([
    ['user', undefined],
    ['pilot', 'Bearer first'],
    ['pilot', 'Bearer second'],
    ['pilot', undefined],
    ['user', undefined],
  ]);
});

test('a call in the name of an account keeps to it, and isn’t made once its login has ended', async () => {
  const seen: unknown[] = [];
  answer = ({ headers }, response) => {
    seen.push(headers['x-app-role']);
    response.end('{"code":0,"data":null}');
  };
  // The account is taken before the role changes, so the first call must go out as user although
  // pilot is the current role by then.
  const account = getAccount('user');
  setCurrentRole('pilot');
  await request(url, { account });
  // A new epoch makes the account's login a past one. The second call is then refused before any
  // client is chosen, which is why the server sees one call and the handler none.
  startSessionEpoch('user');
  await expect(request(url, { account })).rejects.toThrow('登录已变更，请重新操作');
  expect(seen).toEqual(['user']);
  expect(unauthorized).not.toHaveBeenCalled();
});

// A success code without a data member doesn't count as an envelope, nor does a code that is a
// text, so both bodies arrive whole. With skipBusinessCheck even a 401 in the envelope is mere
// data.
test.each<[string, string, unknown, RequestOptions]>([
  ['empty data', '{"code":0,"data":null}', null, {}],
  ['exact ids', `{"code":200,"data":{"orderId":${LONG}}}`, { orderId: LONG }, {}],
  ['a success without data', '{"code":0,"msg":"ok"}', { code: 0, msg: 'ok' }, {}],
  ['a record with a code of its own', '{"code":"500","data":1}', { code: '500', data: 1 }, {}],
  [
    'an unchecked envelope',
    '{"code":401,"data":1}',
    { code: 401, data: 1 },
    { skipBusinessCheck: true },
  ],
])('%s reaches the caller', async (_name, body, expected, options) => {
  answerWith(body);
  await expect(request(url, options)).resolves.toEqual(expected);
  expect(unauthorized).not.toHaveBeenCalled();
});

test('the query leaves out what is undefined, and only a body has a type', async () => {
  const seen: unknown[] = [];
  answer = (incoming, response) => {
    seen.push([incoming.method, incoming.url, incoming.headers['content-type']]);
    response.end('{}');
  };
  // The role here is a query parameter, not the option that picks the client. The space becomes a
  // plus sign, as URLSearchParams writes it.
  await request(url, { params: { page: 1, word: '水 稻', role: undefined } });
  await request(url, { method: 'POST', data: {} });
  expect(seen).toEqual([
    ['GET', '/?page=1&word=%E6%B0%B4+%E7%A8%BB', undefined],
    ['POST', '/', 'application/json'],
  ]);
});

test('text passes as text, and JSON is known by its first character', async () => {
  answerWith('好的', 200, 'text/plain; charset=utf-8');
  await expect(request(url)).resolves.toBe('好的');
  // The type says plain text, but after the blank comes a bracket, so the body is parsed and the
  // long id stays exact.
  answerWith(` [{"id":${LONG}}]`, 200, 'text/plain');
  await expect(request(url)).resolves.toEqual([{ id: LONG }]);
});

// A message that is no text gives way to msg, and without msg it is turned into one, as 5 into
// "5"; null or a missing message leads to the fixed words. With HTTP 200 the status is the
// envelope's code, otherwise it is the HTTP status. A refusal counts as an envelope even without
// data.
test.each([
  ['{"code":1001,"data":null,"message":"验证码错误","msg":"x"}', 200, 1001, '验证码错误'],
  ['{"code":1001,"data":null,"message":null,"msg":"余额不足"}', 200, 1001, '余额不足'],
  ['{"code":1001,"data":null,"message":5}', 200, 1001, '5'],
  ['{"code":1001,"data":null}', 200, 1001, '请求失败'],
  ['{"code":400,"message":"订单已被接走"}', 200, 400, '订单已被接走'],
  ['{"code":500}', 200, 500, '请求失败'],
  ['{"code":-1,"msg":"余额不足","data":{"left":7}}', 200, -1, '余额不足'],
  ['{"msg":"维护中"}', 503, 503, '维护中'],
  ['{}', 502, 502, '请求失败 (502)'],
])('%s with HTTP %d fails', async (body, httpStatus, status, message) => {
  answerWith(body, httpStatus);
  const failure = await request(url).catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(ApiError);
  // The error carries the whole body, not just its data member, so a caller can still read the
  // other fields.
  expect(failure).toMatchObject({ status, message, data: JSON.parse(body) });
  expect(unauthorized).not.toHaveBeenCalled();
});

test('an envelope that ends the session notifies without waiting, even without a token', async () => {
  // This promise never settles, so the call could not fail in time if the client waited for the
  // handler. The option skipAuth spares only an HTTP 401, not a code in the envelope.
  unauthorized.mockReturnValue(new Promise(() => {}));
  answerWith('{"code":40101,"data":null,"message":"登录已过期"}');
  await expect(pilotRequest(url, { skipAuth: true })).rejects.toMatchObject({
    status: 40101,
    message: '登录已过期',
  });
  expect(unauthorized.mock.calls).toEqual([['pilot']]);
});

test('an HTTP 401 fails after the handler has ended the session', async () => {
  const steps: string[] = [];
  unauthorized.mockImplementation(async () => {
    // The loading entry must be closed before the handler runs, since the handler may take long.
    steps.push(loading.getSnapshot().visible ? 'still loading' : 'loading closed');
    // The pause gives a failure that didn't wait for the handler time to come first and spoil the
    // order of steps.
    await new Promise((resolve) => setTimeout(resolve, 20));
    steps.push('session ended');
  });
  answerWith('{}', 401);
  await request(url, { showLoading: true }).catch(() => steps.push('failed'));
  expect(steps).toEqual(['loading closed', 'session ended', 'failed']);

  await expect(request(url, { skipAuth: true })).rejects.toMatchObject({ status: 401 });
  await expect(request(url, { skipUnauthorizedHandler: true })).rejects.toBeInstanceOf(ApiError);
  // The one call is from the first request; neither of the two options above let another through.
  expect(unauthorized).toHaveBeenCalledTimes(1);
});

test('a late refusal of an earlier session leaves the new one alone', async () => {
  // The first pair takes the path of an HTTP 401 and the second that of an envelope code; each
  // compares epochs on its own.
  for (const [body, status] of [
    ['{}', 401],
    ['{"code":401,"data":null}', 200],
  ] as const) {
    answer = (_request, response) => {
      // The session ends while the request is under way, so the epoch noted before sending no
      // longer matches.
      getRoleStorage('user').clearSession();
      response.writeHead(status).end(body);
    };
    await expect(userRequest(url)).rejects.toMatchObject({ status: 401 });
  }
  expect(unauthorized).not.toHaveBeenCalled();
});

test('whatever a call was to change is old once it has ended, however that went', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const steps: string[] = [];
  // Follows orders alone, so the posts in the same list add no step.
  const stop = followChanges('orders', () => steps.push('old'));
  for (const respond of [
    () => answerWith('{"code":0,"data":null}'),
    () => answerWith('{"code":400,"message":"订单已取消"}'),
    () => {
      answer = (_request, response) => response.destroy();
    },
  ]) {
    respond();
    // Used for success and failure alike. The expected order shows that the change is noted before
    // the caller learns of the outcome.
    const end = () => steps.push('ended');
    await request(url, { changes: ['posts', 'orders'], timeout: 100 }).then(end, end);
  }
  // A call that names no changes must add nothing to the steps.
  await request(url, { timeout: 100 }).catch(() => {});
  stop();
  expect(steps).toEqual(['old', 'ended', 'old', 'ended', 'old', 'ended']);
});

describe('every outcome closes the loading entry:', () => {
  // The last member is what the failure must look like, or null when the call should succeed. A
  // BigInt can't be written as JSON, so that row fails before anything is sent, yet after the
  // loading entry was opened.
  test.each<[string, () => void, RequestOptions, object | null]>([
    ['an answer', () => answerWith('{}'), {}, null],
    ['a refusal', () => answerWith('{"code":1,"data":0}'), {}, { status: 1 }],
    ['a body that is no JSON', () => answerWith('{"code":'), {}, { name: 'SyntaxError' }],
    [
      'a body that can’t be sent',
      () => answerWith('{}'),
      { method: 'post', data: { id: 1n } },
      { name: 'TypeError' },
    ],
    [
      'a timeout',
      () => {
        // Never answers, so that the client's own limit of 50 milliseconds ends the call.
        answer = () => {};
      },
      { timeout: 50 },
      { status: 0, message: '请求超时，请稍后重试' },
    ],
    [
      'a lost network',
      () => {
        answer = (_request, response) => response.destroy();
      },
      // jsdom lets the timer of a lost request run on, which would hold jest up.
      { timeout: 100 },
      { status: 0, message: '网络异常，请检查网络连接' },
    ],
    [
      'a browser that was stopped',
      () => {
        jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (
          this: XMLHttpRequest,
        ) {
          // Ends the request with an abort event that the client didn't ask for; it must read as a
          // lost network, not as a timeout.
          this.dispatchEvent(new ProgressEvent('abort'));
        });
      },
      {},
      { status: 0, message: '网络异常，请检查网络连接' },
    ],
  ])('%s', async (_name, prepare, options, failure) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const shown: string[] = [];
    // Notes the text at each change of the loading state, so a second opening or a missing close
    // would show in the list.
    const unsubscribe = loading.subscribe(() => shown.push(loading.getSnapshot().loadingText));
    prepare();
    const outcome = await request(url, {
      ...options,
      showLoading: true,
      loadingText: '提交中...',
    }).then(
      () => null,
      (error: unknown) => error,
    );
    unsubscribe();
    if (failure) expect(outcome).toMatchObject(failure);
    else expect(outcome).toBeNull();
    // Two changes and no more: the entry opens with its own text, and closing brings back the
    // default one.
    expect(shown).toEqual(['提交中...', '加载中...']);
    expect(loading.getSnapshot().visible).toBe(false);
  });
});
