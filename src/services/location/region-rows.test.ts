/*
 * Guards the region table against slips in its data. The tests count the divisions by kind, then
 * check numbering, order and the way codes nest, and finally look at single rows that are easy to
 * get wrong. They read the finished rows, so they cover the building of names and codes too.
 */
import { REGION_ROWS } from './region-rows';

/** The code that places a row: its district's, or its city's where it has none. */
const codes = REGION_ROWS.map((row) => row.district_gb || row.city_gb);

function rowsOf(city: string) {
  return REGION_ROWS.filter((row) => row.city_name === city);
}

test('holds as many divisions of each kind as the country counts', () => {
  // The match that starts furthest left wins, so 自治县 is counted as such and not as 县; the last
  // alternative takes the final character of any other name.
  const kinds = /自治县$|自治旗$|六枝特区$|神农架林区$|.$/;
  const counts: Record<string, number> = {};
  for (const { district_name, city_name } of REGION_ROWS) {
    const [kind] = (district_name || city_name).match(kinds) ?? [''];
    counts[kind] = (counts[kind] ?? 0) + 1;
  }
  expect(counts).toEqual({
    区: 977,
    // Four of them are cities without districts, which rank higher.
    市: 397 + 4,
    县: 1299,
    自治县: 117,
    旗: 49,
    自治旗: 3,
    六枝特区: 1,
    神农架林区: 1,
  });
});

test('numbers the rows from 1 in code order, without a code twice', () => {
  expect(REGION_ROWS.map((row) => row.id)).toEqual(codes.map((_code, index) => index + 1));
  // The set drops repeated codes and the sort puts them in ascending order, so a duplicate or a
  // misplaced row makes the two lists differ.
  expect(codes).toEqual([...new Set(codes)].sort());
});

test('gives every row a province and city that its codes belong to', () => {
  const provinces = new Set(REGION_ROWS.map((row) => row.province_name));
  expect(provinces.size).toBe(31);
  const wrong = REGION_ROWS.filter((row) => {
    // A municipality such as 北京市 is its own city: both codes are 156110000.
    const isMunicipality = row.city_gb === row.province_gb;
    const isOwnCity = /^156\d\d90/.test(row.city_gb);
    // A code begins with that of its parent: five characters reach to the province and seven to
    // the city. Districts of a municipality share only five, as 156110101 does with 156110000.
    return !(
      /^156\d\d0000$/.test(row.province_gb) &&
      /.[省市区]$/.test(row.province_name) &&
      /.[市州盟区县]$/.test(row.city_name) &&
      (isMunicipality
        ? row.city_name === row.province_name
        : row.city_gb.startsWith(row.province_gb.slice(0, 5))) &&
      (isOwnCity || row.city_gb.endsWith('00')) &&
      (row.district_gb
        ? row.district_gb.startsWith(row.city_gb.slice(0, isMunicipality ? 5 : 7)) &&
          /^\d{9}$/.test(row.district_gb) &&
          row.district_name
        : !row.district_name)
    );
  });
  // Comparing the rows themselves, not their number, makes a failure show which ones are wrong.
  expect(wrong).toEqual([]);
});

test('leaves out development zones and placeholders', () => {
  expect(codes.filter((code) => /7\d$/.test(code))).toEqual([]);
  const names = REGION_ROWS.flatMap((row) => [row.city_name, row.district_name]);
  expect(names.filter((name) => /开发区|管理区|委员会|直辖|市辖区|^县$/.test(name))).toEqual([]);
});

test('starts with the districts of 北京市', () => {
  const beijing = { name: '北京市', gb: '156110000' };
  expect(REGION_ROWS[0]).toEqual({
    id: 1,
    province_name: beijing.name,
    province_gb: beijing.gb,
    city_name: beijing.name,
    city_gb: beijing.gb,
    district_name: '东城区',
    district_gb: '156110101',
  });
});

test.each([
  ['东莞市', '广东省', '156441900'],
  ['中山市', '广东省', '156442000'],
  ['儋州市', '海南省', '156460400'],
  ['嘉峪关市', '甘肃省', '156620200'],
  ['济源市', '河南省', '156419001'],
  ['仙桃市', '湖北省', '156429004'],
  ['白沙黎族自治县', '海南省', '156469025'],
  ['石河子市', '新疆维吾尔自治区', '156659001'],
])('%s is a city without districts', (city, province, code) => {
  // Exactly one row is expected, which stands for the city itself.
  expect(rowsOf(city)).toEqual([
    expect.objectContaining({
      province_name: province,
      city_gb: code,
      district_name: '',
      district_gb: '',
    }),
  ]);
});
