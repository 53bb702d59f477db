/*
 * Draws three lessons about a plane: the four forces in level flight, the take-off and the
 * landing. The plane keeps its place across the picture while clouds, trees and runway marks slide
 * past by the distance flown. For take-off and landing, one table of phases feeds both the
 * captions and the row of names, and drawRun turns distance, height and pitch into the scene.
 * Distance and height are pieced together by formulas that must meet where they change over.
 */
import { drawTitle } from '../../covers/title';
import { repeat } from '../../scenes/ground';
import { ease, fade, move } from '../motion';
import { BLUE, drawArrow, GRAY, GREEN, INK, ORANGE, teach } from './lesson';

const BODY = `<path fill="${INK}" d="M-66-6l-12-26h14l14 20 66-2q30 2 44 14-12 12-40 12h-38z"/><path fill="${ORANGE}" d="M-24-4h50l-8 8h-34zM-78-32h14l5 7h-15z"/><path fill="none" stroke="${INK}" stroke-width="3" d="M-6 10l-6 14M34 10l4 14"/><circle cx="-12" cy="26" r="5" fill="${GRAY}"/><circle cx="38" cy="26" r="5" fill="${GRAY}"/>`;
const drawPlane = (time: number) =>
  `${BODY}<ellipse cx="62" rx="2.500" ry="${(8 + 14 * Math.abs(Math.sin(time * 9))).toFixed(1)}" fill="${GRAY}"/>`;

const drawClouds = (way: number) =>
  repeat(4, (index) => {
    // Four clouds 190 apart fill the cycle of 760. They run from 600 to -160, so they jump back
    // outside the picture.
    const x = 600 - ((way + index * 190) % 760);
    return move(
      x,
      40 + (index % 2) * 130,
      '<path fill="#FFF" d="M-40 12q4-16 20-12 10-16 28-4 18-4 22 16z"/>',
    );
  });

export const fourForces = teach({
  seconds: 14,
  captions: [
    [0, '匀速平飞：升力等于重力，推力等于阻力'],
    [5, '加大油门：推力大于阻力，飞机加速'],
    [9.5, '速度大了，阻力也大，最后重新平衡'],
  ],
  draw(time) {
    const thrust = 66 + 34 * ease((time - 5) / 0.8);
    // Lags behind the thrust, which is full at 5.8 seconds: at 8 the thrust is 100 and the drag
    // about 73. The gap between the arrows shows why the plane gains speed.
    const drag = 66 + 34 * ease((time - 6.5) / 5);
    // The squared part starts from 0 at 5 seconds, so neither place nor speed jumps.
    const way = 60 * time + 9 * Math.max(0, time - 5) ** 2;
    const names = [
      drawTitle('升力', 274, 42, 17, ORANGE),
      drawTitle('重力', 274, 212, 17, BLUE),
      drawTitle('推力', 330 + thrust / 2, 100, 17, GREEN),
      drawTitle('阻力', 160 - drag / 2, 100, 17, INK),
    ];
    return `<path fill="#DDE7E8" d="M0 0h480v232H0z"/>${drawClouds(way)}${move(240, 122, drawPlane(time))}${drawArrow(244, 108, 0, -84, ORANGE)}${drawArrow(244, 132, 0, 84, BLUE)}${drawArrow(304, 120, thrust, 0, GREEN)}${drawArrow(176, 120, -drag, 0, INK)}${names.join('')}`;
  },
  sounds: { wind: 0.4 },
});

const GROUND = 196;
const RUNWAY = `<path fill="#A9BDA3" d="M0 ${GROUND - 8}h480v60H0z"/><path fill="#6E747C" d="M0 ${GROUND}h480v20H0z"/>`;

interface Phase {
  /**
   * In seconds and in rising order, starting with 0: a phase lasts until the next one begins.
   */
  from: number;
  name: string;
  caption: string;
}

/** Names light up, one after the other. */
const drawPhases = (phases: readonly Phase[], time: number) =>
  phases
    .map(({ from, name }, index) => {
      // The last phase has no successor; 99 lies beyond the end of both clips.
      const isNow = time >= from && time < (phases[index + 1]?.from ?? 99);
      const width = 440 / phases.length;
      const x = 20 + width * index;
      return `<path fill="${isNow ? ORANGE : '#FFF'}" d="M${x + 3} 12h${width - 6}v28h${6 - width}z"/>${drawTitle(name, x + width / 2 + 1, 32, 16, isNow ? '#FFF' : INK)}`;
    })
    .join('');

