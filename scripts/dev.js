import { spawn } from 'node:child_process';
import { loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';

const PORT = '8081';

loadLocalSettings();
ensurePackages();

// Both end together: with Ctrl+C, or when one of them fails.
const programs = [
  ['tsx', 'sandbox/main.ts', `http://localhost:${PORT}`],
  ['expo', 'start', '--web', '--port', PORT],
].map((command) => spawn('npx', command, { stdio: 'inherit' }));
for (const program of programs) {
  program.on('exit', () => {
    for (const other of programs) other.kill();
  });
}
