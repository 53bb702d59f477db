import { localSettings } from '../local-settings';

/** Each has a port of its own, so that it is as foreign to the others as in real life. */
export type Origins<Value> = Record<'app' | 'api' | 'site' | 'vendors', Value>;

/** At the API's address. */
export const IMAGES_PATH = '/images/';

/** Where the built app looks for everything. */
export const BUILT_PORTS: Origins<number> = {
  app: 8100,
  api: portIn(localSettings.EXPO_PUBLIC_API_URL),
  site: portIn(localSettings.EXPO_PUBLIC_SITE_URL),
  vendors: portIn(localSettings.EXPO_PUBLIC_PUSH_VENDOR_URL),
};

/** Leads the built app to other ports: it carries its addresses as text. None is needed for its own. */
export function addressChanger(ports: Origins<number>): ((text: string) => string) | undefined {
  const origins = Object.keys(BUILT_PORTS) as (keyof Origins<number>)[];
  if (origins.every((origin) => ports[origin] === BUILT_PORTS[origin])) return undefined;
  const hosts = new Map(
    origins.map((origin) => [`127.0.0.1:${BUILT_PORTS[origin]}`, `127.0.0.1:${ports[origin]}`]),
  );
  return (text) => text.replace(/127\.0\.0\.1:\d+/g, (host) => hosts.get(host) ?? host);
}

function portIn(address = ''): number {
  return Number(new URL(address).port);
}
