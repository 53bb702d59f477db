export type Role = 'user' | 'pilot';

/** One person; the same account serves both roles. */
export interface Account {
  id: bigint;
  phone: string;
  nickname: string;
  avatarUrl: string;
  cardName: string;
  cardNo: string;
  realPerson: 0 | 1;
  pilotAuditStatus: 0 | 1 | 2 | 3;
  createdAt: string;
  lastLoginAt: string;
}

export interface Session {
  account: Account;
  role: Role;
  expiresAt: number;
}

/** Everything the local services know. It lives in memory and starts the same each time. */
export interface World {
  accounts: Account[];
  /** By access token. */
  sessions: Map<string, Session>;
  /** By refresh token. */
  refreshTokens: Map<string, { account: Account; role: Role }>;
  accessTokenSeconds: number;
}