/** The land passes below a plane that stays where it is. */
function drawRun(time: number, way: number, height: number, pitch: number) {
  // Seven marks 90 apart make up the cycle of 630. Trees move at half the speed, which makes them
  // look farther away.
  const lines = repeat(
    7,
    (index) => `M${(560 - ((way + index * 90) % 630)).toFixed(1)} ${GROUND + 8}h44v4h-44z`,
  );
  const trees = repeat(4, (index) =>
    move(
      560 - ((way * 0.5 + index * 170) % 680),
      GROUND - 6,
      '<path fill="#7F9A78" d="M-2 0v-12h-12l14-24 14 24H2V0z"/>',
    ),
  );
  // Height is shared out: the plane rises by 0.7 of it and the land sinks by 0.3, so the gap is
  // right and the plane stays in the picture. At 118 that is 82.6 and 35.4. The shadow sinks with
  // the land and shrinks, but not below 20.
  return `<path fill="#DDE7E8" d="M0 0h480v232H0z"/>${move(0, height * 0.3, `${trees}${RUNWAY}<path fill="#FFF" d="${lines}"/><path fill="#6E747C" d="M0 230h480v40H0z"/>`)}${fade(0.35, `<ellipse cx="240" cy="${GROUND + 9 + height * 0.3}" rx="${Math.max(20, 66 - height * 0.3)}" ry="4" fill="${INK}"/>`)}${move(240, GROUND - 24 - height * 0.7, drawPlane(time), 1, pitch)}`;
}

const toCaptions = (phases: readonly Phase[]) =>
  phases.map(({ from, caption }) => [from, caption] as const);

const TAKE_OFF: readonly Phase[] = [
  { from: 0, name: '滑跑', caption: '逆风对准跑道，加满油门，不断加速' },
  { from: 4.5, name: '抬前轮离地', caption: '到了离地速度，柔和拉杆，飞机离地' },
  { from: 8, name: '爬升', caption: '保持爬升姿态和速度，到安全高度' },
];

export const takeOff = teach({
  seconds: 12,
  captions: toCaptions(TAKE_OFF),
  draw(time) {
    // At 5 seconds both sides give 650 and a speed of 260, so the run passes into steady flight
    // without a jerk.
    const way = time < 5 ? 26 * time ** 2 : 650 + 260 * (time - 5);
    const height = 118 * ease((time - 5.6) / 6);
    // Negative lifts the nose. It starts a second before the height does, so the plane rotates on
    // the runway first.
    const pitch = -11 * ease((time - 4.6) / 1.4);
    return `${drawRun(time, way, height, pitch)}${drawPhases(TAKE_OFF, time)}`;
  },
  sounds: { rotors: 0.4, wind: 0.3 },
});

const LANDING: readonly Phase[] = [
  { from: 0, name: '下滑', caption: '对准跑道，保持下滑角和速度' },
  { from: 4, name: '拉平', caption: '接近地面，柔和拉杆，减小下降速度' },
  { from: 7, name: '接地', caption: '收油门，主轮先轻轻接地' },
  { from: 9, name: '滑跑', caption: '放下前轮，保持方向，减速到停' },
];

export const landing = teach({
  seconds: 13,
  captions: toCaptions(LANDING),
  draw(time) {
    // Stops counting at 4, where the speed of 230 - 57.5 * braked reaches 0. Without the limit the
    // plane would roll backwards after 12.4 seconds.
    const braked = Math.min(4, Math.max(0, time - 8.4));
    const way = 230 * Math.min(time, 8.4) + 230 * braked - 28.75 * braked ** 2;
    // The glide loses 24.5 a second and reaches 20 at 4 seconds, where the flare takes over and
    // ends on the ground at 7.2.
    const height = time < 4 ? 118 - 24.5 * time : 20 * (1 - ease((time - 4) / 3.2));
    // The nose points down by 4 degrees in the glide, comes up by 7 for the flare and is lowered
    // between 8.6 and 9.4 seconds, after touchdown.
    const pitch =
      4 * (1 - ease((time - 3.6) / 1)) - 7 * (ease((time - 3.8) / 2) - ease((time - 8.6) / 0.8));
    return `${drawRun(time, way, height, pitch)}${drawPhases(LANDING, time)}`;
  },
  sounds: { rotors: 0.2, wind: 0.3 },
});
