import { onForeground } from '@/platform/foreground';
import { onNetworkReturn } from '@/platform/network-return';
import { RelayConnection, RelayRefusal } from './relay-connection';
import type { CallName, Credentials, DataOf, RelayEvent } from './relay-protocol';
import { StoreName, TUIStore } from './store';
import { type NetState, TYPES } from './types';

const FIRST_WAIT_MS = 1_000;
const LONGEST_WAIT_MS = 30_000;
/** Also while somebody waits for the connection. */
const LONGEST_AWAITED_MS = 8_000;
/** However often somebody asks for a connection, no more than one a second is tried. */
const SHORTEST_WAIT_MS = 1_000;
const LONGEST_CUT_MS = 3_000;
/** For a press while the connection is lost. */
const PRESS_PATIENCE_MS = 4_000;

/** Each new connection loads the account's data, and messages are sent until they are there. */
const REPEATED_ELSEWHERE: ReadonlySet<CallName> = new Set([
  'ping',
  'getMyProfile',
  'getConversationList',
  'openConversation',
  'openGroup',
  'createUpload',
  'sendMessage',
]);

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
  /** The connection is logged in. */
  isOpen = false;
  /** When the last connection was lost. */
  lostAt = Date.now();

  private connection: RelayConnection | null = null;
  private ended = false;
  private lastAttempt = 0;
  private opening = new AbortController();
  /** Each ends somebody's wait for the connection. */
  private readonly waits = new Set<() => void>();
  private isHurried = false;
  /** Ends the pause before the next attempt. */
  private endPause = () => {};
  private readonly unfollow = [
    onForeground(() => this.lookAgain()),
    onNetworkReturn(() => this.lookAgain()),
  ];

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
    this.lastAttempt = Date.now();
    this.opening = new AbortController();
    const connection = await RelayConnection.open(this.opening.signal);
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
    this.isHurried = false;
    // Not before: the keeper asks for what it has missed since the last event.
    connection.onEvent = (event) => this.keeper.receive(event);
    connection.onClose = () => this.reopen();
    this.loading = this.load();
    // When loading fails the connection is lost again, and the next one loads.
    this.loading.catch(() => {});
    this.endWaits();
  }

  /** Something can be sent now. */
  get isReady() {
    return this.isOpen && !isOffline();
  }

  /** Somebody asks for the connection, so the next attempt comes at once. */
  hurry() {
    if (this.isOpen) return;
    this.isHurried = true;
    this.endPause();
  }

  /** Ends with the patience at the latest. */
  async whenReady(patience: number) {
    if (this.isReady) return;
    await new Promise<void>((done) => {
      const end = () => {
        clearTimeout(timer);
        this.waits.delete(end);
        done();
      };
      const timer = setTimeout(end, patience);
      this.waits.add(end);
    });
  }

  /** A press that goes into a dead line is repeated on the next one. A second time it changes nothing. */
  async call<Name extends CallName>(name: Name, data?: DataOf<Name>, patience?: number) {
    const wasOpen = this.isOpen;
    try {
      return await this.callOnce(name, data, patience);
    } catch (error) {
      const isLost = wasOpen && this.isAccepted && !(error instanceof RelayRefusal);
      if (!isLost || this.ended || REPEATED_ELSEWHERE.has(name)) throw error;
      return this.callOnce(name, data, patience);
    }
  }

  /** Without a connection it gets one first. */
  private async callOnce<Name extends CallName>(
    name: Name,
    data?: DataOf<Name>,
    patience?: number,
  ) {
    if (!this.isOpen && this.isAccepted) {
      this.hurry();
      await this.whenReady(PRESS_PATIENCE_MS);
    }
    if (!this.connection || !this.isOpen) throw new Error('Not connected to the chat service');
    return this.connection.call(name, data, patience);
  }

  end() {
    this.ended = true;
    this.isOpen = false;
    for (const stop of this.unfollow) stop();
    this.endPause();
    this.endWaits();
    this.connection?.close();
  }

  private endWaits() {
    for (const end of this.waits) end();
  }

  /** The person or the network is back. */
  private lookAgain() {
    // Phones let the line die in the background, and nobody tells.
    this.connection?.check();
    // What was begun in another network may never end.
    const isLate = Date.now() - this.lastAttempt > LONGEST_CUT_MS;
    if (this.isAccepted && isLate) this.opening.abort();
    this.hurry();
    if (this.isReady) this.endWaits();
  }

  private async load() {
    const { connection } = this;
    await this.keeper.load();
    // It can have been lost meanwhile.
    if (this.isOpen && connection === this.connection) reportNetState(TYPES.NET_STATE_CONNECTED);
  }

  private async reopen() {
    this.isOpen = false;
    if (this.ended) return;
    this.lostAt = Date.now();
    reportNetState(TYPES.NET_STATE_CONNECTING);
    for (let wait = FIRST_WAIT_MS; ; ) {
      const longest = this.waits.size > 0 ? LONGEST_AWAITED_MS : LONGEST_WAIT_MS;
      const isHurried = await this.pause(Math.min(wait, longest));
      if (this.ended) return;
      wait = isHurried || isOffline() ? FIRST_WAIT_MS : wait * 2;
      try {
        if (!isOffline()) return await this.open();
      } catch (error) {
        if (this.ended) return;
        if (error instanceof RelayRefusal) {
          // The next login with these credentials has to ask again. The service may be out of order only.
          this.isAccepted = false;
        }
      }
      reportNetState(TYPES.NET_STATE_DISCONNECTED);
    }
  }

  /** Before the next attempt. Tells whether somebody was in a hurry. */
  private async pause(milliseconds: number) {
    if (!this.isHurried) {
      await new Promise<void>((done) => {
        const timer = setTimeout(done, milliseconds);
        this.endPause = () => {
          clearTimeout(timer);
          done();
        };
      });
    }
    const { isHurried } = this;
    this.isHurried = false;
    // A phone may set its clock when it finds a network.
    const since = Math.abs(Date.now() - this.lastAttempt);
    if (since < SHORTEST_WAIT_MS) await sleep(SHORTEST_WAIT_MS - since);
    return isHurried;
  }
}

export const sleep = (milliseconds: number) =>
  new Promise<void>((done) => {
    setTimeout(done, milliseconds);
  });

/** Browsers log each attempt that can't succeed. Phones don't know this property. */
export const isOffline = () => navigator.onLine === false;

const reportNetState = (state: NetState) =>
  TUIStore.update(StoreName.USER, 'netStateChange', state);
