import { resetRequestLoading } from '@/core/loading';
import type { AppRole } from '@/core/storage';
import { tellLogout } from '@/platform/other-windows';
import { trackSignOut } from '@/services/analytics';
import { pilotLogout, userLogout } from '@/services/api/login';
import { getIMLoginUserId } from '@/services/im-login';
import { leaveChat } from './leave-chat';
import { unbindPushOf } from './push-identity';
import { clearRoleSession } from './save-session';

/** Logs the role out, whatever fails on the way. The current role stays. */
export async function completeLogout(role: AppRole): Promise<void> {
  await leaveChat();

  // Before the session is cleared: the call carries its token.
  const tellServer = role === 'user' ? userLogout : pilotLogout;
  await tellServer().catch(() => undefined);
  resetRequestLoading();

  unbindPushOf(role);
  trackSignOut();
  clearRoleSession(role);
  tellLogout(role);
  // Whoever came back to the app during the call above was let into the chat again.
  if (getIMLoginUserId() !== null) await leaveChat();
}
