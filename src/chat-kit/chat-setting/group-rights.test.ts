/*
 * Runs the rules of group-rights against a table of expected answers, then with empty role and
 * type.
 */
import { GROUP_RIGHTS } from '@/test/group-rights-cases';
import * as groupRights from './group-rights';

const rules = { ...groupRights };

test('each rule holds for every role in every type of group', () => {
  const results = GROUP_RIGHTS.map(({ rule, role, type }) => ({
    rule,
    role,
    type,
    isAllowed: rules[rule](role, type),
  }));
  expect(results).toEqual(GROUP_RIGHTS);
});

test('who has no role yet counts as a plain member', () => {
  // Only leaving passes: neither owner nor work group makes false === false.
  const allowed = Object.entries(rules).filter(([, isAllowed]) => isAllowed('', ''));
  expect(allowed.map(([name]) => name)).toEqual(['canILeaveGroup']);
});
