import { localSettings } from '../local-settings';

const ORIGINS = ['app', 'api', 'pages', 'site', 'vendors', 'foreign'] as const;

/**
 * Each has a port of its own, so that it is as foreign to the others as in real life: the built app,
 * the backend, the app's own web pages, the product's web site, the vendors, and a stranger's site.
 */
export type Origins<Value> = Record<(typeof ORIGINS)[number], Value>;

/** At the API's address. */
export const IMAGES_PATH = '/images/';
/** Among the app's own web pages. */
export const CONTRACT_PATH = '/contract/';

/** Where the built app looks for everything. */
export const BUILT_PORTS: Origins<number> = {
  app: 8100,
  api: portIn(localSettings.EXPO_PUBLIC_API_URL),
  pages: portIn(localSettings.EXPO_PUBLIC_H5_URL),
  site: portIn(localSettings.EXPO_PUBLIC_SITE_URL),
  vendors: portIn(localSettings.EXPO_PUBLIC_PUSH_VENDOR_URL),
  foreign: 8105,
};

/** One after the other: when a port is taken, no other is still being opened. */
export async function mapOrigins<Value>(
  make: (origin: (typeof ORIGINS)[number]) => Value | Promise<Value>,
): Promise<Origins<Value>> {
  const made = {} as Origins<Value>;
  for (const origin of ORIGINS) made[origin] = await make(origin);
  return made;
}

/** Leads the built app to other ports: it carries its addresses as text. None is needed for its own. */
export function addressChanger(ports: Origins<number>): ((text: string) => string) | undefined {
  if (ORIGINS.every((origin) => ports[origin] === BUILT_PORTS[origin])) return undefined;
  const hosts = new Map(
    ORIGINS.map((origin) => [`127.0.0.1:${BUILT_PORTS[origin]}`, `127.0.0.1:${ports[origin]}`]),
  );
  return (text) => text.replace(/127\.0\.0\.1:\d+/g, (host) => hosts.get(host) ?? host);
}

function portIn(address = ''): number {
  return Number(new URL(address).port);
}
