import { spawnSync } from 'node:child_process';

/**
 * Runs a command in the foreground and ends this process when it fails.
 * @param {string} command
 * @param {string[]} args
 */
export function run(command, ...args) {
  runIn('.', command, ...args);
}

/**
 * @param {string} folder
 * @param {string} command
 * @param {string[]} args
 */
export function runIn(folder, command, ...args) {
  const { status, error } = spawnSync(command, args, { cwd: folder, stdio: 'inherit' });
  if (error) console.error(`${command}: ${error.message}`);
  if (status !== 0) process.exit(status ?? 1);
}
