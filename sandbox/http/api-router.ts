import type { IncomingMessage, ServerResponse } from 'node:http';
import { parseResponseJson } from '@/core/http/id-safe-json';
import type { Account, Role } from '../world/people';
import type { World } from '../world/world';
import { send } from './answer';
import { toJson } from './json';
import { readBody } from './read-body';
import { readPath } from './read-path';

/** Whatever a client sent. */
export type Fields = Record<string, unknown>;

export interface ApiCall {
  /** The role whose client sent the request. */
  role: Role;
  /** The caller's access token, empty without one; only signed-in endpoints check it. */
  token: string;
  /** Handlers check what they read. */
  body: Fields;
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

type Handler<Call> = (call: Call) => unknown;

/** The backend's endpoints. Each family registers its own; the answer becomes the envelope's data. */
export class ApiRouter {
  private readonly handlers = new Map<string, Handler<ApiCall>>();

  constructor(
    private readonly world: World,
    /** Of its answers: some are for people to read. */
    private readonly indent = 0,
  ) {}

  /** An endpoint for a signed-in caller. */
  post(path: string, handle: Handler<SignedInCall>) {
    this.openPost(path, this.signedIn(handle));
  }

  /** An endpoint for a signed-in caller, whose body comes as the address's query. */
  get(path: string, handle: Handler<SignedInCall>) {
    this.handlers.set(`GET ${path}`, this.signedIn(handle));
  }

  /** An endpoint that needs no token. */
  openPost(path: string, handle: Handler<ApiCall>) {
    this.handlers.set(`POST ${path}`, handle);
  }

  private signedIn(handle: Handler<SignedInCall>): Handler<ApiCall> {
    return (call) => {
      const account = this.world.sessions.find(call.token, call.role);
      if (!account) throw new HttpRefusal(401, '登录已过期，请重新登录');
      return handle({ ...call, account });
    };
  }

  async answer(request: IncomingMessage, response: ServerResponse) {
    const reply = (status: number, body: object) =>
      send(response, status, 'json', toJson(body, this.indent));
    try {
      const handle = this.handlers.get(`${request.method} ${readPath(request.url)}`);
      if (!handle) throw new HttpRefusal(404, '接口不存在');
      const data = await handle({
        role: request.headers['x-app-role'] === 'pilot' ? 'pilot' : 'user',
        token: request.headers.authorization?.replace(/^Bearer /, '') ?? '',
        body: await readFields(request),
      });
      reply(200, { code: 0, message: 'ok', data: data ?? null });
    } catch (error) {
      if (error instanceof Refusal) {
        reply(200, { code: error.code, message: error.message });
      } else if (error instanceof HttpRefusal) {
        reply(error.status, { code: error.status, message: error.message });
      } else {
        console.error(error);
        reply(500, { code: 500, message: '服务异常，请稍后重试' });
      }
    }
  }
}

/** The members of a JSON record, long ids with all their digits, or the file of a form. */
async function readFields(request: IncomingMessage): Promise<Fields> {
  if (request.method === 'GET') {
    return Object.fromEntries(new URL(request.url ?? '', 'http://127.0.0.1').searchParams);
  }
  const bytes = await readBody(request);
  if (bytes.length === 0) return {};
  const type = request.headers['content-type'] ?? '';
  try {
    if (type.startsWith('multipart/form-data')) {
      const form = await new Response(bytes, { headers: { 'Content-Type': type } }).formData();
      return { file: form.getAll('file')[0] };
    }
    const body = parseResponseJson(bytes.toString('utf8'));
    return typeof body === 'object' ? { ...body } : {};
  } catch {
    throw new HttpRefusal(400, '请求格式有误');
  }
}
