/** What a browser's window keeps for itself. A phone shows the app once, so there the store is enough. */
export const windowMemory = {
  read: (_key: string): string | null => null,
  write(_key: string, _text: string): void {},
  remove(_key: string): void {},
};
