import type { CallName, Credentials, DataOf } from './relay-protocol';
import { type AccountKeeper, RelaySession, sleep } from './relay-session';

let session: RelaySession | null = null;

/** The chat service for whoever is logged in. There is one login for the whole process. */
export const relay = {
  /** Of the finished login. */
  get credentials(): Credentials | null {
    return session?.isAccepted ? session.credentials : null;
  },

  /** Ends the login before, running or finished, so that the newest always wins. */
  async login(credentials: Credentials, keeper: AccountKeeper) {
    if (relay.credentials?.userSig === credentials.userSig) return;
    relay.logout();
    session = new RelaySession(credentials, keeper);
    await session.begin();
  },

  logout() {
    session?.end();
    session = null;
  },

  /** Completes when the account's data is there, and fails when the connection is lost before. */
  async whenLoaded() {
    if (!session?.isAccepted) throw notLoggedIn();
    await session.loading;
  },

  get isOpen() {
    return session?.isOpen === true;
  },

  /** Something can be sent now. */
  get isReady() {
    return session?.isReady === true;
  },

  /** When the last connection was lost. */
  get lostAt() {
    return session?.lostAt ?? 0;
  },

  /** Asks for a connection where there is none. */
  hurry() {
    session?.hurry();
  },

  /** Ends with the patience at the latest, also where nobody is logged in. */
  async whenReady(patience: number) {
    await (session ? session.whenReady(patience) : sleep(patience));
  },

  /** A connection that gives no answer within the patience is dead. */
  async call<Name extends CallName>(name: Name, data?: DataOf<Name>, patience?: number) {
    if (!session) throw notLoggedIn();
    return session.call(name, data, patience);
  },
};

const notLoggedIn = () => new Error('Not logged in to the chat service');
