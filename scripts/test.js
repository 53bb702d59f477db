/*
 * Checks the whole project in one go. Packages and browsers come first, then types, lint, features
 * and builds, where a command that fails through `run` ends the process at once. The unit tests
 * and the browser journeys follow, and each leaves a JSON report from which the final count is
 * added up.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { buildBrowserApp, buildPieces, loadLocalSettings } from './lib/build.js';
import { checkFeatures } from './lib/check-features.js';
import { checkFirstPage } from './lib/first-page.js';
import { ensureBrowsers, ensurePackages } from './lib/install.js';
import { run } from './lib/run.js';

const REPORTS = '.cache/reports';

loadLocalSettings();
ensurePackages();
ensureBrowsers('chromium', 'firefox-esr');

run('npx', 'tsc', '--noEmit');
run('npx', 'tsc', '--noEmit', '-p', 'tsconfig.web.json');
run('npx', 'biome', 'check', '--error-on-warnings', '.');
checkFeatures();
buildBrowserApp();
checkFirstPage();
buildPieces();

// Without this, a runner that dies before it writes its report would be counted with the numbers
// of an earlier run.
rmSync(REPORTS, { recursive: true, force: true });
mkdirSync(REPORTS, { recursive: true });
const units = runTests('jest', ['--json', `--outputFile=${REPORTS}/units.json`]);
const journeys = runTests('playwright', ['test', '--reporter=list,json'], {
  PLAYWRIGHT_JSON_OUTPUT_FILE: `${REPORTS}/journeys.json`,
});

const unitCounts = readReport('units');
const journeyCounts = readReport('journeys').stats;
const passed = unitCounts.numPassedTests + journeyCounts.expected;
/**
 * A flaky journey, one that passed only when tried again, counts as failed.
 */
const failed = unitCounts.numFailedTests + journeyCounts.unexpected + journeyCounts.flaky;
console.log(`\n${passed} passed, ${failed} failed`);
// The first code other than 0 wins: 0 and 1 give 1, and only 0 and 0 give 0.
process.exit(units || journeys);

/**
 * Gives the exit code, so that the journeys run after a failed unit test too.
 * @param {string} runner
 * @param {string[]} args
 * @param {Record<string, string>} [env]
 */
function runTests(runner, args, env) {
  const options = /** @type {const} */ ({ stdio: 'inherit' });
  // The status is null when a signal ended the runner or it never started, and that counts as a
  // failure.
  return (
    spawnSync('npx', [runner, ...args], { ...options, env: { ...process.env, ...env } }).status ?? 1
  );
}

/** @param {string} name */
function readReport(name) {
  return JSON.parse(readFileSync(`${REPORTS}/${name}.json`, 'utf8'));
}
