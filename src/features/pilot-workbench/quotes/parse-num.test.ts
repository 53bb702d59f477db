/*
 * Pins down which texts parseNum reads as decimals, and that the others give undefined.
 */
import { parseNum } from './parse-num';

test.each([
  [' 12.50 ', 12.5],
  ['-3', -3],
  ['+.5', 0.5],
  ['1e3', 1000],
  ['1E-2', 0.01],
])('%j is a number', (text, number) => {
  expect(parseNum(text)).toBe(number);
});

// Number alone would read the blank texts as 0 and 0x10 as 16. 1e999 has the form of a decimal but
// overflows to Infinity, so it counts as none too.
test.each([undefined, '', '  ', '0x10', '12米', '1,000', '1 2', '.', 'e3', 'Infinity', '1e999'])(
  '%j is none',
  (text) => {
    expect(parseNum(text)).toBeUndefined();
  },
);
