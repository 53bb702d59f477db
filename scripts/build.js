import { buildBrowserApp, loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { run } from './lib/run.js';

loadLocalSettings();
ensurePackages();
if (process.argv[2] === 'phone') {
  run('npx', 'expo', 'export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist-phone');
} else {
  buildBrowserApp();
}
