import { ApiError } from '@/core/http';
import type { RegionRow } from './region-rows';

const mockRequest = jest.fn();
jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: (...call: unknown[]) => mockRequest(...call),
}));

const warn = jest.spyOn(console, 'warn').mockReturnValue();
let mockLoads: number;
let mockRows: RegionRow[] | Error;
let service: typeof import('./city-service').CityService;

beforeEach(() => {
  jest.clearAllMocks();
  jest.resetModules();
  mockLoads = 0;
  mockRows = ROWS;
  jest.doMock('./region-rows', () => ({
    get REGION_ROWS() {
      mockLoads += 1;
      if (mockRows instanceof Error) throw mockRows;
      return mockRows;
    },
  }));
  service = require('./city-service').CityService;
});

test('builds the tree in table order, with a city that has no districts', async () => {
  expect(service.getProvinces()).toEqual([]);
  expect(service.findCityId('北京市')).toBe(0);
  await service.init();
  expect(service.getProvinces()).toEqual([
    {
      name: '北京市',
      gb: '北京市#',
      cities: [
        {
          id: 1,
          name: '北京市',
          gb: '北京市#',
          districts: [
            { id: 1, name: '东城区', gb: '东城区#' },
            { id: 2, name: '西城区', gb: '西城区#' },
          ],
        },
      ],
    },
    {
      name: '广东省',
      gb: '广东省#',
      cities: [
        { id: 3, name: '东莞市', gb: '东莞市#', districts: [] },
        {
          id: 4,
          name: '深圳市',
          gb: '深圳市#',
          districts: [{ id: 4, name: '南山区', gb: '南山区#' }],
        },
      ],
    },
  ]);
});

test('finds places by their exact names', async () => {
  await service.init();
  expect([service.findCityId('北京市'), service.findCityId('北京')]).toEqual([1, 0]);
  expect([service.findCityGb('深圳市'), service.findCityGb('南山区')]).toEqual(['深圳市#', '']);
  expect(['东莞市', '南山区'].map((name) => service.findProvinceByCity(name))).toEqual([
    '广东省',
    '',
  ]);
  expect(service.findDistrictId('北京市', '西城区')).toBe(2);
  expect(service.findDistrictId('北京市', '南山区')).toBe(0);
});

test('loads the table once for all callers, and again after a failure', async () => {
  mockRows = new Error('Loading module failed');
  const both = await Promise.allSettled([service.init(), service.init()]);
  expect(both.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await expect(service.init()).rejects.toThrow('地区数据加载失败，请检查网络后重试');
  expect([mockLoads, service.initialized]).toEqual([2, false]);

  mockRows = ROWS;
  await Promise.all([service.init(), service.init()]);
  await service.init();
  expect([mockLoads, service.initialized]).toEqual([3, true]);
});

test('asks the server with texts and gives the address parts', async () => {
  mockRequest.mockResolvedValue({ city: '苏州市', adcode: 320508, town: null });
  const place = await service.reverseGeocodeCoords(120.5, 31.25);
  expect(mockRequest).toHaveBeenCalledWith(
    '/api/v1/map/reverseGeocode',
    expect.objectContaining({ data: { lon: '120.5', lat: '31.25' } }),
  );
  expect(place).toMatchObject({ city: '苏州市', adcode: '320508', town: '', street: '' });
  expect(await service.getCityName(120.5, 31.25)).toBe('苏州市');
});

test.each([
  [
    { lon: 117.2, lat: '31.8' },
    { lon: 117.2, lat: 31.8 },
  ],
  [{ lon: null, lat: 31.8 }, null],
  [{}, null],
  [null, null],
])('the position %j of an address is %j', async (answer, position) => {
  mockRequest.mockResolvedValue(answer);
  expect(await service.geocodeAddress('合肥市望江西路')).toEqual(position);
  expect(warn).toHaveBeenCalledTimes(position ? 0 : 1);
});

test('a refusal or an empty answer leaves no address', async () => {
  mockRequest.mockResolvedValue(null);
  expect(await service.reverseGeocodeCoords(0, 0)).toBeNull();
  mockRequest.mockRejectedValue(new ApiError(500, '服务繁忙'));
  expect(await service.reverseGeocodeCoords(0, 0)).toBeNull();
  expect(await service.getCityName(0, 0)).toBe('');
  expect(warn.mock.calls.map(([text]) => text)).toEqual(
    Array(3).fill('[CityService] reverseGeocode 失败:'),
  );
});

const ROWS = [
  ['北京市', '北京市', '东城区'],
  ['北京市', '北京市', '西城区'],
  ['广东省', '东莞市', ''],
  ['广东省', '深圳市', '南山区'],
].map(
  ([province, city, district], index): RegionRow => ({
    id: index + 1,
    province_name: province,
    province_gb: `${province}#`,
    city_name: city,
    city_gb: `${city}#`,
    district_name: district,
    district_gb: district && `${district}#`,
  }),
);
