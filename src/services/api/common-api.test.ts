import { readdirSync } from 'node:fs';
import { commonApi } from './common-api';
import { userApi } from './user-api';

test('the facades offer the very functions of their owners', () => {
  const owners = readdirSync(__dirname).filter((file) => !/^(common|user)-api|\.test\./.test(file));
  const owned = Object.assign({}, ...owners.map((file) => jest.requireActual(`./${file}`)));
  const offered = Object.entries({ ...commonApi, ...userApi });
  expect(offered.filter(([name, member]) => owned[name] !== member)).toEqual([]);
});
