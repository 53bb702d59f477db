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

/** What Debian calls the browsers of the journeys, and the names of their programs elsewhere. */
const BROWSERS = {
  chromium: ['chromium', 'chromium-browser', 'google-chrome'],
  'firefox-esr': ['firefox-esr', 'firefox'],
};

/**
 * The path of the system's browser, if it has one.
 * @param {keyof typeof BROWSERS} browser
 */
export function findBrowser(browser) {
  for (const name of BROWSERS[browser]) {
    const { stdout } = spawnSync('which', [name], { encoding: 'utf8' });
    if (stdout?.trim()) return stdout.trim();
  }
}

/**
 * Journeys run in the system's browsers. Where this process may, it installs them with their fonts.
 * @param {(keyof typeof BROWSERS)[]} browsers
 */
export function ensureBrowsers(...browsers) {
  const missing = browsers.filter((browser) => !findBrowser(browser));
  if (missing.length === 0) return;
  const packages = [...missing, 'fonts-noto-cjk'];
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', ...packages);
    return;
  }
  console.error(`Browsers are missing. On Debian: apt-get install ${packages.join(' ')}`);
  process.exit(1);
}
