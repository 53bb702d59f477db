/*
 * Checks the card's place and the backdrop's path as plain numbers, without rendering anything.
 */
import { getBackdropPath, placeCard, type Rect } from './place-guide';

const PHONE = { width: 375, height: 812 };
const avatarAt = (y: number): Rect => ({ x: 16, y, width: 66, height: 66 });

// Below an avatar at 104 the card starts at 104 + 66 + 24 = 194. At 600 it would start at 690 and
// pass the limit of 788, so it goes above: 600 - 303.3 - 24, rounded to 273.
test.each<[string, Parameters<typeof placeCard>, { left: number; top: number; width: number }]>([
  ['below the avatar', [PHONE, avatarAt(104)], { left: 34.5, top: 194, width: 306 }],
  ['above one that is too low', [PHONE, avatarAt(600)], { left: 34.5, top: 273, width: 306 }],
  [
    'within a small screen',
    [{ width: 320, height: 400 }, avatarAt(100)],
    { left: 24, top: 24, width: 272 },
  ],
  [
    'in reach of an avatar that was scrolled away',
    [PHONE, avatarAt(-300)],
    { left: 34.5, top: 24, width: 306 },
  ],
  ['in the middle without one', [PHONE], { left: 34.5, top: 254, width: 306 }],
])('the card stands %s', (_name, [size, target], place) => {
  const { left, top, width } = placeCard(size, target);
  expect({ left, top: Math.round(top), width }).toEqual(place);
});

// The radius is 66 / 2 + 8 = 41, so the circle starts at x 16 + 33 - 41 = 8 and y 104 + 33 = 137.
test('the avatar stays clear in a circle of its own size and a little more', () => {
  expect(getBackdropPath(PHONE, avatarAt(104))).toBe(
    'M0 0H375V812H0ZM8 137a41 41 0 1 0 82 0a41 41 0 1 0 -82 0Z',
  );
});
