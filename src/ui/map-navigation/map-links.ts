/*
 * Turns a destination and a way to travel into the link that opens directions in a map app or on a
 * web page. `buildNavURL` picks a builder by the app's key, while the web page has a builder of
 * its own. The builders share the helpers for the encoded name and the mode's code, and differ in
 * the form of the link.
 */
import { settings } from '@/core/settings';
import type { MapAppKey } from './map-apps';

/** A destination; its GCJ-02 degrees go to the map apps as they are. */
export interface MapTarget {
  lat: number;
  lng: number;
  name?: string;
}

export type TravelMode = 'drive' | 'walk' | 'transit';

/** How each map names the ways to travel. */
const MODE_CODES = {
  drive: { amap: '1', baidu: 'driving', tencent: 'drive', apple: 'd' },
  walk: { amap: '2', baidu: 'walking', tencent: 'walk', apple: 'w' },
  transit: { amap: '0', baidu: 'transit', tencent: 'bus', apple: 'r' },
} as const;

/** The name by which the map apps know this app. */
const CALLER = 'hyyt';

/**
 * A mode from outside the type gets the transit codes, where a bare lookup would make the builders
 * fail on `undefined`.
 */
const codesOf = (mode: TravelMode) => MODE_CODES[mode] ?? MODE_CODES.transit;
/**
 * `||` replaces an empty name as well as a missing one. The encoding throws a `URIError` for half
 * a surrogate pair, so a builder can throw.
 */
const nameOf = ({ name }: MapTarget) => encodeURIComponent(name || '目的地');

export function buildAmapURL(target: MapTarget, mode: TravelMode): string {
  const { lat, lng } = target;
  return `amapuri://route/plan/?dlat=${lat}&dlon=${lng}&dname=${nameOf(target)}&dev=0&t=${codesOf(mode).amap}&sourceApplication=${CALLER}`;
}

export function buildBaiduURL(target: MapTarget, mode: TravelMode): string {
  const place = `${target.lat},${target.lng}`;
  const name = nameOf(target);
  const rest = `coord_type=gcj02&mode=${codesOf(mode).baidu}&src=${CALLER}`;
  // Transit carries the name in `destination` and the coordinates in `location`; otherwise the
  // coordinates are the `destination` and the name is the `title`.
  return mode === 'transit'
    ? `baidumap://map/direction?destination=${name}&location=${place}&${rest}`
    : `baidumap://map/direction?destination=${place}&${rest}&title=${name}`;
}

export function buildTencentURL(target: MapTarget, mode: TravelMode): string {
  const { lat, lng } = target;
  return `qqmap://map/routeplan?type=${codesOf(mode).tencent}&to=${nameOf(target)}&tocoord=${lat},${lng}&coord_type=2&referer=${CALLER}`;
}

export function buildAppleURL(target: MapTarget, mode: TravelMode): string {
  const { lat, lng } = target;
  return `maps://?q=${nameOf(target)}&ll=${lat},${lng}&dirflg=${codesOf(mode).apple}`;
}

/** The web page for directions; it alone takes the longitude first. */
export function buildFallbackWebURL(target: MapTarget, mode: TravelMode): string {
  const { lat, lng } = target;
  // Latitude 31.8206 and longitude 117.2272 give `to=117.2272,31.8206,…`. The mode is written in
  // the `amap` codes, so walking is `mode=2`.
  return `${settings.mapSiteUrl}/navigation?to=${lng},${lat},${nameOf(target)}&mode=${codesOf(mode).amap}&coordinate=gaode&callapp=${CALLER}`;
}

const BUILDERS = {
  amap: buildAmapURL,
  baidu: buildBaiduURL,
  tencent: buildTencentURL,
  apple: buildAppleURL,
} as const;

export function buildNavURL(
  key: MapAppKey,
  target: MapTarget,
  mode: TravelMode,
): string | undefined {
  return BUILDERS[key]?.(target, mode);
}
