/** @jest-environment node */
import type { Sandbox } from '../server';
import { callBackend, startServices } from '../test/start-services';
import { WORLD_CENTER } from '../test/world-center';

let sandbox: Sandbox;

// One sandbox serves all tests, since the map routes keep no state between calls.
beforeAll(async () => {
  sandbox = await startServices();
});

afterAll(() => sandbox.close());

const call = (path: string, body: object) => callBackend(sandbox, `map/${path}`, body);

function nameOf({ lon, lat }: { lon: number; lat: number }) {
  // Degrees travel as strings, as in the refused requests at the end.
  return call('reverseGeocode', { lon: String(lon), lat: String(lat) });
}

test('names the middle of the local world down to the house', async () => {
  // The house number is computed from the position, so only its form is checked, while the names
  // must match exactly.
  expect((await nameOf(WORLD_CENTER)).data).toEqual({
    formattedAddress: expect.stringMatching(/^安徽省合肥市蜀山区荷叶地街道东流路\d+号$/),
    province: '安徽省',
    city: '合肥市',
    district: '蜀山区',
    town: '荷叶地街道',
    street: '东流路',
    streetNumber: expect.stringMatching(/^\d+号$/),
    adcode: '340104',
  });
});

// The cases cover names that are easily confused: a city without its suffix, the district 鼓楼区 in
// two cities, a city that shares its name with a province, and a city without districts.
test.each([
  ['安徽省合肥市包河区芜湖路 12 号', '合肥市', '包河区'],
  ['合肥巢湖黄山路', '合肥市', '巢湖市'],
  ['江苏省南京市鼓楼区中山北路 30 号', '南京市', '鼓楼区'],
  ['福州市鼓楼区五四路', '福州市', '鼓楼区'],
  ['北京朝阳区望京街道', '北京市', '朝阳区'],
  ['吉林市丰满区', '吉林市', '丰满区'],
  ['东莞市虎门镇', '东莞市', ''],
])('finds %s and names it again', async (address, city, district) => {
  const { data } = await call('geocode', { address });
  // The same address must lead to the same position each time. Only city and district are compared
  // on the way back.
  expect((await call('geocode', { address })).data).toEqual(data);
  expect((await nameOf(data)).data).toMatchObject({ city, district });
});

test('leaves the names empty abroad', async () => {
  const { code, data } = await nameOf({ lon: 2.3522, lat: 48.8566 });
  expect(code).toBe(0);
  // A set with a single member shows that every field is empty, whatever the fields are called.
  expect(new Set(Object.values(data))).toEqual(new Set(['']));
});

// In turn: a street without a city, no address at all, a missing latitude, and a latitude beyond
// 90 degrees.
test.each([
  ['geocode', { address: '人民路 5 号' }],
  ['geocode', {}],
  ['reverseGeocode', { lon: '117.2', lat: '' }],
  ['reverseGeocode', { lon: '117.2', lat: '131.8' }],
])('refuses %s of %j', async (path, body) => {
  // The message must contain a Chinese character, so that people get a text they can read.
  expect(await call(path, body)).toMatchObject({
    code: 400,
    message: /\p{Script=Han}/u,
  });
});
