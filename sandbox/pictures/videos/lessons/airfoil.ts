/*
 * Draws lessons about how air flows round a wing, with smoke, a lift arrow and, for the stall, a
 * curve. The flow is computed round a circle with complex numbers and carried over to the wing by
 * a mapping, then turned so that the air arrives level. That flow never leaves the wing by itself;
 * beyond the critical angle the separation is drawn on top, and the same measure of it weakens the
 * lift. Each lesson turns time into an angle in degrees, from which everything else follows.
 */
import { drawTitle } from '../../covers/title';
import { outline } from '../depth';
import { ease, fade, move } from '../motion';
import { BLUE, drawArrow, drawLabel, GRAY, INK, ORANGE, teach } from './lesson';

type Complex = readonly [real: number, imaginary: number];

const add = ([a, b]: Complex, [c, d]: Complex): Complex => [a + c, b + d];
const times = ([a, b]: Complex, [c, d]: Complex): Complex => [a * c - b * d, a * d + b * c];
/**
 * Multiplies by the inverse, so the divisor must not be 0.
 */
const over = (one: Complex, [c, d]: Complex): Complex =>
  times(one, [c / (c * c + d * d), -d / (c * c + d * d)]);
const turned = (angle: number): Complex => [Math.cos(angle), Math.sin(angle)];
/**
 * Gives the root whose real part isn't negative. followAir relies on this to choose between two
 * solutions.
 */
const root = ([a, b]: Complex): Complex => {
  const size = Math.hypot(a, b);
  return [Math.sqrt((size + a) / 2), Math.sign(b) * Math.sqrt((size - a) / 2)];
};

// The air around a circle is known exactly, and this circle becomes a wing (Joukowsky).
const CENTER: Complex = [-0.1, 0.12];
/**
 * The circle passes exactly through 1, where the mapping has no slope; that is what gives the wing
 * its sharp rear edge, at 1 + 1/1 = 2. The point -1 has to stay inside the circle.
 */
const RADIUS = Math.hypot(1 - CENTER[0], CENTER[1]);
/**
 * How far the point 1 lies below the centre, as an angle of about 6.2 degrees. Because of it the
 * wing lifts even at an angle of 0.
 */
const CAMBER = Math.asin(CENTER[1] / RADIUS);
const toWing = (place: Complex) => add(place, over([1, 0], place));

const SCALE = 44;
/** On the screen the air comes level, and the wing is what turns. */
const toScreen = (place: Complex, angle: number): [number, number] => {
  const [x, y] = times(place, turned(-angle));
  return [206 + SCALE * x, 122 - SCALE * y];
};

const STEP = 0.04;
const STEPS = 400;

/** Where a bit of air is after each step, from far in front of the wing on. */
function followAir(height: number, angle: number) {
  // Turned with the oncoming air, so that after toScreen every line starts at x = -23, left of the
  // picture, at its own height.
  const start = times([-5.2, height], turned(angle));
  // Undoes toWing. Two points of the circle's plane lead to the same point here; adding the root
  // instead of subtracting it picks the one outside the circle.
  const [x, y] = root(add([1, 0], over([-4, 0], times(start, start))));
  let place = times(start, [(1 + x) / 2, y / 2]);
  // The circulation that lets the air leave smoothly at the sharp rear edge. Without it the speed
  // there would have no limit, since stretch is 0 at that point.
  const whirl = 2 * RADIUS * Math.sin(angle + CAMBER);
  return Array.from({ length: STEPS }, () => {
    const from = add(place, [-CENTER[0], -CENTER[1]]);
    const [back, turn] = [over([0, whirl], from), times(from, from)];
    const around = over(times([-RADIUS * RADIUS, 0], turned(angle)), turn);
    const stretch = add([1, 0], over([-1, 0], times(place, place)));
    // The velocity at the wing: even flow, circulation and the circle's own disturbance, divided
    // by the slope of the mapping. Its imaginary part has the opposite sign of the real upward
    // speed, hence the minus in the next step.
    const [u, v] = over(add(add(turned(-angle), back), around), stretch);
    // The second division by stretch takes the step from the wing's plane back to the circle's,
    // where place is kept.
    const [dx, dy] = over([u * STEP, -v * STEP], stretch);
    place = add(place, [dx, dy]);
    return toScreen(toWing(place), angle);
  });
}

