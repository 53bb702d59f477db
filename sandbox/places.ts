import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** Each place has a port of its own, so that it is as foreign to the others as in real life. */
export type Places<Value> = Record<'app' | 'api' | 'site' | 'vendors', Value>;

/** As the build takes them: what the environment has already wins. */
export const localSettings: NodeJS.Dict<string> = {
  ...parseEnv(readFileSync('config/local.env', 'utf8')),
  ...process.env,
};

/** Where the built app looks for everything. */
export const BUILT_PORTS: Places<number> = {
  app: 8100,
  api: portIn(localSettings.EXPO_PUBLIC_API_URL),
  site: portIn(localSettings.EXPO_PUBLIC_SITE_URL),
  vendors: portIn(localSettings.EXPO_PUBLIC_PUSH_VENDOR_URL),
};

/** Leads the built app to other ports: it carries its addresses as text. None is needed for its own. */
export function addressChanger(ports: Places<number>): ((text: string) => string) | undefined {
  const places = Object.keys(BUILT_PORTS) as (keyof Places<number>)[];
  if (places.every((place) => ports[place] === BUILT_PORTS[place])) return undefined;
  const hosts = new Map(
    places.map((place) => [`127.0.0.1:${BUILT_PORTS[place]}`, `127.0.0.1:${ports[place]}`]),
  );
  return (text) => text.replace(/127\.0\.0\.1:\d+/g, (host) => hosts.get(host) ?? host);
}

function portIn(address = ''): number {
  return Number(new URL(address).port);
}
