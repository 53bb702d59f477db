/*
 * Checks which source wins when the starting value, the location and a press compete, and which
 * rows come out. The result is flattened to one string, the mode followed by the row names, so a
 * missing row shows as a missing word. The expected names depend on the table's contents and also
 * on its order, as the first city or district fills a gap.
 */
import { REGION_ROWS } from '@/services/location/region-rows';
import { buildRegionTree } from '@/services/location/region-tree';
import { getChoice, getNames, openProvince } from './region-choice';

const tree = buildRegionTree(REGION_ROWS);
/**
 * The case with a press in a column expects 北京市, so that has to be the table's first province.
 */
const [beijing] = tree;

/**
 * `getChoice` reads only the city and district of a starting value, so the position can stay 0, 0,
 * and the level that counts is the one passed beside it.
 */
const start = (province: string, city: string, district?: string) =>
  ({ level: 3, province, city, district, lng: 0, lat: 0 }) as const;
const at = (city: string, district = '') => ({ city, district });
const HEFEI = start('安徽省', '合肥市', '蜀山区');

// 巢湖市 takes the longest way: no city has that name, so the districts are searched and 合肥市 comes
// out as its city, while the street given as district is dropped. At level 2 that search is left
// out, no row is found, and the mode falls back to `initial`.
test.each<[string, Partial<Parameters<typeof getChoice>[0]>, string]>([
  ['the start', { value: HEFEI, location: at('南京市') }, 'initial 安徽省 合肥市 蜀山区'],
  [
    'a start without district',
    { value: start('安徽省', '合肥市') },
    'initial 安徽省 合肥市 瑶海区',
  ],
  ['a start at level 2', { level: 2, value: HEFEI }, 'initial 安徽省 合肥市'],
  ['an unknown start', { value: start('安徽省', '巢湖'), location: at('合肥市') }, 'initial'],
  ['nothing', {}, 'initial'],
  ['an empty start', { value: start('', ''), location: at('东莞市') }, 'location 广东省 东莞市'],
  ['the location', { location: at('合肥市', '蜀山区') }, 'location 安徽省 合肥市 蜀山区'],
  ['a location abroad', { location: at('未知') }, 'initial'],
  [
    'the location that was pressed',
    { value: HEFEI, picked: 'location', location: at('南京市', '鼓楼区') },
    'location 江苏省 南京市 鼓楼区',
  ],
  [
    'a pressed location of which the table knows only the city',
    { value: HEFEI, picked: 'location', location: at('合肥市', '高新区') },
    'location 安徽省 合肥市',
  ],
  [
    'a pressed location abroad',
    { value: HEFEI, picked: 'location', location: at('未知') },
    'location',
  ],
  [
    'a city that the table has as a district',
    { location: at('巢湖市', '卧牛山街道') },
    'location 安徽省 合肥市 巢湖市',
  ],
  ['the same at level 2', { level: 2, location: at('巢湖市', '卧牛山街道') }, 'initial'],
  [
    'a press in a column',
    { value: HEFEI, location: at('南京市'), picked: openProvince(beijing, 3) },
    'manual 北京市 北京市 东城区',
  ],
])('what is chosen from %s', (_name, sources, expected) => {
  // `sources` is spread last so that a case can replace level 3.
  const choice = getChoice({ tree, level: 3, ...sources });
  expect([choice.mode, ...getNames(choice)].join(' ')).toBe(expected);
});