const HEIGHTS = [-1.9, -1.4, -1, -0.68, -0.42, -0.2, 0.12, 0.5, 1, 1.6];
/** From one puff of smoke to the next. */
const PUFF = 64;

/** In degrees. */
const CRITICAL = 15;
/** How far the air has come off the wing. */
const partedAt = (degrees: number) => ease((degrees - CRITICAL) / 3);
/**
 * Grows with the same sum of angles as the circulation, until separation takes up to 45 percent
 * away. At 15 degrees it is about 0.36, at 18 about 0.23.
 */
const liftAt = (degrees: number) =>
  Math.sin((degrees * Math.PI) / 180 + CAMBER) * (1 - 0.45 * partedAt(degrees));

function drawAir(time: number, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const parted = partedAt(degrees);
  return HEIGHTS.map((height) => {
    const way = followAir(height, angle);
    // The line's height above the middle of the wing tells which side it takes.
    const [, middle] = way.find(([x]) => x > 206) ?? way[0];
    const isAbove = middle < 118;
    const shown = way.map(([x, y]): [number, number] => {
      const lifted = isAbove ? parted * 30 * ease((x - 130) / 150) : 0;
      // Lines close to the wing are pushed up more: with a middle of 90 by up to 30, with one of
      // 50 by about 15.
      return [x, y - lifted * Math.exp((middle - 90) / 60)];
    });
    const puffs = Array.from({ length: Math.ceil(STEPS / PUFF) }, (_, index) => {
      // Points are equal steps of time, so puffs spread out where the air is fast. When the shift
      // reaches PUFF, each puff has come to the place of the next one and the pattern repeats
      // without a jump.
      const at = ((time * 34) % PUFF) + index * PUFF;
      const [x, y] = shown[Math.min(STEPS - 1, Math.floor(at))];
      return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="4"/>`;
    });
    return `<path fill="none" stroke="#CFD9DD" stroke-width="2" d="${outline(shown)}"/><g fill="${BLUE}">${puffs.join('')}</g>`;
  }).join('');
}

/** Behind a stalled wing. */
const drawWhirls = (time: number, degrees: number) =>
  fade(
    partedAt(degrees),
    [0, 1, 2, 3, 4]
      .map((index) => {
        // Five whirls a fifth of the way apart. They fade in and out over the first and last
        // sixth, which hides the return to the start.
        const part = (time * 0.35 + index / 5) % 1;
        const size = 0.5 + part * 0.7;
        const whirl = `<path fill="none" stroke="${ORANGE}" stroke-width="2.500" stroke-linecap="round" d="M-12 2a12 11 0 1 1 12 10a7 7 0 1 1 5-12"/>`;
        return fade(
          Math.min(1, 6 * part, 6 - 6 * part),
          move(176 + part * 190, 92 + part * 30, whirl, size, time * 190),
        );
      })
      .join(''),
  );

function drawWing(degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const edge = Array.from({ length: 73 }, (_, index) => {
    const [x, y] = turned((index / 36) * Math.PI);
    return toScreen(toWing(add(CENTER, [RADIUS * x, RADIUS * y])), angle);
  });
  return `<path fill="${INK}" d="${outline(edge)}z"/>`;
}

const drawLift = (degrees: number, part: number) => {
  const length = 165 * liftAt(degrees) * part;
  return `${drawArrow(172, 112, 0, -length, ORANGE)}${fade(part, drawLabel('升力', 142, 118 - length, ORANGE))}`;
};

/** Between the wing's line and the air that comes. */
function drawAngle(degrees: number) {
  // From the rear edge, at 2, along the wing's line to a point ahead of its nose. The second
  // dashed line leaves from the same edge but runs level, as the air does.
  const [[fromX, fromY], [toX, toY]] = [2, -3].map((x) =>
    toScreen([x, 0], (degrees * Math.PI) / 180),
  );
  return `<path stroke="${ORANGE}" stroke-width="1.500" stroke-dasharray="6 4" d="M${fromX} ${fromY}L${toX} ${toY}M${fromX} ${fromY}H${toX - 20}"/>${drawLabel(`迎角 ${Math.round(degrees)}°`, 68, 214, ORANGE)}`;
}

/** How much the wing lifts at each angle, and where it is now. */
function drawCurve(degrees: number) {
  // Uses the same lift as the arrow, so the dot stays on the curve. The 23 points cover 0 to 22
  // degrees, more than the 20 that the stall lesson reaches.
  const at = (angle: number): [number, number] => [14 + angle * 4.3, 84 - liftAt(angle) * 150];
  const [x, y] = at(degrees);
  const curve = outline(Array.from({ length: 23 }, (_, angle) => at(angle)));
  return move(
    350,
    10,
    `<path fill="#FFF" d="M0 0h120v106H0z"/><path fill="none" stroke="${GRAY}" stroke-width="2" d="M14 12v74h98"/><path fill="none" stroke="${BLUE}" stroke-width="2.500" d="${curve}"/><circle cx="${x}" cy="${y}" r="5" fill="${ORANGE}"/>${drawTitle('升力', 36, 18, 12, INK)}${drawTitle('迎角', 96, 101, 12, INK)}`,
  );
}

const drawFlow = (time: number, degrees: number) =>
  `${drawAir(time, degrees)}${drawWhirls(time, degrees)}${drawWing(degrees)}`;

export const lift = teach({
  seconds: 12,
  captions: [
    [0, '气流分成两路，绕过机翼'],
    [4, '上面流得快、压力低，下面压力高'],
    [8, '上下的压力差，就是升力'],
  ],
  draw: (time) => {
    const told = ease((time - 4) / 0.6);
    return `${drawFlow(time, 5)}${drawLift(5, ease((time - 8) / 1))}${fade(told, drawLabel('快，压力低', 290, 62, BLUE) + drawLabel('慢，压力高', 290, 172, BLUE))}`;
  },
});

export const angleOfAttack = teach({
  seconds: 12,
  captions: [
    [0, '迎角：翼弦与相对气流的夹角'],
    [4, '在临界迎角以内，迎角越大，升力越大'],
    [9, '迎角减小，升力也减小'],
  ],
  draw: (time) => {
    // Rises from 2 to 12 degrees and returns to 2, so it stays below the critical 15 and the air
    // stays attached.
    const degrees = 2 + 10 * (ease((time - 3.5) / 4.5) - ease((time - 9) / 2.5));
    return `${drawFlow(time, degrees)}${drawAngle(degrees)}${drawLift(degrees, 1)}`;
  },
});

export const stall = teach({
  seconds: 15,
  captions: [
    [0, '迎角不断增大，升力跟着增大'],
    [4.5, '超过临界迎角，气流分离，升力骤降：失速'],
    [9.5, '改出：先减小迎角，让气流重新贴住机翼'],
  ],
  draw: (time) => {
    // Climbs from 6 to 20 degrees by 6.5 s, past the critical angle, and is back at 6 by 12.5 s,
    // where partedAt is 0 again.
    const degrees = 6 + 14 * (ease(time / 6.5) - ease((time - 9.5) / 3));
    return `${drawFlow(time, degrees)}${drawAngle(degrees)}${drawLift(degrees, 1)}${drawCurve(degrees)}`;
  },
});
