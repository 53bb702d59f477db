import type { AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';
import type { Subject } from '@/core/changes';
import type { RequestLoadingConfig } from '@/core/loading';
import type { Account, AppRole } from '@/core/storage';

interface AppOptions extends Omit<RequestLoadingConfig, 'metadata'> {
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
}

export interface RequestOptions extends AxiosRequestConfig, AppOptions {
  /**
   * What the call is about to change. Whatever shows that loads again once the call has ended: also a
   * refusal tells that it was old, and a call without an answer may have arrived.
   */
  changes?: Subject | readonly Subject[];
}

/** A class, since axios copies plain records, and `roleRequest` must see what the hooks fill in. */
export class RequestMetadata {
  role?: AppRole;
  /** The session in which the request was sent. */
  sessionEpoch?: number;
  loadingId?: string;
}

/** What the hooks see of a request. */
export interface HookedRequest extends InternalAxiosRequestConfig, AppOptions {
  metadata?: RequestMetadata;
}
