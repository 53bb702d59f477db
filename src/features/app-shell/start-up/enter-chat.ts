import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { isOffline } from '@/platform/im';
import { onNetworkReturn } from '@/platform/network-return';
import { initIMAutoLogin } from '@/services/im-login';

const FIRST_WAIT_MS = 2_000;
const LONGEST_WAIT_MS = 30_000;

let stopWaiting = () => {};

/** Logs the current role in to the chat. After a start without a network it tries until it is in. */
export function enterChat() {
  attempt(FIRST_WAIT_MS);
}

async function attempt(wait: number) {
  stopWaiting();
  const isIn = await initIMAutoLogin().catch((error) => {
    console.warn('IM auto login failed:', error);
    return false;
  });
  if (!isIn) tryLater(wait);
}

function tryLater(wait: number) {
  stopWaiting();
  // Whoever logs in comes into the chat that way.
  if (!isRoleLoggedIn(getCurrentRole())) return;
  const timer = setTimeout(() => {
    if (isOffline()) tryLater(FIRST_WAIT_MS);
    else attempt(Math.min(wait * 2, LONGEST_WAIT_MS));
  }, wait);
  const unfollow = onNetworkReturn(() => attempt(FIRST_WAIT_MS));
  stopWaiting = () => {
    clearTimeout(timer);
    unfollow();
  };
}
