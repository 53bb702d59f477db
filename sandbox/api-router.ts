/*
 * Maps POST paths to handlers and wraps what a handler returns or throws in a JSON envelope. A
 * request goes through answer(): browser headers, route lookup, role, body, then the account for
 * routes added with post(), and last the handler. All steps from the route check on share one
 * catch block, so an endpoint refuses by throwing and doesn't write to the response itself.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { toJson } from './json';
import type { Account, Role, World } from './world';

export interface ApiCall {
  /** The role that the app's client stamped on the request. */
  role: Role;
  // biome-ignore lint/suspicious/noExplicitAny: bodies are whatever the client sent; handlers check them
  body: any;
}

export interface SignedInCall extends ApiCall {
  account: Account;
}

/** A refusal inside the answer envelope. Codes 401 and 40101 end the app's session, so use others. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 400,
  ) {
    super(message);
  }
}

/** A refusal by HTTP status. */
export class HttpRefusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

type Handler = (call: SignedInCall) => unknown;
type OpenHandler = (call: ApiCall) => unknown;

/** The backend's endpoints. Each family registers its own; the answer becomes the envelope's data. */
export class ApiRouter {
  /**
   * post() and openPost() share this map, so a second registration of a path replaces the first.
   * An OpenHandler fits as a Handler because whatever accepts an ApiCall also accepts a
   * SignedInCall.
   */
  private readonly routes = new Map<string, { open: boolean; handle: Handler }>();

  constructor(private readonly world: World) {}

  /** An endpoint for a signed-in caller. */
  post(path: string, handle: Handler) {
    this.routes.set(path, { open: false, handle });
  }

  /** An endpoint that needs no token. */
  openPost(path: string, handle: OpenHandler) {
    this.routes.set(path, { open: true, handle });
  }

  async answer(request: IncomingMessage, response: ServerResponse) {
    allowBrowsers(request, response);
    // The preflight ends here; further down, the POST check would turn it into a 404.
    if (request.method === 'OPTIONS') return response.writeHead(204).end();

    const route = this.routes.get(new URL(request.url ?? '/', 'http://local').pathname);
    try {
      if (!route || request.method !== 'POST') throw new HttpRefusal(404, '接口不存在');
      const role: Role = request.headers['x-app-role'] === 'pilot' ? 'pilot' : 'user';
      // The cast promises an account that isn't there yet. The next line adds it for signed-in
      // routes, and open handlers see a type without it.
      const call = { role, body: await readJson(request) } as SignedInCall;
      if (!route.open) call.account = this.signedInAccount(request, role);
      // The await takes plain values and promises alike, and brings a rejected promise into the
      // catch below.
      send(response, 200, { code: 0, message: 'ok', data: (await route.handle(call)) ?? null });
    } catch (error) {
      if (error instanceof Refusal) {
        send(response, 200, { code: error.code, message: error.message, data: null });
      } else if (error instanceof HttpRefusal) {
        send(response, error.status, { code: error.status, message: error.message });
      } else {
        console.error(error);
        send(response, 500, { code: 500, message: '服务异常' });
      }
    }
  }

  private signedInAccount(request: IncomingMessage, role: Role): Account {
    const token = request.headers.authorization?.replace(/^Bearer /, '') ?? '';
    const session = this.world.sessions.get(token);
    // A token counts for one role: a pilot's token sent with the user role gets the same 401 as an
    // expired one.
    if (!session || session.role !== role || session.expiresAt <= Date.now()) {
      throw new HttpRefusal(401, '登录已过期，请重新登录');
    }
    return session.account;
  }
}

function allowBrowsers(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  response.setHeader(
    'Access-Control-Allow-Headers',
    'authorization, content-type, x-app-role, x-request-time',
  );
  response.setHeader('Access-Control-Max-Age', '7200');
}

async function readJson(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  // A POST without a body becomes {}, so that handlers can read its fields.
  if (chunks.length === 0) return {};
  try {
    // Decoded after joining, since a chunk may end in the middle of a multi-byte character.
    return JSON.parse(Buffer.concat(chunks).toString('utf8'));
  } catch {
    throw new HttpRefusal(400, '请求格式有误');
  }
}

function send(response: ServerResponse, status: number, body: unknown) {
  response
    .writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' })
    .end(toJson(body));
}
