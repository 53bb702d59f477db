import { appKV } from '@/core/storage';

export interface Alias {
  type: string;
  alias: string;
}

const STORE_KEY = 'push_aliases_to_remove';

/**
 * Aliases of people who logged out, which the push service may still know. They are stored, since the
 * app is often closed before the device can tell the service.
 */
export const aliasesToRemove = {
  read: (): Alias[] => JSON.parse(appKV.getString(STORE_KEY) ?? '[]'),

  write(aliases: Alias[]) {
    if (aliases.length > 0) appKV.set(STORE_KEY, JSON.stringify(aliases));
    else appKV.remove(STORE_KEY);
  },

  add(aliases: Alias[]) {
    this.write([...this.read(), ...aliases]);
  },
};
