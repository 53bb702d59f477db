import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { run } from './run.js';

/** Installs the packages when there are none yet, or when the lock file is newer. */
export function ensurePackages() {
  const installed = 'node_modules/.package-lock.json';
  const fresh =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (!fresh) run('npm', 'ci', '--no-audit', '--no-fund');
}

const CHROMIUM_NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

/** The path of the system's Chromium, or null. */
export function findChromium() {
  for (const name of CHROMIUM_NAMES) {
    const { stdout } = spawnSync('which', [name], { encoding: 'utf8' });
    if (stdout?.trim()) return stdout.trim();
  }
  return null;
}

/** Journeys run in the system's Chromium. Where this process may, it installs it with its fonts. */
export function ensureChromium() {
  if (findChromium()) return;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium', 'fonts-noto-cjk');
    return;
  }
  console.error('The journeys need Chromium. On Debian: apt-get install chromium fonts-noto-cjk');
  process.exit(1);
}
