/** What this window keeps for itself, also over a reload. A duplicated tab starts with a copy. */
export const windowMemory = {
  read: (key: string): string | null => sessionStorage.getItem(key),
  write: (key: string, text: string): void => sessionStorage.setItem(key, text),
  remove: (key: string): void => sessionStorage.removeItem(key),
};
