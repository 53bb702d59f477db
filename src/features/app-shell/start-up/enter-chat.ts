import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { isOffline } from '@/platform/im';
import { initIMAutoLogin } from '@/services/im-login';

const FIRST_WAIT_MS = 2_000;
const LONGEST_WAIT_MS = 30_000;

let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Logs the current role in to the chat. After a start without a network it tries until it is in. */
export function enterChat() {
  attempt(FIRST_WAIT_MS);
}

async function attempt(wait: number) {
  clearTimeout(nextTry);
  const isIn = await initIMAutoLogin().catch((error) => {
    console.warn('IM auto login failed:', error);
    return false;
  });
  if (!isIn) tryLater(wait);
}

function tryLater(wait: number) {
  clearTimeout(nextTry);
  // Whoever logs in comes into the chat that way.
  if (!isRoleLoggedIn(getCurrentRole())) return;
  nextTry = setTimeout(() => {
    if (isOffline()) tryLater(FIRST_WAIT_MS);
    else attempt(Math.min(wait * 2, LONGEST_WAIT_MS));
  }, wait);
}
