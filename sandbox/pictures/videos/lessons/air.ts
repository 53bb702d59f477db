/*
 * Draws lessons about airspace layers, ways to measure height, flight within sight, and wind. Each
 * lesson hands its length, timed captions and a draw function to teach, and the draw function
 * rebuilds the picture from the time it gets. The captions' starting times are repeated inside the
 * drawings as limits or delays, so the two have to be changed together. The wind lessons share one
 * builder, which solves the heading once and then lets the three arrows grow one after another.
 */
import { drawTitle } from '../../covers/title';
import { drawDrone } from '../../drone-at-work';
import { outline } from '../depth';
import { ease, fade, move, sway } from '../motion';
import { BLUE, drawArrow, GRAY, GREEN, INK, ORANGE, teach } from './lesson';

/** From the ground up; the heights aren't to scale. */
const LAYERS = [
  {
    name: 'W 类',
    height: '真高 120 米以下',
    color: '#BFD9B4',
    top: 178,
    caption: 'W 类：G 类空域内，真高 120 米以下的部分',
  },
  {
    name: 'G 类',
    height: '真高 300 米以下',
    color: '#D6E6C5',
    top: 140,
    caption: 'G 类：B、C 类以外，真高 300 米以下',
  },
  {
    name: 'D 类或 E 类',
    height: '按需要划设',
    color: '#F3E3BE',
    top: 98,
    caption: 'D 类、E 类：其余空域，按运行和安全需求划设',
  },
  {
    name: 'A 类',
    height: '6000 米至 20000 米',
    color: '#C4D8E6',
    top: 50,
    caption: 'A 类：标准气压高度 6000 米至 20000 米',
  },
  {
    name: 'D 类',
    height: '20000 米以上',
    color: '#A9BDD3',
    top: 10,
    caption: '标准气压高度 20000 米以上，都是 D 类',
  },
];
/**
 * Seconds for each layer. The extra turn in the total length is for the closing caption, which has
 * no layer to highlight.
 */
const EACH = 3;

export const airspace = teach({
  seconds: EACH * (LAYERS.length + 1),
  captions: [
    ...LAYERS.map(({ caption }, index) => [index * EACH, caption] as const),
    [LAYERS.length * EACH, '机场上空另外划设 B 类和 C 类'],
  ],
  draw(time) {
    const now = time / EACH;
    const layers = LAYERS.map(({ name, height, color, top }, index) => {
      // A layer ends where the one before it begins, so the list must stay in order from the
      // ground up; the lowest ends at the ground, 214.
      const bottom = LAYERS[index - 1]?.top ?? 214;
      // Neighbours cross-fade around the change of caption, a quarter of a second to either side.
      // The second layer's frame comes in from 2.75 to 3.25 s and goes out from 5.75 to 6.25 s.
      const shown = ease((now - index) * 6 + 0.5) - ease((now - index - 1) * 6 + 0.5);
      const middle = (top + bottom) / 2 + 6;
      return `<path fill="${color}" d="M0 ${top}h480V${bottom}H0z"/>${fade(shown, `<path fill="none" stroke="${ORANGE}" stroke-width="4" d="M3 ${top + 2}h474v${bottom - top - 4}H3z"/>`)}${drawTitle(name, 92, middle, 18, INK)}${drawTitle(height, 320, middle, 16, INK)}`;
    });
    return `<path fill="#A9BDD3" d="M0 0h480v20H0z"/>${layers.join('')}<path fill="#8FAF74" d="M0 214h480v20H0z"/>`;
  },
});

const FIELD = 178;
const SEA = 214;
const LEVEL = 62;
/**
 * A bell-shaped hill on level ground. Heights in the picture grow downwards, so its top is at 178
 * - 46 = 132, where x is 200.
 */
const hillAt = (x: number) => FIELD - 46 * Math.exp(-(((x - 200) / 62) ** 2));

/** From where the plane is down to what its height is measured from. */
const drawHeight = (x: number, bottom: number, name: string, color: string) =>
  `${drawArrow(x, LEVEL + 40, 0, bottom - LEVEL - 40, color)}${drawArrow(x, bottom - 20, 0, LEVEL + 26 - bottom, color)}${drawTitle(name, x, LEVEL - 36, 15, color)}`;

