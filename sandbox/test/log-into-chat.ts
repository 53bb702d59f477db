/*
 * Points the app's chat at this sandbox and logs it in as the world's ready user or pilot. The
 * service address is set before the login, and the engine's login comes last because it takes its
 * context from TUILogin.
 */
import { settings } from '@/core/settings';
import { TUIChatEngine, TUILogin } from '@/platform/im';
import type { Sandbox } from '../server';
import { makeImCredentials } from '../vendors/im-credentials';

/** Completes when the app's chat engine holds the account's data. */
export async function logIntoChat({ urls, world }: Sandbox, role: 'user' | 'pilot') {
  settings.imServiceUrl = `${urls.vendors}/im`;
  const { sdkAppId, userId, userSig } = makeImCredentials(world.ready[role]);
  const client = { framework: 'rn', useUploadPlugin: true } as const;
  await TUILogin.login({ ...client, SDKAppID: sdkAppId, userID: userId, userSig });
  await TUIChatEngine.login(TUILogin.getContext());
}
