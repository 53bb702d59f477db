/*
 * Builds what surrounds a machine's body: arms, motors, blades and skids. Rotor positions are
 * computed first and handed to the arms, which draw each motor at its arm's end and, for one kind
 * of frame, a ring through them. Choices shared by a model come from the dice, traces of use from
 * the marks, so two machines of one model differ only in wear, load and colors. Within a part,
 * pieces are painted in the order of the calls, which is why some orders depend on the camera.
 */
import { mix } from '../colors';
import { between, type Point, plus } from '../vectors';
import { ring, type Stage } from './stage';
import { CARBON, MUD, type Style } from './style';

interface Rotor {
  at: Point;
  angle: number;
  radius: number;
}

/** Where the motors stand around a body at a height. */
export function placeRotors({ look, dice }: Style, height: number, reach: number): Rotor[] {
  // Four rotors stand at 45, 135, 225 and 315 degrees. Six start at 0, since half a step would put
  // arms at 90 and 270.
  const step = 360 / look.rotors;
  const first = look.rotors === 6 ? 0 : step / 2;
  // A wide stance and a long one, as makers choose them.
  const [wide, long] = [1 + (dice[4] % 3) * 0.05, 1 - (dice[5] % 2) * 0.07];
  // Reach times this sine is half the gap between neighbours, and the factor below 1 keeps blades
  // apart. Six rotors at reach 90 get 90 * 0.5 * 0.88 = 39.6 of a possible 45, which still fits
  // when the stance is shortened to 0.93.
  const radius = reach * Math.sin(Math.PI / look.rotors) * (look.rotors === 4 ? 0.78 : 0.88);
  return Array.from({ length: look.rotors }, (_, index) => {
    const angle = first + index * step;
    const radians = (angle * Math.PI) / 180;
    const at = [Math.cos(radians) * reach * wide, Math.sin(radians) * reach * long] as const;
    return { at: [...at, height + (look.frame === 'slim' ? 9 : 5)], angle, radius };
  });
}

export function drawArms(
  stage: Stage,
  style: Style,
  rotors: Rotor[],
  middle: Point,
  reachOf: (angle: number) => number,
) {
  const { look, dice, marks } = style;
  const [body, detail] = look.colors;
  const color = dice[6] % 3 === 0 ? mix(body, CARBON, 0.15) : CARBON;
  // One arm of a well worn machine is a spare in another color; -1 matches no index.
  const replaced = (look.wear ?? 0) > 1 ? marks[7] % look.rotors : -1;
  rotors.forEach((rotor, index) => {
    const { at } = rotor;
    const inner = reachOf(rotor.angle);
    const reach = Math.hypot(at[0], at[1]);
    // The root lies on the level line from the middle towards the motor, moved out by the inner
    // reach.
    const root = plus(middle, [(at[0] / reach) * inner, (at[1] / reach) * inner, 0]);
    const end: Point = [at[0], at[1], at[2] - 7];
    const paint = index === replaced ? '#8E949C' : color;
    stage.part(plus(between(root, end, 0.42), [0, 0, -8]), () => {
      if (look.frame === 'sturdy') drawBeam(stage, root, end, paint, detail);
      else drawTube(stage, root, end, paint, detail, look.frame === 'ring' ? 2.6 : 3.6);
    });
    stage.part(plus(at, [0, 0, 4]), () => drawRotor(stage, style, rotor, index));
  });
  if (look.frame === 'ring') drawRing(stage, rotors, detail);
}

