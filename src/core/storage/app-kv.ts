import { settings } from '@/core/settings';
import { type KeyValueStore, openStore } from '@/platform/store';

let opened: KeyValueStore | undefined;

function store(): KeyValueStore {
  opened ??= openStore('hyyt-app', settings.storeKey);
  return opened;
}

/** The app's one encrypted store. Nothing is cached above it: every read sees the latest write. */
export const appKV = {
  getString: (key: string): string | undefined => store().getString(key),
  set: (key: string, text: string): void => store().set(key, text),
  remove: (key: string): void => store().remove(key),
  removeByPrefix(prefix: string): void {
    for (const key of store().getAllKeys()) {
      if (key.startsWith(prefix)) store().remove(key);
    }
  },
};
