/** @jest-environment node */
import type { Spot } from './geometry';
import { findZone } from './zones';

// Spots are longitude first, then latitude. The runway lies inside both airport zones, so the
// first row also checks that the earlier entry of ZONES wins.
test.each<[string, Spot, string | undefined]>([
  ['on the runway', [116.981, 31.986], '合肥新桥国际机场净空保护区'],
  ['14 km ahead of the runway', [117.062, 31.881], '合肥新桥国际机场净空保护区'],
  ['6 km beside the runway', [117.034, 32.015], '新桥机场外围限高区'],
  ['10 km beside the runway', [117.07, 32.035], undefined],
  ['among the corners of a protected area', [117.18, 31.89], '董铺水库饮用水源保护区'],
  ['in the dent of that area', [117.2, 31.918], undefined],
])('finds the zone %s', (_, spot, name) => {
  expect(findZone(spot)?.name).toBe(name);
});
