import { spawn } from 'node:child_process';
import { loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { runTypeScript } from './lib/run-typescript.js';

const PORT = '8081';

loadLocalSettings();
ensurePackages();

// Not by way of npx, which would leave the bundler running when it is ended.
const command = ['node_modules/expo/bin/cli', 'start', '--web', '--port', PORT];
const bundler = spawn(process.execPath, command, { stdio: 'inherit' });
bundler.on('exit', () => process.exit());
process.on('SIGTERM', () => bundler.kill());

await runTypeScript('sandbox/main.ts', `http://localhost:${PORT}`);