function drawBeam(stage: Stage, root: Point, end: Point, color: string, detail: string) {
  const [x, y] = [end[0] - root[0], end[1] - root[1]];
  const length = Math.hypot(x, y);
  // A level step at right angles to the beam. For a beam going (30, 40), length 50, a size of 5
  // gives (-4, 3). Root and end must differ in x or y, as the length is a divisor.
  const side = (size: number): Point => [(-y / length) * size, (x / length) * size, 0];
  const slice = (share: number, size: number, height: number) => {
    const at = between(root, end, share);
    const low = plus(at, [0, 0, -height]);
    const high = plus(at, [0, 0, height]);
    return [
      plus(low, side(-size)),
      plus(high, side(-size)),
      plus(high, side(size)),
      plus(low, side(size)),
    ];
  };
  // From root to end, with the colored cuff overlapping the first piece between 0.12 and 0.14 so
  // that no gap opens.
  const pieces = [
    () => stage.block(slice(0, 6.5, 6), slice(0.14, 6.3, 5.8), color),
    () => stage.block(slice(0.12, 7.2, 6.6), slice(0.22, 7, 6.3), detail),
    () => stage.block(slice(0.22, 6, 5.6), slice(1, 4, 4), color),
  ];
  // The farther piece has to be painted first, so the order turns when the end is farther off than
  // the root.
  if (stage.nearness(end) < stage.nearness(root)) pieces.reverse();
  for (const draw of pieces) draw();
}

function drawTube(
  stage: Stage,
  root: Point,
  end: Point,
  color: string,
  detail: string,
  radius: number,
) {
  stage.tube([root, end], radius, color);
  stage.tube([between(root, end, 0.1), between(root, end, 0.2)], radius * 1.5, detail);
}

/** One ring through all motors. */
function drawRing(stage: Stage, rotors: Rotor[], color: string) {
  // Any that stands on neither axis tells the width and the length.
  const { at, angle } = rotors[1];
  // Undoes the cosine and sine of the placing. At 60 degrees, reach 90 and width 1.05, x is 47.25,
  // and 47.25 / 0.5 gives back 94.5. The first of six stands at 0 degrees, where the sine would be
  // no divisor.
  const radians = (angle * Math.PI) / 180;
  const [wide, long] = [at[0] / Math.cos(radians), at[1] / Math.sin(radians)];
  const points = ring([0, 0, at[2] - 7], wide, long, 2, 48);
  for (let start = 0; start < points.length; start += 4) {
    // Twelve pieces start four points apart but span five segments, so each overlaps the next by
    // one. The remainder closes the ring.
    const piece = [0, 1, 2, 3, 4, 5].map((step) => points[(start + step) % points.length]);
    stage.part(plus(piece[2], [0, 0, -6]), () => stage.tube(piece, 3.4, color));
  }
}

function drawRotor(stage: Stage, style: Style, { at, angle, radius }: Rotor, index: number) {
  const { look } = style;
  const size = Math.min(7.5, radius * 0.15);
  const [x, y, z] = at;
  const can = (low: number, high: number) => [
    ring([x, y, z + low], size, size, 2, 12),
    ring([x, y, z + high], size, size, 2, 12),
  ];
  const blades = (height: number, turn: number) =>
    drawBlades(stage, style, [x, y, z + height], radius, angle + turn, index);
  // Seen from above, the lower blades go behind the motor and are drawn before it; seen from
  // below, they go in front.
  if (look.isCoaxial && stage.camera.pitch >= 0) blades(-16, 62);
  stage.loft(can(-14, -3), CARBON);
  stage.loft(can(-3, 4), look.colors[1], 0.6);
  if (look.isCoaxial && stage.camera.pitch < 0) blades(-16, 62);
  blades(5, 90);
}

/**
 * Corners as shares of the radius, along the blade and across it.
 */
const BLADE = [
  [0.04, 0.05],
  [0.2, 0.09],
  [0.4, 0.1],
  [0.94, 0.055],
  [1, 0.02],
  [0.99, -0.025],
  [0.4, -0.055],
  [0.04, -0.04],
] as const;
/**
 * Follows the blade's outline from 0.86 outwards, so the two must be changed together.
 */
const TIP = [
  [0.86, 0.062],
  [0.94, 0.055],
  [1, 0.02],
  [0.99, -0.025],
  [0.86, -0.03],
] as const;

