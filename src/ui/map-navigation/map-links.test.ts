/*
 * Pins the exact links built for a destination, so that a change in the order of parameters or
 * coordinates, or in the encoding, fails here. A table drives `buildNavURL` through map apps and
 * ways to travel, and a second test covers the web page's link.
 */
import { settings } from '@/core/settings';
import type { MapAppKey } from './map-apps';
import { buildFallbackWebURL, buildNavURL, type TravelMode } from './map-links';

/**
 * The name mixes a Chinese character, a space, `&` and `,`, so a builder that left it unencoded
 * would give another string.
 */
const SHOP = { lat: 31.8206, lng: 117.2272, name: '店 A&B,1' };
const NAME = '%E5%BA%97%20A%26B%2C1';

// `ride` is cast in from outside `TravelMode`: it gets the transit code but keeps the form with
// `title`.
test.each<[MapAppKey, TravelMode, string]>([
  [
    'amap',
    'drive',
    `amapuri://route/plan/?dlat=31.8206&dlon=117.2272&dname=${NAME}&dev=0&t=1&sourceApplication=hyyt`,
  ],
  [
    'baidu',
    'walk',
    `baidumap://map/direction?destination=31.8206,117.2272&coord_type=gcj02&mode=walking&src=hyyt&title=${NAME}`,
  ],
  [
    'baidu',
    'transit',
    `baidumap://map/direction?destination=${NAME}&location=31.8206,117.2272&coord_type=gcj02&mode=transit&src=hyyt`,
  ],
  [
    'baidu',
    'ride' as TravelMode,
    `baidumap://map/direction?destination=31.8206,117.2272&coord_type=gcj02&mode=transit&src=hyyt&title=${NAME}`,
  ],
  [
    'tencent',
    'transit',
    `qqmap://map/routeplan?type=bus&to=${NAME}&tocoord=31.8206,117.2272&coord_type=2&referer=hyyt`,
  ],
  ['apple', 'walk', `maps://?q=${NAME}&ll=31.8206,117.2272&dirflg=w`],
])('the link for %s has the form that this app reads, travelling by "%s"', (key, mode, url) => {
  expect(buildNavURL(key, SHOP, mode)).toBe(url);
});

test('the web page takes the longitude first, and a place without a name is the destination', () => {
  expect(buildFallbackWebURL({ ...SHOP, name: '' }, 'walk')).toBe(
    `${settings.mapSiteUrl}/navigation?to=117.2272,31.8206,${encodeURIComponent('目的地')}&mode=2&coordinate=gaode&callapp=hyyt`,
  );
});
