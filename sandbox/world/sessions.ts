import type { Account, Role } from './people';
import { randomToken } from './random-token';

interface Tokens {
  token: string;
  refreshToken: string;
  accessExpiresIn: number;
}

/** One sign-in of one person in one role. */
interface Session {
  account: Account;
  role: Role;
  /** Oldest first. */
  refreshTokens: string[];
}

/** Who is signed in. The two roles of a person are separate sessions: one may end without the other. */
export class Sessions {
  private readonly access = new Map<string, { session: Session; expiresAt: number }>();
  private readonly refresh = new Map<string, Session>();

  constructor(private readonly accessTokenSeconds: number) {}

  start(account: Account, role: Role): Tokens {
    return this.issue({ account, role, refreshTokens: [] });
  }

  /** The person behind an access token, as long as it holds for that role. */
  find(token: string, role: Role): Account | undefined {
    const entry = this.access.get(token);
    if (entry?.session.role !== role || entry.expiresAt <= Date.now()) return undefined;
    return entry.session.account;
  }

  /**
   * A refresh token serves until one that it brought is used: whoever reloads the app at the wrong
   * moment never gets the answer. For the other role it opens that role's session and stays good,
   * because the app keeps both.
   */
  renew(refreshToken: string, role: Role): Tokens | undefined {
    const session = this.refresh.get(refreshToken);
    if (!session) return undefined;
    if (session.role !== role) return this.start(session.account, role);
    const { refreshTokens } = session;
    const older = refreshTokens.splice(0, refreshTokens.indexOf(refreshToken));
    for (const token of older) this.refresh.delete(token);
    return this.issue(session);
  }

  /** Ends the session of an access token, also of one that has expired. */
  end(token: string) {
    const ended = this.access.get(token)?.session;
    if (ended) this.endWhere((session) => session === ended);
  }

  /** Ends a person's sessions, on every device; in one role when it is given. */
  endAll(account: Account, role?: Role) {
    this.endWhere(
      (session) => session.account === account && (role === undefined || session.role === role),
    );
  }

  /** Access tokens issued before run out by themselves: requests on their way may still carry them. */
  private issue(session: Session): Tokens {
    const refreshToken = randomToken();
    session.refreshTokens.push(refreshToken);
    this.refresh.set(refreshToken, session);
    const token = randomToken();
    this.access.set(token, { session, expiresAt: Date.now() + this.accessTokenSeconds * 1000 });
    return { token, refreshToken, accessExpiresIn: this.accessTokenSeconds };
  }

  private endWhere(matches: (session: Session) => boolean) {
    for (const [token, { session }] of this.access) if (matches(session)) this.access.delete(token);
    for (const [token, session] of this.refresh) if (matches(session)) this.refresh.delete(token);
  }
}