function drawBlades(
  stage: Stage,
  { look, dice, marks, isHovering }: Style,
  [x, y, z]: Point,
  radius: number,
  angle: number,
  index: number,
) {
  // One throw decides two things: 4 gives a tip in the detail color (4 % 3 = 1) and grey blades (4
  // % 5 = 4). A tip of 0 means none.
  const [tip, worn] = [dice[8] % 3, (look.wear ?? 0) > 0 && marks[9] % look.rotors === index];
  const color = worn ? '#8E949C' : dice[8] % 5 === 4 ? '#5F656E' : '#2A2C32';
  const radians = ((angle + (dice[10] % 3) * 14) * Math.PI) / 180;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  if (isHovering) {
    stage.face(ring([x, y, z], radius, radius, 2, 28), '#4A4F58', ' fill-opacity=".16"');
  }
  // The factor -1 turns the blade by half a circle. Height leaves it out, so both blades rise
  // towards their tips, by 2 at radius 40.
  for (const way of [1, -1]) {
    const blade = (shape: typeof BLADE | typeof TIP): Point[] =>
      shape.map(([along, across]) => [
        x + way * radius * (along * cos - across * sin),
        y + way * radius * (along * sin + across * cos),
        z + radius * along * 0.05,
      ]);
    stage.face(blade(BLADE), color, isHovering ? ' fill-opacity=".45"' : '');
    if (tip > 0 && !isHovering) stage.face(blade(TIP), tip === 1 ? look.colors[1] : '#D0493A');
  }
  stage.face(ring([x, y, z + 1], 2.6, 2.6, 2, 8), '#6C717A');
}

/** Two skids on the ground. */
export function drawLegs(
  stage: Stage,
  { look, dice, marks, isFlying }: Style,
  [top, ground]: readonly [top: number, ground: number],
  [wide, long]: readonly [wide: number, long: number],
) {
  const wear = look.wear ?? 0;
  const color = mix(dice[11] % 3 === 1 ? look.colors[1] : CARBON, MUD, wear * 0.16);
  const radius = look.frame === 'sturdy' ? 2.8 : 2.1;
  for (const side of [-1, 1]) {
    const foot = side * (wide + 9);
    for (const end of [-1, 1]) {
      const knee: Point = [side * wide * 0.72, end * long * 0.42, top];
      stage.part([foot, end * long * 0.7, (top + ground) / 2], () =>
        stage.tube([knee, [foot, end * long * 0.62, ground + 2]], radius, CARBON),
      );
    }
    const skid = [
      [-long - 4, 5],
      [-long + 2, 2],
      [long - 2, 2],
      [long + 4, 5],
    ].map(([y, z]): Point => [foot, y, ground + z]);
    // Only skids that stand at 0 darken the ground. The shift by -2 takes the flat part of the
    // skid, 2 above it, down to that level.
    if (!ground && !isFlying) {
      stage.part([0, 0, -500], () =>
        stage.line(
          plus(skid[1], [2, 0, -2]),
          plus(skid[2], [2, 0, -2]),
          '#2B251F',
          radius * 3.4,
          ' stroke-opacity=".28"',
        ),
      );
    }
    stage.part([foot, 0, ground], () => {
      stage.tube(skid, radius * 1.2, color, true);
      // A mark of 64 gives 64 / 128 - 1 = -0.5, which for a length of 60 puts the stain at -20.
      // Stains stay within two thirds of the length, and without wear there are none.
      const stains = Array.from({ length: wear * 4 }, (_, index): [Point, Point] => {
        const at: Point = [foot, ((marks[index] / 128 - 1) * long * 2) / 3, ground + 1];
        return [at, plus(at, [0, 2 + (marks[index + 1] % 6), 0.4])];
      });
      stage.lines(stains, MUD, radius * 1.1);
    });
  }
}
