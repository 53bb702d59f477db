// Runs a TypeScript program that needs the built app: node scripts/with-built-app.js FILE [ARGUMENTS]
import { buildBrowserApp, loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { runTypeScript } from './lib/run-typescript.js';

const [file, ...args] = process.argv.slice(2);

loadLocalSettings();
ensurePackages();
buildBrowserApp();
await runTypeScript(file, ...args);