export const heights = teach({
  seconds: 14,
  captions: [
    [0, '真高：到正下方地面的距离，随地形变化'],
    [5, '相对高度：到起飞点的高度差'],
    [9.5, '海拔高度：到平均海平面的高度差'],
  ],
  draw(time) {
    // It passes the hilltop at about 4.6 s, before the first caption ends. By then the measured
    // ground has risen from 176 to 132 while the plane's own height stays the same.
    const x = 90 + 24 * time;
    const ground = Array.from({ length: 49 }, (_, index): [number, number] => [
      index * 10,
      hillAt(index * 10),
    ]);
    const [name, bottom, color] =
      time < 5
        ? (['真高', hillAt(x), ORANGE] as const)
        : time < 9.5
          ? (['相对高度', FIELD, GREEN] as const)
          : (['海拔高度', SEA, BLUE] as const);
    const line =
      time < 5
        ? ''
        : `<path stroke="${color}" stroke-width="2" stroke-dasharray="8 5" d="M0 ${bottom}h480"/>`;
    return `<path fill="#DDE7E8" d="M0 0h480v232H0z"/><path fill="#A9BDA3" d="${outline(ground)}V240H0z"/><path fill="#7FA3B5" d="M0 ${SEA}h480v20H0z"/>${drawTitle('平均海平面', 62, 227, 13, '#FFF')}<path fill="${INK}" d="M20 ${FIELD - 3}h48v6H20z"/>${drawTitle('起飞点', 45, FIELD + 20, 14, INK)}${line}${drawHeight(x, bottom, name, color)}${drawDrone('orange', x, LEVEL, 0.62)}`;
  },
  sounds: { rotors: 0.3 },
});

export const inSight = teach({
  seconds: 12,
  captions: [
    [0, '视距内飞行：肉眼始终看得到飞机'],
    [4, '水平距离：半径不大于 500 米'],
    [8, '人和飞机的高度差：不大于 120 米'],
  ],
  draw(time) {
    // Both arrows wait for their captions, at 4 and 8 s.
    const [far, high] = [ease((time - 4) / 1), ease((time - 8) / 1)];
    // Almost one full round in 12 s, between 90 and 390, so it stays inside the box that spans 40
    // to 440.
    const x = 240 + 150 * Math.sin(time * 0.52);
    const y = 122 + sway(time / 12, 3, 18);
    return `<path fill="#DDE7E8" d="M0 0h480v232H0z"/><path fill="#A9BDA3" d="M0 176h480v60H0z"/><path fill="#FFF" fill-opacity=".55" d="M40 76h400v120H40z"/><ellipse cx="240" cy="196" rx="200" ry="24" fill="#C7D6BD"/><path fill="none" stroke="${GREEN}" stroke-width="2.500" stroke-dasharray="8 5" d="M40 196V76h400v120"/>
<path stroke="${GRAY}" stroke-width="1.500" stroke-dasharray="4 4" d="M240 168L${x} ${y}"/><circle cx="240" cy="168" r="7" fill="${INK}"/><path fill="${INK}" d="M230 200v-18q0-6 10-6t10 6v18z"/>
${drawArrow(254, 198, 184 * far, 0, ORANGE)}${fade(far, drawTitle('500 米', 350, 220, 17, ORANGE))}${drawArrow(456, 196, 0, -120 * high, BLUE)}${fade(high, drawTitle('120 米', 430, 66, 17, BLUE))}${drawDrone('orange', x, y, 0.55)}`;
  },
  sounds: { birds: 0.3 },
});

interface Wind {
  /** In metres per second, towards the right and upwards on the map. */
  wind: readonly [east: number, north: number];
  /**
   * The label puts a fixed 5 after it, so the wind has to have that strength in one direction.
   */
  name: string;
  /**
   * They follow each other every 4 s, together with the arrows for airspeed, wind and ground
   * speed.
   */
  captions: readonly [string, string, string];
}

const AIR_SPEED = 20;
const PER_METRE = 11;

