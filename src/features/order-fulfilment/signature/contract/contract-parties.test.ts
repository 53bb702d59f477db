/*
 * Checks who is named on which side of the contract, and that each signature lands with its party,
 * for users and pilots with and without a stored record.
 */
import { BLANK, type ContractSides, getContractParties } from './contract-parties';

const OWN = { cardName: '许禾', cardNo: '341' };
const USER = { partyAName: '陈国强', partyACardNo: '342' };
const PILOT = { partyBName: '周德顺', partyBCardNo: '343' };
const NOBODY = [BLANK, BLANK];

// Each case gives the sides, the session's record and the expected pairs of name and card number,
// party A first.
test.each<[string, ContractSides, typeof OWN | undefined, string[][]]>([
  ['a user before anybody took the order', {}, OWN, [['许禾', '341'], NOBODY]],
  ['a user who was never verified', {}, { cardName: '', cardNo: '' }, [NOBODY, NOBODY]],
  ['a user without a stored record', PILOT, undefined, [NOBODY, ['周德顺', '343']]],
  ['a pilot who takes an order', { role: 'pilot' }, OWN, [NOBODY, ['许禾', '341']]],
  [
    'a pilot of an order with both parties',
    { role: 'pilot', ...USER, ...PILOT },
    OWN,
    [
      ['陈国强', '342'],
      ['周德顺', '343'],
    ],
  ],
])('%s', (_name, sides, own, expected) => {
  const signatures = { userSignature: 'own.png', hirerSignature: 'other.png' };
  const parties = getContractParties({ ...sides, ...signatures }, own);
  expect(parties.map(({ name, cardNo }) => [name, cardNo])).toEqual(expected);
  // Party B stands at index 1, so a pilot's own signature is looked for there, and 1 - viewer
  // gives the other party: 0 for a pilot, 1 for a user.
  const viewer = sides.role === 'pilot' ? 1 : 0;
  expect(parties[viewer].signature).toBe('own.png');
  expect(parties[1 - viewer].signature).toBe('other.png');
});
