import { settings } from '@/core/settings';
import {
  type AnswerOf,
  type CallName,
  type DataOf,
  LONGEST_CALL,
  type RelayEvent,
} from './relay-protocol';

const ANSWER_MS = 10_000;
const HEARTBEAT_MS = 30_000;
/** For a line that may have died unseen, while somebody looks at old messages or has sent a new one. */
export const CHECK_MS = 4_000;
/** The next answer may take that many times as long as the last one. */
const SLOWNESS = 3;

/** The service said no, or would have to, so asking again won't help. */
export class RelayRefusal extends Error {}

interface RelayAnswer {
  id: number;
  data?: unknown;
  error?: string;
}

/** The only place that knows how the chat service is spoken to: JSON texts over a WebSocket. */
export class RelayConnection {
  onEvent: (event: RelayEvent) => void = () => {};
  /** Called once, whichever side ends the connection. */
  onClose = () => {};

  private readonly waiting = new Map<number, (answer: RelayAnswer | null) => void>();
  private lastId = 0;
  /** How long the last answer took. */
  private answerMs = 0;
  private closed = false;
  private readonly heartbeat = setInterval(() => this.call('ping').catch(() => {}), HEARTBEAT_MS);

  static async open(signal?: AbortSignal) {
    return new RelayConnection(await openSocket(signal));
  }

  private constructor(private readonly socket: WebSocket) {
    socket.onclose = () => this.close();
    socket.onmessage = ({ data }) => {
      const message: RelayAnswer | RelayEvent = JSON.parse(data);
      if ('event' in message) this.onEvent(message);
      else this.waiting.get(message.id)?.(message);
    };
  }

  /** Ends the connection unless it answers soon. */
  check() {
    this.call('ping', undefined, CHECK_MS).catch(() => {});
  }

  async call<Name extends CallName>(
    name: Name,
    data?: DataOf<Name>,
    patience = ANSWER_MS,
  ): Promise<AnswerOf<Name>> {
    if (this.closed) throw connectionLost();
    this.lastId += 1;
    const id = this.lastId;
    const text = JSON.stringify({ id, call: name, data });
    if (new TextEncoder().encode(text).length > LONGEST_CALL) {
      throw new RelayRefusal('Too long for the chat service');
    }
    // A dead line can keep its socket open for minutes, so a missing answer ends the connection.
    // One that is only slow would else be ended by each new message.
    const enough = Math.max(patience, Math.min(SLOWNESS * this.answerMs, ANSWER_MS));
    const timer = setTimeout(() => this.close(), enough);
    const start = performance.now();
    const answer = await new Promise<RelayAnswer | null>((resolve) => {
      this.waiting.set(id, resolve);
      this.socket.send(text);
    });
    clearTimeout(timer);
    this.waiting.delete(id);
    if (!answer) throw connectionLost();
    this.answerMs = performance.now() - start;
    if (answer.error !== undefined) throw new RelayRefusal(answer.error);
    return answer.data as AnswerOf<Name>;
  }

  close() {
    if (this.closed) return;
    this.closed = true;
    clearInterval(this.heartbeat);
    this.socket.onmessage = null;
    this.socket.close();
    for (const finish of this.waiting.values()) finish(null);
    this.onClose();
  }
}

function openSocket(signal?: AbortSignal): Promise<WebSocket> {
  return new Promise((resolve, reject) => {
    const socket = new WebSocket(settings.imServiceUrl.replace(/^http/, 'ws'));
    const fail = () => {
      clearTimeout(timer);
      socket.close();
      reject(connectionLost());
    };
    const timer = setTimeout(fail, ANSWER_MS);
    signal?.addEventListener('abort', fail);
    socket.onclose = fail;
    socket.onopen = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', fail);
      resolve(socket);
    };
  });
}

const connectionLost = () => new Error('No connection to the chat service');
