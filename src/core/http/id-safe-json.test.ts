/*
 * Checks that ids come out of a JSON text as exact strings. The quick regex pass is tried alone
 * first, then the full parser with its slower second pass, and last the two helpers that judge and
 * normalise single ids.
 */
import {
  isValidNumericId,
  parseResponseJson,
  patchJsonBigIntLiterals,
  toIdString,
} from '@/core/http';

const LONG = '1790123456789012345';

// An expected null means that the text must come back unchanged: the 15 digits of applyId are one
// short of the limit. The last two rows give invalid JSON, which is what sends parseResponseJson
// on to its slower pass.
test.each([
  ['{"orderId" : 12,"id":7,"stock":12}', '{"orderId":"12","id":7,"stock":12}'],
  [`{"id"\n: ${LONG}}`, `{"id":"${LONG}"}`],
  [`{"other" : ${LONG} }`, `{"other" : "${LONG}" }`],
  [`{"ids":[${LONG},${LONG}],"n":-${LONG}}`, `{"ids":[${LONG},${LONG}],"n":-${LONG}}`],
  ['{"userId":"7","userIds":7,"applyId":123456789012345}', null],
  [`{"note":"单号:${LONG},"}`, `{"note":"单号:"${LONG}","}`],
  ['{"productId":12.5}', '{"productId":"12".5}'],
])('the ids of %s get quotes', (text, expected) => {
  expect(patchJsonBigIntLiterals(text)).toBe(expected ?? text);
});

test('ids stay exact beside texts and fractions that break the quick way', () => {
  const texts = `"note":"单号: ${LONG}, \\"orderId\\": 5,","path":"C:\\\\","productId":12.5`;
  const ids = `"orderId":${LONG},"userId" : 7,"other":${LONG},"id":7,"list":[1,{"id":${LONG}}]`;
  expect(parseResponseJson(`{${texts},${ids}}`)).toEqual({
    note: `单号: ${LONG}, "orderId": 5,`,
    path: 'C:\\',
    productId: 12.5,
    orderId: LONG,
    userId: '7',
    other: LONG,
    id: 7,
    list: [1, { id: LONG }],
  });
});

test('a cut-off answer fails fast, however many quotes it holds', () => {
  const start = Date.now();
  // A search that started again at each of the 300,000 escaped quotes would take quadratic time
  // and miss the two-second limit below.
  expect(() => parseResponseJson(`{"note":"${'\\"a'.repeat(300_000)}\\`)).toThrow(SyntaxError);
  expect(Date.now() - start).toBeLessThan(2000);
});

test('only positive whole numbers without a leading zero are valid ids', () => {
  expect([' 42 ', 7, LONG].every(isValidNumericId)).toBe(true);
  expect([undefined, null, '', '007', 0, -1, 1.5, '1e3', 'abc'].some(isValidNumericId)).toBe(false);
  expect([null, undefined, ' a ', 5].map(toIdString)).toEqual(['', '', 'a', '5']);
});
