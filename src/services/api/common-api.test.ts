import { readdirSync } from 'node:fs';
import { commonApi } from './common-api';
import { userApi } from './user-api';

test('the facades offer the very functions of their owners', () => {
  const owners = readdirSync(__dirname).filter((file) => !/^(common|user)-api|\.test\./.test(file));
  const owned = owners.flatMap((file) => Object.values(jest.requireActual(`./${file}`)));
  const offered = Object.entries({ ...commonApi, ...userApi });
  expect(offered.filter(([, member]) => !owned.includes(member))).toEqual([]);
});
