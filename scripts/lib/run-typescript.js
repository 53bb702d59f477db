import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

/**
 * Runs a TypeScript program in this process, so that whatever ends this one ends it too.
 * @param {string} file
 * @param {string[]} args
 */
export async function runTypeScript(file, ...args) {
  const { register } = await import('tsx/esm/api');
  register();
  process.argv = [process.argv[0], resolve(file), ...args];
  await import(pathToFileURL(process.argv[1]).href);
}
