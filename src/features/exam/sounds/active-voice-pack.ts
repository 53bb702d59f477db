/*
 * Keeps the chosen voice pack in storage and tells components when it changes. No copy is held in
 * memory: the hook reads storage again when a pack is activated here or another window writes.
 */
import { useSyncExternalStore } from 'react';
import { appKV } from '@/core/storage';
import { Listeners } from '@/platform/listeners';
import { onOtherWindowWrite } from '@/platform/other-windows';
import { getVoicePack } from './voice-packs';

const ACTIVE_PACK_KEY = 'hyyt/caac/voice_pack';

const listeners = new Listeners();

/**
 * Returns the id of the pack that was found, not the raw stored text. A string compares equal from
 * one read to the next, which useSyncExternalStore relies on.
 */
export const getActiveVoicePackId = (): string => getVoicePack(appKV.getString(ACTIVE_PACK_KEY)).id;

export function activateVoicePack(id: string): void {
  if (id === getActiveVoicePackId()) return;
  appKV.set(ACTIVE_PACK_KEY, getVoicePack(id).id);
  // Comes after the write, because listeners read the id from storage.
  listeners.tell();
}

export const useActiveVoicePackId = () => useSyncExternalStore(subscribe, getActiveVoicePackId);

function subscribe(listener: () => void): () => void {
  const stopHere = listeners.subscribe(listener);
  const stopElsewhere = onOtherWindowWrite(listener);
  return () => {
    stopHere();
    stopElsewhere();
  };
}
