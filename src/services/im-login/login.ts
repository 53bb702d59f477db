import { TUIChatEngine, TUILogin } from '@/platform/im';
import { Listeners } from '@/platform/listeners';
import type { ImInfo } from './im-info';

interface Login {
  userId: string;
  isDone: boolean;
  result: Promise<boolean>;
}

/** The login that counts, running or finished. A login that finds another one here came too late. */
let current: Login | null = null;

export const isIMLoggedIn = (): boolean => current?.isDone ?? false;

/** The IM user id of the running or finished login. */
export const getIMLoginUserId = (): string | null => current?.userId ?? null;

const watchers = new Listeners();

/** Calls the listener at each finished login. */
export const watchIMLogin = watchers.subscribe;

export async function loginIM(info: ImInfo | null): Promise<boolean> {
  if (!info?.sdkAppId || !info.userId || !info.userSig) {
    console.warn('IM Login failed: Invalid imInfo');
    return false;
  }
  if (current?.isDone) {
    await ensureChatEngineLogin();
    return true;
  }
  current ??= begin(info);
  const login = current;
  if (await login.result) return true;
  // Two callers that leave the last account at once both begin, and the later one goes on.
  const later: Login | null = current;
  return later !== login && later?.userId === login.userId ? later.result : false;
}

function begin(info: ImInfo): Login {
  const login = { userId: info.userId, isDone: false, result: Promise.resolve(false) };
  login.result = run(login, info);
  return login;
}

async function run(login: Login, { sdkAppId, userId, userSig }: ImInfo): Promise<boolean> {
  console.log('Starting IM login for user');
  try {
    await TUILogin.login({
      SDKAppID: sdkAppId,
      framework: 'rn',
      useUploadPlugin: true,
      userID: userId,
      userSig,
    });
  } catch (error) {
    if (current === login) {
      current = null;
      console.error('IM login failed:', String(error));
    }
    return false;
  }
  if (current === login) await ensureChatEngineLogin();
  if (current === login) {
    login.isDone = true;
    watchers.tell();
    console.log('IM login successful');
    return true;
  }
  // Reset meanwhile: the chat must not stay open for a person who has left.
  if (!current) await logoutIM();
  return false;
}

export async function logoutIM(): Promise<boolean> {
  const leaving = current;
  console.log('Starting IM logout');
  try {
    await TUILogin.logout();
  } catch (error) {
    console.error('IM logout failed:', String(error));
    return false;
  }
  if (current === leaving) current = null;
  console.log('IM logout successful');
  return true;
}

export function resetIMLoginState(): void {
  current = null;
}

/** Its failure is only logged: the chat counts as logged in, and its stores fill later. */
export async function ensureChatEngineLogin(): Promise<void> {
  try {
    const context = TUILogin.getContext();
    if (Object.values(context).every(Boolean)) await TUIChatEngine.login(context);
  } catch (error) {
    console.warn('[IM] TUIChatEngine.login failed:', String(error));
  }
}