/** The way over the ground is to the right. */
const flyInWind = ({ wind: [east, north], name, captions }: Wind) => {
  // The heading that cancels the wind across the track. For a north of -5 it is asin(0.25), about
  // 14.5 degrees into the wind. The cross wind must not exceed the airspeed, or there is no such
  // angle and the result is NaN.
  const turn = Math.asin(-north / AIR_SPEED);
  const [ahead, aside] = [Math.cos(turn) * AIR_SPEED, Math.sin(turn) * AIR_SPEED];
  // The part across the track adds up to 0, so this is the full ground speed: about 19.4 in the
  // cross wind, 25 with the wind behind and 15 against it.
  const ground = ahead + east;
  // With wind along the track all arrows would lie on one line, so they are moved apart. In a
  // cross wind they have to meet, because they form a triangle.
  const apart = north ? 0 : 20;
  // Two arrows that meet head on would read as one.
  const aboveAirspeed = east < 0 ? 12 : 0;
  return teach({
    seconds: 12,
    captions: captions.map((words, index) => [index * 4, words]),
    draw(time) {
      const [first, second, third] = [0, 4, 8].map((from) => ease((time - from) / 1.2));
      const [x, y] = [70, 128];
      // Where the finished airspeed arrow ends and the wind's begins. In the cross wind that is
      // about (283, 73), and the wind's 5 * 11 = 55 units lead back down to 128, where the ground
      // speed arrow ends.
      const tip = [x + ahead * PER_METRE, y - aside * PER_METRE];
      // The factor sets the pace on the screen. The fastest case, 25, covers 405 in 12 s, so it
      // stays below the 420 at which the plane would start again.
      const flown = (ground * time * 1.35) % 420;
      const airspeed = drawArrow(
        x,
        y - apart,
        ahead * PER_METRE * first,
        -aside * PER_METRE * first,
        BLUE,
      );
      const blown = drawArrow(
        tip[0],
        tip[1] - apart - aboveAirspeed,
        east * PER_METRE * second,
        -north * PER_METRE * second,
        ORANGE,
      );
      const result = drawArrow(x, y + apart, ground * PER_METRE * third, 0, GREEN);
      const names = [
        fade(
          first,
          drawTitle(`空速 ${AIR_SPEED}`, x + 90, y - apart - (north ? 52 : 14), 16, BLUE),
        ),
        fade(
          second,
          drawTitle(
            `${name} 5`,
            Math.min(424, tip[0] + (north ? 50 : east * 7)),
            y - (north ? 26 : 48),
            16,
            ORANGE,
          ),
        ),
        fade(
          third,
          drawTitle(`地速 ${ground.toFixed(north ? 1 : 0)}`, x + 90, y + apart + 26, 16, GREEN),
        ),
      ];
      // The angle is negated since a positive turn is clockwise on the screen, while turn counts
      // towards the north.
      return `<path fill="#E3E9DC" d="M0 0h480v232H0z"/><path stroke="#C3CDB8" stroke-width="1.500" d="M0 40h480M0 84h480M0 128h480M0 172h480M60 0v232M150 0v232M240 0v232M330 0v232M420 0v232"/>${drawTitle('单位：米/秒', 420, 24, 13, GRAY)}
${airspeed}${blown}${result}${names.join('')}<path stroke="${INK}" stroke-width="2" stroke-dasharray="9 6" d="M20 204h440"/>${move(30 + flown, 204, `<path fill="${INK}" d="M16 0L-12-10l6 10-6 10z"/>`, 1, (-turn * 180) / Math.PI)}`;
    },
  });
};

export const crossWind = flyInWind({
  wind: [0, -5],
  name: '侧风',
  captions: ['机头要偏向来风的一侧', '侧风把飞机吹回航线', '空速与风速合成，得到沿航线的地速'],
});
export const tailWind = flyInWind({
  wind: [5, 0],
  name: '顺风',
  captions: ['空速：飞机相对空气的速度', '顺风推着飞机走', '地速等于空速加风速，到得更早'],
});
export const headWind = flyInWind({
  wind: [-5, 0],
  name: '逆风',
  captions: ['空速：飞机相对空气的速度', '逆风顶着飞机', '地速等于空速减风速，返航要多留电量'],
});
