/*
 * Keeps the aliases at the push service in step with who is logged in. Binding and unbinding work
 * at once when a device token is known; otherwise a login waits in memory and a logout in the
 * store until setDeviceToken brings one. All calls to the service go through one queue.
 */
import { UmengPush } from '@/platform/push-sdk';
import { type Alias, aliasesToRemove } from './aliases-to-remove';
import { UMENG_ALIAS_TYPE_PHONE, UMENG_ALIAS_TYPE_USER_ID } from './push-config';

/** The names under which the backend's notifications reach a person. */
export interface PushIdentity {
  userId?: string | null;
  phone?: string | null;
}

let deviceToken: string | null = null;
/** The last identity bound; every new device token gets its aliases. */
let pendingIdentity: Alias[] = [];
let lastCalls = Promise.resolve();

export function getUmengDeviceToken(): string | null {
  return deviceToken;
}

/** Takes over what the registration brought; without a token, aliases wait for the next one. */
export function setDeviceToken(token: string | null) {
  deviceToken = token;
  if (token) flushPendingAliasIfReady();
}

export async function bindPushAliases(identity: PushIdentity): Promise<void> {
  const aliases = aliasesOf(identity);
  if (aliases.length === 0) return;
  // Comes before the store is filtered, because isPending reads it. A new identity replaces the
  // old one and is not merged with it.
  pendingIdentity = aliases;
  aliasesToRemove.write(aliasesToRemove.read().filter((old) => !isPending(old)));
  if (deviceToken) await inTurn(() => flushBindIdentity(aliases));
}

export async function unbindPushAliases(identity: PushIdentity): Promise<void> {
  const aliases = aliasesOf(identity);
  // Cleared before the removals get their turn: a new token then binds nobody, and a removal that
  // fails is stored for later.
  pendingIdentity = [];
  if (deviceToken) await inTurn(() => removeAliases(aliases));
  else aliasesToRemove.add(aliases);
}

export const bindPushAlias = (userId: string) => bindPushAliases({ userId });
export const unbindPushAlias = (userId: string) => unbindPushAliases({ userId });

export function normalizeAlias(value: unknown): string {
  return typeof value === 'string' ? value.trim() : '';
}

function aliasesOf({ userId, phone }: PushIdentity): Alias[] {
  return [
    { type: UMENG_ALIAS_TYPE_USER_ID, alias: normalizeAlias(userId) },
    { type: UMENG_ALIAS_TYPE_PHONE, alias: normalizeAlias(phone) },
  ].filter(({ alias }) => alias !== '');
}

function isPending({ type, alias }: Alias): boolean {
  return pendingIdentity.some((bound) => bound.type === type && bound.alias === alias);
}

/** A login right after a logout must not be overtaken by it, so the calls keep their order. */
function inTurn(calls: () => Promise<void>): Promise<void> {
  lastCalls = lastCalls.then(calls);
  return lastCalls;
}

function flushPendingAliasIfReady() {
  inTurn(() => {
    // The store is emptied before the calls are made, since each removal that fails adds itself
    // again.
    const left = aliasesToRemove.read();
    aliasesToRemove.write([]);
    return removeAliases(left);
  });
  // The identity is read when the turn comes, so a logout in between leaves nothing to bind.
  inTurn(() => flushBindIdentity(pendingIdentity));
}

async function flushBindIdentity(aliases: Alias[]) {
  for (const alias of aliases) await applySetAlias(alias);
}

async function removeAliases(aliases: Alias[]) {
  for (const alias of aliases) await applyRemoveAlias(alias);
}

async function applySetAlias({ type, alias }: Alias) {
  try {
    await UmengPush.setAlias(alias, type);
  } catch (error) {
    // Errors stop here, because a rejected promise in the queue would keep the later calls from
    // running.
    console.warn('[UmengPush] setAlias failed:', type, error);
  }
}

async function applyRemoveAlias(removed: Alias) {
  try {
    await UmengPush.removeAlias(removed.alias, removed.type);
  } catch (error) {
    console.warn('[UmengPush] removeAlias failed:', removed.type, error);
    // Whoever has logged in again meanwhile needs the alias, so it isn't kept for removal.
    if (!isPending(removed)) aliasesToRemove.add([removed]);
  }
}
