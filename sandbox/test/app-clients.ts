import { pilotHttp, userHttp } from '@/core/http';
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import type { Sandbox } from '../server';
import type { Account, Role } from '../world/people';

/** Calls of the app's services reach this sandbox, in the name of its ready user. */
export function connectApp(sandbox: Sandbox) {
  for (const client of [userHttp, pilotHttp]) client.baseURL = sandbox.urls.api;
  logIn(sandbox, sandbox.world.ready.user);
}

export function logIn({ world }: Sandbox, account: Account, role: Role = 'user') {
  getRoleStorage(role).setSession(world.sessions.start(account, role));
  setCurrentRole(role);
}
