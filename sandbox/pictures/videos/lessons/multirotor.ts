/*
 * Builds lessons on how a multirotor steers, with two pictures side by side: the rotors from
 * above, and what the craft does as a result. An entry of MOVES supplies the captions, the speed
 * change per rotor and the second picture, and fly combines it with a frame. Both pictures depend
 * on the time alone and share one timetable: steady flight, new rotor speeds from CHANGE on,
 * visible motion around MOTION.
 */
import { drawTitle } from '../../covers/title';
import { repeat } from '../../scenes/ground';
import { type Clip, ease, fade, move } from '../motion';
import { BLUE, drawArrow, GRAY, INK, ORANGE, teach } from './lesson';

const SECONDS = 8;
/** When the rotors change their speeds, and when that shows. */
const CHANGE = 2.4;
const MOTION = 4.4;

/** Where each rotor is, clockwise from the nose on. Every second one turns clockwise. */
const FRAMES = {
  x: [45, 135, 225, 315],
  plus: [0, 90, 180, 270],
  six: [30, 90, 150, 210, 270, 330],
};

type Frame = keyof typeof FRAMES;

interface Move {
  /**
   * Exactly three, because fly pairs them by index with its three starting times: 0, 2.4 and 4.6
   * seconds.
   */
  captions: readonly [steady: string, change: string, result: string];
  /** How much faster the rotor turns, from -1 to 1; nothing for one that has stopped. */
  change: (angle: number, index: number) => number | undefined;
  /** What the second picture shows, and from where. */
  view: string;
  /**
   * Gets the time of the whole clip and draws around 0,0; fly cuts off what lies beyond 98 to the
   * sides and 84 up or down.
   */
  draw: (time: number) => string;
}

const STEADY = '转速相同，升力等于重力：悬停';
/**
 * Rounding to hundredths turns the tiny remainder at 90 degrees into a plain 0. Without it, the
 * side rotors of a plus frame would count as changed when flying forward and get a label.
 */
const cosine = (degrees: number) => Math.round(Math.cos((degrees * Math.PI) / 180) * 100) / 100;

/**
 * An even index is mirrored and so turns anticlockwise. The extra angle grows from 0 at CHANGE, so
 * the sign doesn't jump: it turns 100 degrees a second before, then 170 for a change of 1 or 30
 * for -1.
 */
function drawRotor(time: number, index: number, change: number | undefined) {
  const way = index % 2 ? 1 : -1;
  const part = ease((time - CHANGE) / 0.6);
  // Halfway through the change, at 2.7 seconds, a stopped rotor loses its turning sign and goes
  // pale.
  const isStill = change === undefined && part > 0.5;
  const color = !change || part < 0.5 ? GRAY : change > 0 ? ORANGE : BLUE;
  // Slow enough for the eye to follow.
  const turned = 100 * (time + Math.max(0, time - CHANGE) * 0.7 * (change ?? 0));
  const sign = `<path fill="none" stroke="${color}" stroke-width="3" d="M0-21A21 21 0 0 1 21 0"/><path fill="${color}" d="M21 9l-6-10h12z"/>`;
  const said = change === undefined ? '停' : change > 0 ? '快' : '慢';
  return `<circle r="27" fill="${isStill ? '#D9D5CB' : color}" fill-opacity=".2"/>${
    isStill
      ? ''
      : `<g transform="scale(${way} 1) rotate(${turned.toFixed(1)})">${sign}${move(0, 0, sign, 1, 180)}</g>`
  }${change === 0 ? '' : fade(part, drawTitle(said, 1, 6, 17, isStill ? INK : color))}`;
}

function drawFromAbove(time: number, frame: Frame, change: Move['change']) {
  // Angles count clockwise from the top while y grows downwards, hence the shifts by 90 and 180:
  // 45 degrees gives 49.7 and -49.7, up on the right.
  const places = FRAMES[frame].map((angle) => [70 * cosine(angle - 90), 70 * cosine(angle - 180)]);
  const arms = places
    .map(([x, y]) => `M0 0L${(x * 0.6).toFixed(1)} ${(y * 0.6).toFixed(1)}`)
    .join('');
  const rotors = places.map(([x, y], index) =>
    move(x, y, drawRotor(time, index, change(FRAMES[frame][index], index))),
  );
  return `<path stroke="${INK}" stroke-width="6" d="${arms}"/><circle r="16" fill="${INK}"/><path fill="${ORANGE}" d="M0-13l7 12H-7z"/>${rotors.join('')}`;
}

