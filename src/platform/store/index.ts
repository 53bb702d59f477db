/*
 * Opens an encrypted MMKV store and hands its instance out as the `KeyValueStore`.
 */
import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './key-value-store';

export type { KeyValueStore };

export function openStore(id: string, key: string): KeyValueStore {
  return createMMKV({ id, encryptionKey: key, encryptionType: 'AES-128' });
}
