/*
 * Holds the eyes, brows and mouths that the faces and both characters share, as ready SVG text,
 * and joins a chosen set of them. Parts in currentColor take the colour of the surrounding
 * element: picture sets a dark one, while drawRotor wraps the features in a light one for its
 * screen.
 */
import { dot, drop, fill, heart, line, oval, RED, WHITE } from './shapes';

/** Dark in a face of grain, light on a screen: whoever wears the features gives their colour. */
const OWN = 'currentColor';

/**
 * lookX and lookY move the pupil from the eye's middle, and a negative lookY looks up. The white
 * has radius 5 and the pupil 2.6, so a shift of up to 2.4 stays inside: aside puts the left pupil
 * at 14.8 20.5, about 2.35 from the middle, while up goes slightly over the rim.
 */
const eyeball = (x: number, lookX: number, lookY: number) =>
  dot(WHITE, x, 20, 5) + dot(OWN, x + lookX, 20 + lookY, 2.6);
const eyeballs = (lookX: number, lookY: number) =>
  eyeball(12.5, lookX, lookY) + eyeball(27.5, lookX, lookY);

/** All features stand in a face of 40 by 40, whose eyes are 15 apart. */
export const EYES = {
  dots: line(OWN, 'M12.5 18.5v2M27.5 18.5v2', 5),
  happy: line(OWN, 'M9 21c1.5-5 5.5-5 7 0M24 21c1.5-5 5.5-5 7 0'),
  closed: line(OWN, 'M9 19c1.5 4 5.5 4 7 0M24 19c1.5 4 5.5 4 7 0'),
  squeezed: line(OWN, 'M9.5 16l6 3.5-6 3.5M30.5 16l-6 3.5 6 3.5'),
  wink: line(OWN, 'M12.5 18.5v2', 5) + line(OWN, 'M31 16.5l-6.5 3.5 6.5 3'),
  hearts: heart(12, 19, 1) + heart(28, 19, 1),
  flat: line(OWN, 'M9 20h7M24 20h7'),
  wide: eyeballs(0, 0),
  up: eyeballs(0.5, -2.6),
  aside: eyeballs(2.3, 0.5),
  sly:
    fill(WHITE, 'M7.5 18h10a5 5 0 0 1-10 0zM22.5 18h10a5 5 0 0 1-10 0z') +
    line(OWN, 'M7.5 17.5h10M22.5 17.5h10', 2.6) +
    dot(OWN, 15, 19.5, 2.2) +
    dot(OWN, 30, 19.5, 2.2),
  droopy: line(OWN, 'M8.5 20.5l7.5-2M31.5 20.5l-7.5-2') + line(OWN, 'M12.5 21v.5M27.5 21v.5', 4),
  spirals: line(
    OWN,
    'M12 19.5c1-1.5 2.5 0 1.5 1.5-1.5 2-5 .5-4.5-2.5.5-3.5 6-4 7.5-.5M27 19.5c1-1.5 2.5 0 1.5 1.5-1.5 2-5 .5-4.5-2.5.5-3.5 6-4 7.5-.5',
    2,
  ),
  shining:
    dot(OWN, 12.5, 19.5, 4.6) +
    dot(OWN, 27.5, 19.5, 4.6) +
    dot(WHITE, 11, 17.8, 1.7) +
    dot(WHITE, 26, 17.8, 1.7),
};

export const BROWS = {
  angry: line(OWN, 'M8 12.5l8 4M32 12.5l-8 4'),
  worried: line(OWN, 'M8 14.5l6-3M32 14.5l-6-3', 2.6),
  raised: line(OWN, 'M23.5 11.5c2-2 5-2 7 0M9 14h7', 2.6),
};

/**
 * These two keep their colour on any wearer, unlike the parts in currentColor.
 */
const MOUTH = '#7A2320';
const TONGUE = '#EE7B75';

/**
 * Layers build the fuller mouths. In clenched, a dark box of 19 by 8 holds a white one of 15 by 4,
 * which leaves a rim of 2, and three lines then split the white into teeth.
 */
export const MOUTHS = {
  smile: line(OWN, 'M12.5 27c3.5 5 11.5 5 15 0'),
  small: line(OWN, 'M16.5 28c1.5 2 5.5 2 7 0'),
  teeth:
    fill(OWN, 'M8.5 25h23c0 7-4.5 11-11.5 11S8.5 32 8.5 25z') +
    fill(WHITE, 'M11 27h18c-.8 4.5-4 6.7-9 6.7S11.8 31.5 11 27z') +
    line(OWN, 'M20 27v6M15.3 27v5M24.7 27v5', 1.2),
  laugh:
    fill(MOUTH, 'M10 25h20c0 7-4 10.5-10 10.5S10 32 10 25z') +
    fill(TONGUE, 'M13.5 33c2-3.5 11-3.5 13 0-3.5 3.3-9.5 3.3-13 0z'),
  cat: line(OWN, 'M11.5 27c1 4.5 8 4.5 8.5 0 .5 4.5 7.5 4.5 8.5 0'),
  smirk: line(OWN, 'M13 30c6 2 12 0 15.5-5.5'),
  tongue:
    line(OWN, 'M11 26.5h18') +
    fill(RED, 'M15 27.5h10v5.5a5 5 0 0 1-10 0z') +
    line(MOUTH, 'M20 28.5v3', 1.4),
  open: fill(OWN, 'M12.5 26.5h15c0 5.5-3 8.5-7.5 8.5s-7.5-3-7.5-8.5z'),
  kiss: line(RED, 'M18 25.5c4.5-1 4.5 3 1 3 3.5 0 3.5 4.5-1 3.5'),
  flat: line(OWN, 'M13 29h14'),
  askew: line(OWN, 'M14 30l11-2.5'),
  wavy: line(OWN, 'M11.5 30c2-3.5 4-3.5 5.7 0s4 3.5 5.6 0 4-3.5 5.7 0'),
  frown: line(OWN, 'M13 32c3-5 11-5 14 0'),
  round: oval(MOUTH, 20, 30, 9, 11),
  yawn: oval(MOUTH, 20, 29, 13, 15) + fill(TONGUE, 'M15.5 33.5c2-3 7-3 9 0-2 4-7 4-9 0z'),
  wail: fill(MOUTH, 'M11.5 34.5c0-11 17-11 17 0-4 1.5-13 1.5-17 0z'),
  clenched:
    fill(OWN, 'M10.5 27.5h19v8h-19z') +
    fill(WHITE, 'M12.5 29.5h15v4h-15z') +
    line(OWN, 'M16.5 29v5M20 29v5M23.5 29v5', 1.4),
};

export const BLUSH = line('#E8785A', 'M6.5 26h2M31.5 26h2', 4.5);
export const TEARS = drop(6, 26, 1.1) + drop(34, 26, 1.1);

/**
 * A missing name adds an empty text. The mouth comes before the brows in the arguments, though the
 * brows are painted first.
 */
export const features = (
  eyes?: keyof typeof EYES,
  mouth?: keyof typeof MOUTHS,
  brows?: keyof typeof BROWS,
) => (eyes ? EYES[eyes] : '') + (brows ? BROWS[brows] : '') + (mouth ? MOUTHS[mouth] : '');
