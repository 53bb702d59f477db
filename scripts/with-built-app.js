// Runs a TypeScript program that needs the built app: node scripts/with-built-app.js FILE [ARGUMENTS]
import { buildBrowserApp, loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { run } from './lib/run.js';

loadLocalSettings();
ensurePackages();
buildBrowserApp();
run('npx', 'tsx', ...process.argv.slice(2));
