const importFile = require('expo/internal/async-require-module');

declare const __loadBundleAsync: (path: string) => Promise<void>;

/** What `import()` calls: in the browser it first loads the file that `metro.config.cjs` speaks of. */
export = async (...file: unknown[]) => {
  const shared = globalThis.document?.querySelector<HTMLMetaElement>('meta[name="shared-script"]');
  if (shared) await __loadBundleAsync(shared.content);
  return importFile(...file);
};
