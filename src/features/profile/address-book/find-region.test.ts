/*
 * Checks findRegion against the app's own region table rather than a mock, from a plain district
 * down to a city that has none. The expected ids are looked up in that same table, so no
 * particular number is written down here.
 */
import { CityService } from '@/services/location/city-service';
import type { LocateResult } from '@/services/location/locator-state';
import { findRegion } from './find-region';

// The promise or value of init is returned, so Jest waits for it before the first lookup.
beforeAll(() => CityService.init());

test.each([
  ['a district of the city', '合肥市', '蜀山区', { districtName: '蜀山区' }],
  [
    'a district that maps call a city',
    '巢湖市',
    '',
    { cityName: '合肥市', districtName: '巢湖市' },
  ],
  ['an unknown district: the first one', '合肥市', '新区', { districtName: '瑶海区' }],
])('%s', (_name, city, district, expected) => {
  const regionId = CityService.findDistrictId('合肥市', expected.districtName);
  // Makes sure the expected id belongs to a real row before it is compared.
  expect(regionId).toBeGreaterThan(0);
  expect(findRegion({ city, district } as LocateResult)).toEqual({ ...expected, regionId });
});

test('a city without districts counts by itself, and an unknown one has no row', () => {
  // Both get past every district match and end at the city's own id, which is 0 for the unknown
  // name.
  const regions = ['东莞市', '未知'].map((city) =>
    findRegion({ city, district: '' } as LocateResult),
  );
  const regionId = CityService.findCityId('东莞市');
  expect(regionId).toBeGreaterThan(0);
  expect(regions).toEqual([
    { districtName: '', regionId },
    { districtName: '', regionId: 0 },
  ]);
});
