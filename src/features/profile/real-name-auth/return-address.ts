import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { APP_SCHEME } from '@/core/settings';

/** Marks the end of the check, whatever else the address says. */
export const RETURN_PREFIX = `${APP_SCHEME}://deeplink`;

/** Where the liveness check leads back to, with its token added. */
export const RETURN_ADDRESS = `${RETURN_PREFIX}?page=${PROFILE_ROUTES.realNameAuth.path}`;

/** As it stands there. A check that was broken off has none. */
export function readAuthToken(returnAddress: string): string {
  return /authToken=([^&]*)/.exec(returnAddress)?.[1] ?? '';
}