const SIDE = `<path stroke="${INK}" stroke-width="5" d="M-44-8H44"/><path fill="${INK}" d="M-20-12h40l5 9-8 12h-34l-8-12z"/><path fill="none" stroke="${INK}" stroke-width="3" d="M-12 8l-6 15M12 8l6 15M-26 23h16M10 23h16M-42-8v-9M42-8v-9"/><path stroke="${GRAY}" stroke-width="4" stroke-linecap="round" d="M-62-18h40M22-18h40"/>`;

/** What passes by tells how it moves. */
function drawSky(x: number, y: number) {
  const marks = repeat(4, (column) =>
    repeat(5, (row) => {
      // The remainder keeps the sign of a negative number, so 224 is added and the remainder taken
      // again: -30 becomes 194, then 82 after centring. The grid of 224 by 200 is larger than the
      // window, so marks wrap out of sight.
      const left = ((((column * 56 - x) % 224) + 224) % 224) - 112;
      const top = ((((row * 40 + y) % 200) + 200) % 200) - 100;
      return `M${(left - 5).toFixed(1)} ${top.toFixed(1)}h10M${left.toFixed(1)} ${(top - 5).toFixed(1)}v10`;
    }),
  );
  return `<path fill="#DDE7E8" d="M-98-84H98V84H-98z"/><path stroke="#B3C6CB" stroke-width="2" d="${marks}"/>`;
}

const travelled = (time: number) => {
  const moving = Math.max(0, time - MOTION);
  // Both halves give 30 after one second, at the same speed of 60, so the change from speeding up
  // to cruising doesn't show.
  return moving < 1 ? 30 * moving ** 2 : 60 * moving - 30;
};

const drawLevel = (way: 1 | -1) => (time: number) => {
  // The lean starts 0.4 seconds before the sky moves, as it is the cause of the motion. A positive
  // turn lowers the right side, which fits a flight to the right.
  const tilt = way * 15 * ease((time - MOTION + 0.4) / 0.9);
  const told = ease((time - MOTION) / 0.5);
  return `${drawSky(way * travelled(time), 0)}${move(0, 0, SIDE, 1, tilt)}${drawArrow(way * 30, 58, way * 52 * told, 0, ORANGE)}`;
};

const drawUpright = (way: 1 | -1 | 0) => (time: number) => {
  const told = ease((time - MOTION) / 0.5);
  // Lift grows from 34 to 48 or shrinks to 20, while gravity stays at 34. With a way of 0 the last
  // arrow has no length, so drawArrow leaves it out.
  return `${drawSky(0, way * travelled(time))}${SIDE}${drawArrow(0, -26, 0, -34 - way * 14 * ease((time - CHANGE) / 0.8), ORANGE)}${drawArrow(0, 30, 0, 34, BLUE)}${drawArrow(80, way * 26, 0, -way * 52 * told, ORANGE)}`;
};

const HEADINGS = ['北', '东', '南', '西'].map((name, index) =>
  drawTitle(name, 1 + 68 * cosine(index * 90 - 90), 6 + 68 * cosine(index * 90 - 180), 16, INK),
);
/**
 * The compass stays and the craft turns, by about 93 degrees at the end of the clip.
 */
const drawHeading = (way: 1 | -1) => (time: number) =>
  `<circle r="84" fill="#DDE7E8"/>${HEADINGS.join('')}${move(0, 0, `<path stroke="${INK}" stroke-width="6" d="M-26-26L26 26M26-26L-26 26"/><circle r="13" fill="${INK}"/><path fill="${ORANGE}" d="M0-48l9 18H-9z"/>`, 1, way * 0.5 * travelled(time))}`;

