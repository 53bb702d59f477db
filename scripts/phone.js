// Builds the app and opens it on an attached phone or a simulator: node scripts/phone.js [android|ios]
import { loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { run } from './lib/run.js';

const [system = 'android'] = process.argv.slice(2);

loadLocalSettings();
ensurePackages();
// Brings a changed configuration into the native project; the next command makes one only where none is.
run('npx', 'expo', 'prebuild', '--no-install', '--platform', system);
run('npx', 'expo', `run:${system}`);
