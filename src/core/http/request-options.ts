import type { Subject } from '@/core/changes';
import type { RequestLoadingConfig } from '@/core/loading';
import type { Account, AppRole } from '@/core/storage';

export interface RequestOptions extends Omit<RequestLoadingConfig, 'metadata'> {
  method?: string;
  /** The query; what is undefined stays out. */
  params?: Record<string, string | number | undefined>;
  /** Sent as JSON, unless it is a text or a form. */
  data?: object | string;
  headers?: Record<string, string>;
  /** Milliseconds until the answer has come. */
  timeout?: number;
  /** For files, instead of a timeout: milliseconds for which the request may stand still. */
  stalledMs?: number;
  /** Gets the share of a file that has left. */
  onProgress?: (share: number) => void;
  /** The client to use; the current role's without it. */
  role?: AppRole;
  /** In whose name to call, in place of a role. Once that login has ended, the call is refused. */
  account?: Account;
  /** Send no token, and let an HTTP 401 pass without ending the session. */
  skipAuth?: boolean;
  /** Give the body as it came, envelope and all. */
  skipBusinessCheck?: boolean;
  /** Let an HTTP 401 pass without ending the session. */
  skipUnauthorizedHandler?: boolean;
  /**
   * What the call is about to change. Whatever shows that loads again once the call has ended: also a
   * refusal tells that it was old, and a call without an answer may have arrived.
   */
  changes?: Subject | readonly Subject[];
}
