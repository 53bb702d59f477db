/*
 * Pins down the ordering code in both directions. What is written must read back unchanged, links
 * and JSON of other shapes are read leniently, and other texts give undefined.
 */
import { buildOrderCodeLink, parseOrderCode } from './order-code';

/**
 * Beyond 2^53, so a plain JSON number would be rounded. The unquoted case below must still give
 * every digit.
 */
const ID = '1873920456132732832';
const chen = { flyerId: ID, flyerName: '飞手陈默', flyerAvatar: 'avatars/1.svg' };

// In the last pilot, name and avatar are written as empty values and read back as undefined.
test.each([
  chen,
  { ...chen, flyerName: '50% 折扣 & 加急 #1 = A+B?' },
  { ...chen, flyerName: undefined, flyerAvatar: undefined },
])('a written code reads back as it was', (pilot) => {
  expect(parseOrderCode(buildOrderCodeLink(pilot))).toEqual(pilot);
});

// `payload` overrides the expected id 7. An empty id means the text is an ordering code but names
// no pilot, unlike the undefined of the texts below.
test.each([
  ['HTTP://elsewhere.test/any?trigger=link-order&flyerId=7&flyerName=a+b', { flyerName: 'a b' }],
  ['{"trigger":"link-order","data":{"flyerId":"7"}}', {}],
  ['{"trigger":"link-order","data":{"flyerId":7,"flyerName":{},"flyerAvatar":true}}', {}],
  [`{"trigger":"link-order","data":{"flyerId":${ID}}}`, { flyerId: ID }],
  ['{"trigger":"link-order","data":"7"}', { flyerId: '' }],
  ['https://site.test/link-order?trigger=link-order&flyerId=', { flyerId: '' }],
])('reads %s', (text, payload) => {
  expect(parseOrderCode(text)).toEqual({ flyerId: '7', ...payload });
});

test.each([
  '',
  '飞手陈默',
  'null',
  '[]',
  '{"trigger":"link-order"}',
  '{"trigger":"link-order","data":null}',
  '{"trigger":"other","data":{"flyerId":"7"}}',
  'https://',
  'https://site.test/link-order?flyerId=7',
  'https://site.test/link-order?trigger=other&flyerId=7',
])('"%s" is no ordering code', (text) => {
  expect(parseOrderCode(text)).toBeUndefined();
});
