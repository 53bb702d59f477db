/*
 * Checks that the members of the two facades are the same function objects that the files of this
 * folder export.
 */
import { readdirSync } from 'node:fs';
import { commonApi } from './common-api';
import { userApi } from './user-api';

test('the facades offer the very functions of their owners', () => {
  // Test files are left out, as loading one would try to define tests inside this running test.
  const files = readdirSync(__dirname).filter((file) => !/^(common|user)-api|\.test\./.test(file));
  const owners = files.map((file) => jest.requireActual(`./${file}`));
  const offered = Object.entries({ ...commonApi, ...userApi });
  // Two families may use the same name.
  const isOwned = ([name, member]: [string, unknown]) =>
    owners.some((owner) => owner[name] === member);
  expect(offered.filter((entry) => !isOwned(entry))).toEqual([]);
});