/** The lighter side falls first. */
const drawFall = (time: number) => {
  // Both grow with the square of the time, so the craft falls and rolls ever faster; by the end it
  // has turned more than once.
  const fallen = Math.max(0, time - MOTION);
  return `${drawSky(0, -26 * fallen ** 2)}${move(0, 0, SIDE, 1, 34 * fallen ** 2)}`;
};

/** Towards an angle from the nose: the rotors there slow down, and those behind speed up. */
const towards = (angle: number) => (place: number) => -cosine(place - angle);

/**
 * With towards(0), an x frame gets -0.71 for the front rotors and 0.71 for the rear ones; a plus
 * frame gets -1, 0, 1 and 0. The satisfies check keeps the keys, from which fly takes its names.
 */
const MOVES = {
  hover: {
    captions: ['相邻的旋翼，转动方向相反', '反扭矩互相抵消，机头不会打转', '总升力等于重力：悬停'],
    change: () => 0,
    view: '侧面看',
    draw: drawUpright(0),
  },
  up: {
    captions: [STEADY, '所有旋翼一起加速', '升力大于重力，开始上升'],
    change: () => 1,
    view: '侧面看',
    draw: drawUpright(1),
  },
  down: {
    captions: [STEADY, '所有旋翼一起减速', '升力小于重力，开始下降'],
    change: () => -1,
    view: '侧面看',
    draw: drawUpright(-1),
  },
  forward: {
    captions: [STEADY, '前面减速，后面加速', '机头下俯，向前飞'],
    change: towards(0),
    view: '侧面看，机头在右',
    draw: drawLevel(1),
  },
  back: {
    captions: [STEADY, '后面减速，前面加速', '机头上仰，向后飞'],
    change: towards(180),
    view: '侧面看，机头在右',
    draw: drawLevel(-1),
  },
  left: {
    captions: [STEADY, '左边减速，右边加速', '机身向左倾斜，向左飞'],
    change: towards(270),
    view: '从后面看',
    draw: drawLevel(-1),
  },
  right: {
    captions: [STEADY, '右边减速，左边加速', '机身向右倾斜，向右飞'],
    change: towards(90),
    view: '从后面看',
    draw: drawLevel(1),
  },
  turnLeft: {
    captions: [STEADY, '顺时针转的加速，逆时针转的减速', '反扭矩不再平衡，机头向左转'],
    // Relies on the same odd and even split as drawRotor: those that turn clockwise speed up, and
    // the reaction turns the nose the other way.
    change: (_angle, index) => (index % 2 ? 1 : -1),
    view: '机头的方向',
    draw: drawHeading(-1),
  },
  turnRight: {
    captions: [STEADY, '逆时针转的加速，顺时针转的减速', '反扭矩不再平衡，机头向右转'],
    change: (_angle, index) => (index % 2 ? -1 : 1),
    view: '机头的方向',
    draw: drawHeading(1),
  },
  /** The first rotor has stopped, in front on the right. */
  failedFour: {
    captions: [STEADY, '右前方的电机停转', '升力失去平衡，飞机翻滚坠落'],
    change: (_angle, index) => (index ? 0 : undefined),
    view: '从后面看',
    draw: drawFall,
  },
  failedSix: {
    captions: [STEADY, '右前方的停转，对角的减速，其余加速', '姿态还能保持，应当尽快降落'],
    // Fits the frame of six, where index 0 stands at 30 degrees and index 3 opposite at 210.
    change: (_angle, index) => (index === 0 ? undefined : index === 3 ? -1 : 1),
    view: '从后面看',
    draw: drawUpright(0),
  },
} satisfies Record<string, Move>;

export const fly = (frame: Frame, name: keyof typeof MOVES): Clip => {
  const { captions, change, view, draw }: Move = MOVES[name];
  return teach({
    seconds: SECONDS,
    captions: captions.map((words, index) => [[0, CHANGE, MOTION + 0.2][index], words]),
    draw: (time) =>
      `${move(128, 106, drawFromAbove(time, frame, change))}<clipPath id="sky"><path d="M-98-84H98V84H-98z"/></clipPath>${move(358, 106, `<g clip-path="url(#sky)">${draw(time)}</g>`)}${drawTitle('俯视，机头在上', 129, 222, 14, INK)}${drawTitle(view, 359, 222, 14, INK)}`,
  });
};
