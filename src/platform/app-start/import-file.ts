const importFile = require('expo/internal/async-require-module');

declare const __loadBundleAsync: (path: string) => Promise<void>;

/** What `import()` runs. In the browser the shared file of `metro.config.cjs` comes along. */
export = async (...file: unknown[]) => {
  importFile.prefetch(...file);
  const shared = globalThis.document?.querySelector<HTMLMetaElement>('meta[name="shared-script"]');
  if (shared) await __loadBundleAsync(shared.content);
  return importFile(...file);
};
