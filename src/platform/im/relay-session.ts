import { onForeground } from '@/platform/foreground';
import { RelayConnection, RelayRefusal } from './relay-connection';
import type { CallName, Credentials, DataOf, RelayEvent } from './relay-protocol';
import { StoreName, TUIStore } from './store';
import { type NetState, TYPES } from './types';

const FIRST_WAIT_MS = 1_000;
const LONGEST_WAIT_MS = 30_000;
const LONGEST_CUT_MS = 3_000;

/** What keeps the account's data. */
export interface AccountKeeper {
  /** A connection is there, the first one or one that took the place of a lost one. */
  load(): Promise<void>;
  receive(event: RelayEvent): void;
}

/** One login. Until `end` it opens a new connection whenever the one it has is lost. */
export class RelaySession {
  /** The service has accepted the credentials. */
  isAccepted = false;
  /** Of the account's data. */
  loading = Promise.resolve();

  private connection: RelayConnection | null = null;
  /** The connection is logged in. */
  private isOpen = false;
  private ended = false;
  /** Ends the pause before the next attempt. */
  private hurry = () => {};
  private readonly unfollowApp = onForeground(() => {
    this.hurry();
    // Phones let the line die in the background, and nobody tells.
    this.connection?.check();
  });

  constructor(
    readonly credentials: Credentials,
    private readonly keeper: AccountKeeper,
  ) {}

  /**
   * The first connection. One that is cut gets a second try, since whoever logs in by a code would
   * have to wait for another one. Who has waited long for a dead line waits no longer.
   */
  async begin() {
    const start = Date.now();
    try {
      await this.open();
    } catch (error) {
      const isLate = Date.now() - start > LONGEST_CUT_MS;
      if (this.ended || isLate || error instanceof RelayRefusal || isOffline()) throw error;
      await this.pause(FIRST_WAIT_MS);
      if (this.ended) throw error;
      await this.open();
    }
  }

  private async open() {
    const connection = await RelayConnection.open();
    this.connection = connection;
    if (this.ended) connection.close();
    try {
      await connection.call('login', this.credentials);
    } catch (error) {
      connection.close();
      throw error;
    }
    this.isAccepted = true;
    this.isOpen = true;
    // Not before: the keeper asks for what it has missed since the last event.
    connection.onEvent = (event) => this.keeper.receive(event);
    connection.onClose = () => this.reopen();
    this.loading = this.load();
    // When loading fails the connection is lost again, and the next one loads.
    this.loading.catch(() => {});
  }

  async call<Name extends CallName>(name: Name, data?: DataOf<Name>) {
    if (!this.connection || !this.isOpen) throw new Error('Not connected to the chat service');
    return this.connection.call(name, data);
  }

  end() {
    this.ended = true;
    this.unfollowApp();
    this.hurry();
    this.connection?.close();
  }

  private async load() {
    await this.keeper.load();
    if (!this.ended) reportNetState(TYPES.NET_STATE_CONNECTED);
  }

  private async reopen() {
    this.isOpen = false;
    if (this.ended) return;
    reportNetState(TYPES.NET_STATE_CONNECTING);
    const next = (wait: number) =>
      isOffline() ? FIRST_WAIT_MS : Math.min(wait * 2, LONGEST_WAIT_MS);
    for (let wait = FIRST_WAIT_MS; ; wait = next(wait)) {
      await this.pause(wait);
      if (this.ended) return;
      try {
        if (!isOffline()) return await this.open();
      } catch (error) {
        if (this.ended) return;
        if (error instanceof RelayRefusal) {
          // The next login with these credentials has to ask the service again.
          this.isAccepted = false;
          return reportNetState(TYPES.NET_STATE_DISCONNECTED);
        }
      }
      reportNetState(TYPES.NET_STATE_DISCONNECTED);
    }
  }

  private pause(milliseconds: number) {
    return new Promise<void>((done) => {
      const timer = setTimeout(done, milliseconds);
      this.hurry = () => {
        clearTimeout(timer);
        done();
      };
    });
  }
}

/** Browsers log each attempt that can't succeed. Phones don't know this property. */
export const isOffline = () => navigator.onLine === false;

const reportNetState = (state: NetState) =>
  TUIStore.update(StoreName.USER, 'netStateChange', state);
