/*
 * Flies along a power line in a loop: the drone stays near one place while up to nine towers come
 * closer, painted from the farthest to the nearest. After ten seconds the tower numbers have moved
 * on by TOWERS. As the nest depends on the remainder by TOWERS, the picture is then the same as at
 * the start.
 */
import { repeat } from '../../scenes/ground';
import { drawPylon } from '../../scenes/hill-scenes';
import { mix } from '../colors';
import { outline, see } from '../depth';
import { drawFlight, fade, move, sway, type Video } from '../motion';

const SECONDS = 10;
/** As many towers pass in a loop; one of them has a nest. */
const TOWERS = 3;
const EYE = { horizon: 196, height: 138, focus: 300 };
const SPACING = 290;
const NEAREST = 62;
const SIDE = -86;
const SKY = '#E9E6E0';

/** Firs on the ridges, which make the way felt. */
const WOODS = [-620, -390, -360, -322, -26, 8, 60, 92, 118, 270, 312, 500, 540]
  .map((x, index) => {
    const y = 44 + ((index * 29) % 50);
    const size = 0.5 + ((index * 7) % 4) * 0.1;
    return `M${x} ${y}l${20 * size}${-70 * size} ${20 * size} ${70 * size}z`;
  })
  .join('');
const RIDGE =
  'M-900 60C-700 70-560-30-400-16S-200 22-86 0 60-46 210-34 380 44 520 30 760-50 900 40V900H-900z';

const NEST = `<path fill="#6A4A35" d="M-17-150q-4 18 17 19 21-1 17-19-8 7-17 6-9 1-17-6z"/><path fill="none" stroke="#4E3B2C" stroke-width="2" d="M-22-146l16 8M22-148l-18 12M-12-134l24-6"/>
<path fill="#17191E" d="M-4-152q2-14 14-13 6 0 7 5l5 2-5 2q-2 8-12 8l-25 8z"/><path fill="#FFF" d="M0-150q4-6 11-3-3 5-11 5z"/>`;
const FRAME =
  '<path fill="none" stroke="#FFF" stroke-width="4" d="M-30-156v-13h13M30-156v-13H17M30-130v13H17M-30-130v13h13"/>';

/** Ends of the arms, from which the wires hang. */
const ARMS = [
  [-50, 128],
  [50, 128],
  [-42, 92],
  [42, 92],
] as const;

/** From one tower to the next; what lies behind the camera is left out. */
const drawWires = (depth: number) =>
  ARMS.map(([side, height]) => {
    // The wires run from a tower toward the viewer and sag by 22.5 half way. Points no deeper than
    // NEAREST are dropped: for a tower at 294 the first ten of 13 remain.
    const points = Array.from({ length: 13 }, (_, index) => index / 12)
      .filter((part) => depth - part * SPACING > NEAREST)
      .map((part) =>
        see(EYE, SIDE + side, depth - part * SPACING, height - 90 * part * (1 - part)),
      );
    return points.length > 1 ? outline(points) : '';
  }).join('');

function drawPatrol(time: number) {
  const part = time / SECONDS;
  const way = part * TOWERS;
  const first = Math.floor(way);
  const hills = repeat(9, (index) => {
    const number = first + 8 - index;
    // At the start the towers stand between 294 and 2614. The nearest is left out once it is
    // closer than NEAREST, when 0.8 of the way to the next one is done.
    const depth = (number - way + 1) * SPACING + NEAREST - SPACING * 0.2;
    if (depth < NEAREST) return '';
    const [x, y, size] = see(EYE, SIDE, depth);
    // Reaches 1 at a depth of 2208. A new tower comes in at 2614, with the haze already full, so
    // it doesn't pop up.
    const haze = Math.min(1, (depth - NEAREST) / (SPACING * 7.4)) ** 0.85;
    const green = mix('#7C9270', SKY, haze);
    const steel = mix('#3F4852', SKY, haze);
    const nested = number % TOWERS === 1;
    // This works while drawPylon uses exactly this colour; with another one nothing is replaced
    // and the tower gets no haze.
    const tower = drawPylon('').replace('#4C5560', steel);
    // The frame fades in from depth 560 to 480 and out again from 310 to 250.
    const seen = nested ? fade(Math.min((depth - 250) / 60, (560 - depth) / 80), FRAME) : '';
    return `<path fill="none" stroke="${steel}" stroke-width="${Math.min(2.4, 1.5 * size).toFixed(2)}" d="${drawWires(depth)}"/>
${move(x, y, `<g transform="scale(${nested ? -1 : 1} 1) translate(86 0)"><path fill="${green}" d="${RIDGE}"/><path fill="${mix('#4F6B4C', SKY, haze)}" d="${WOODS}"/></g>${tower}${nested ? move(0, -40, NEST, 0.72) + seen : ''}`, size)}`;
  });
  const x = 158 + sway(part, 1, 14);
  return `<path fill="${SKY}" d="M0 0h270v480H0z"/><circle cx="206" cy="96" r="20" fill="#F6EEDF"/>${hills}
${drawFlight('blue', time, x, 140 + sway(part, 2, 7), 1.12, sway(part, 1, 6, 0.25))}`;
}

export const pylons: Video = {
  seconds: SECONDS,
  cover: 3.2,
  draw: drawPatrol,
  sounds: { wind: 0.8, rotors: 0.5 },
};
