import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './run.js';

const SOURCES = [
  'src',
  'assets',
  'public',
  'app.config.js',
  'babel.config.cjs',
  'metro.config.cjs',
  'package-lock.json',
];
const STAMP = 'dist/.sources';

/** Settings that the environment already has win over those of the local build. */
export function loadLocalSettings() {
  process.loadEnvFile('config/local.env');
}

/** Builds the browser app into dist/ when its sources or settings changed since the last time. */
export function buildBrowserApp() {
  const stamp = sourcesDigest();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === stamp) return;
  run('npx', 'expo', 'export', '--platform', 'web', '--output-dir', 'dist');
  writeFileSync(STAMP, stamp);
}

function sourcesDigest() {
  const digest = createHash('sha256');
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) digest.update(`${name}=${value}\n`);
  }
  for (const file of SOURCES.flatMap(filesBelow)) digest.update(file).update(readFileSync(file));
  return digest.digest('hex');
}

/**
 * @param {string} path
 * @returns {string[]}
 */
function filesBelow(path) {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesBelow(join(path, name)));
}
