import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** As the build takes them: what the environment has already wins. */
export const localSettings: NodeJS.Dict<string> = {
  ...parseEnv(readFileSync('config/local.env', 'utf8')),
  ...process.env,
};
