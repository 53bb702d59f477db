import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { run, runIn } from './run.js';

const SOURCES = [
  'src',
  'assets',
  'public',
  'app.config.js',
  'babel.config.cjs',
  'metro.config.cjs',
  'package-lock.json',
];

/** The shared pieces on pages of their own, for journeys and the bench. */
export const PIECES = { project: 'e2e/pieces', output: '.cache/pieces' };

/** Settings that the environment already has win over those of the local build. */
export function loadLocalSettings() {
  process.loadEnvFile('config/local.env');
}

/** Builds the browser app into dist/ when its sources or settings changed since the last time. */
export function buildBrowserApp() {
  build('.', 'dist', SOURCES);
}

export function buildPieces() {
  build(PIECES.project, PIECES.output, [...SOURCES, `${PIECES.project}/src`]);
}

/** The bundles, and the projects that Gradle and Xcode would build around them. */
export function buildPhoneApps() {
  run('npx', 'expo', 'export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist-phone');
  generateNativeProjects('.cache/native');
}

/**
 * In a folder of their own: an `android` or `ios` beside the sources would be taken for maintained by
 * hand, and changes of the configuration would not reach it.
 * @param {string} folder
 */
function generateNativeProjects(folder) {
  rmSync(folder, { recursive: true, force: true });
  const sources = ['app.config.js', 'config', 'package.json', 'assets', 'src/core/settings.js'];
  for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  runIn(folder, 'npx', 'expo', 'prebuild', '--no-install');
}

/**
 * @param {string} project
 * @param {string} output
 * @param {string[]} sources
 */
function build(project, output, sources) {
  const digest = digestOf(sources);
  const stamp = `${output}/.sources`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === digest) return;
  runIn(project, 'npx', 'expo', 'export', '--platform', 'web', '--output-dir', resolve(output));
  writeFileSync(stamp, digest);
}

/** @param {string[]} sources */
function digestOf(sources) {
  const digest = createHash('sha256');
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) digest.update(`${name}=${value}\n`);
  }
  for (const file of sources.flatMap(filesBelow)) digest.update(file).update(readFileSync(file));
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
