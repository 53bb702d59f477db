import { useCallback, useSyncExternalStore } from 'react';
import { type StoreHandlers, type Stores, TUIStore } from '@/platform/im';

/**
 * What a store of the chat service holds under a key. With `read`, what that makes of it: the component
 * is then drawn anew only when the result changes.
 */
export function useStoreValue<
  Name extends keyof Stores,
  Key extends keyof Stores[Name],
  Result = Stores[Name][Key] | undefined,
>(name: Name, key: Key, read?: (value: Stores[Name][Key] | undefined) => Result): Result {
  const watch = useCallback(
    (onChange: () => void) => {
      const handlers: StoreHandlers<Stores[Name]> = {};
      handlers[key] = onChange;
      TUIStore.watch(name, handlers);
      return () => TUIStore.unwatch(name, handlers);
    },
    [name, key],
  );
  return useSyncExternalStore(watch, () => {
    const value = TUIStore.getData(name, key);
    return read ? read(value) : (value as Result);
  });
}
