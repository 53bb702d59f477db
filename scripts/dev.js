import { spawn } from 'node:child_process';
import { loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';
import { runTypeScript } from './lib/run-typescript.js';

const PORT = '8081';

loadLocalSettings();
ensurePackages();

const bundler = spawn('npx', ['expo', 'start', '--web', '--port', PORT], { stdio: 'inherit' });
bundler.on('exit', () => process.exit());
process.on('SIGTERM', () => bundler.kill());

await runTypeScript('sandbox/main.ts', `http://localhost:${PORT}`);
