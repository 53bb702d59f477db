/*
 * Logs in over a relay connection and writes the events that come in to the store. `open` must
 * succeed once before losses are mended, and its first failure goes to the caller. After a loss
 * `reopen` repeats it and then calls `onReopen`.
 */
import { RelayConnection, RelayRefusal } from './relay-connection';
import { StoreName, TUIStore } from './store';
import { type Credentials, TYPES } from './types';

const FIRST_WAIT_MS = 1_000;
const LONGEST_WAIT_MS = 30_000;

/** One login. Until `end` it opens a new connection whenever the one it has is lost. */
export class ChatSession {
  /** The service has accepted the credentials. */
  isAccepted = false;

  private connection: RelayConnection | null = null;
  private ended = false;

  constructor(
    readonly credentials: Credentials,
    private readonly onReopen: () => void,
  ) {}

  async open() {
    const connection = await RelayConnection.open();
    this.connection = connection;
    // `end` may have come while this was still opening, when it had no connection to close.
    if (this.ended) connection.close();
    connection.onEvent = ({ event, data }) => TUIStore.update(StoreName.CONV, event, data);
    try {
      await connection.call('login', this.credentials);
    } catch (error) {
      connection.close();
      throw error;
    }
    this.isAccepted = true;
    // Set only after the login, so a failed attempt within `reopen` doesn't start a second loop.
    connection.onClose = () => this.reopen();
  }

  async call<Answer = void>(name: string, data?: object): Promise<Answer> {
    if (!this.connection) throw new Error('Not logged in to the chat service');
    return this.connection.call(name, data);
  }

  end() {
    this.ended = true;
    this.connection?.close();
  }

  private async reopen() {
    if (this.ended) return;
    TUIStore.update(StoreName.USER, 'netStateChange', TYPES.NET_STATE_DISCONNECTED);
    // Waits 1, 2, 4, 8 and 16 seconds, then 30 each time.
    for (let wait = FIRST_WAIT_MS; ; wait = Math.min(wait * 2, LONGEST_WAIT_MS)) {
      await new Promise((done) => setTimeout(done, wait));
      if (this.ended) return;
      // Browsers log each attempt that can't succeed; phones don't know this property.
      if (navigator.onLine === false) continue;
      try {
        await this.open();
        return this.onReopen();
      } catch (error) {
        // A refusal ends the attempts; after other errors the loop goes on.
        if (error instanceof RelayRefusal) return;
      }
    }
  }
}
