/*
 * Holds the flight zones as outlines in the flat coordinates of toPoint and finds the one in which
 * a spot lies. The outlines are worked out once, while the module loads: from a middle and a
 * radius, from a quarter mirrored around the runway, or from listed corners. A lookup converts the
 * spot in the same way and tries the outlines in order.
 */
import { isInside, type Point, type Spot, toPoint } from './geometry';

export const ZONE_KINDS = {
  banned: { name: '禁飞区', colour: '#C8322B' },
  limited: { name: '限高区', colour: '#D98300' },
  temporary: { name: '临时管制区', colour: '#7A4E9E' },
  protected: { name: '保护区', colour: '#2F6DB0' },
};

interface Zone {
  name: string;
  kind: keyof typeof ZONE_KINDS;
  height: string;
  /**
   * Text for people. The lookup doesn't read it, so the birds' winter zone is found in July too.
   */
  time: string;
  advice: string;
  outline: Point[];
}

/**
 * One step is 10 m. Lengths in steps are added to what toPoint returns, so both must share this
 * scale.
 */
const STEPS_PER_KM = 100;
const ALWAYS = '全年全天';
/** Of 合肥新桥国际机场. */
export const RUNWAY = { middle: [116.981, 31.986] as Spot, heading: 147, halfKm: 1.7 };

/** Where zones overlap, the first one counts. */
export const ZONES: Zone[] = [
  {
    name: '合肥新桥国际机场净空保护区',
    kind: 'banned',
    height: '禁止飞行',
    time: ALWAYS,
    advice: '请勿在此起飞或飞入。确需作业的，先向机场和空中交通管理机构申请，获批后再飞。',
    // A circle around each end of the runway, and from there the widening path of the planes.
    outline: alongRunway([...quarterCircle(RUNWAY.halfKm, 4), [RUNWAY.halfKm + 15, 2.4]]),
  },
  {
    name: '新桥机场外围限高区',
    kind: 'limited',
    height: '真高 60 米以下',
    time: ALWAYS,
    advice: '植保等低空作业可以进行，请先把飞机限高设为 60 米。需要飞得更高时，先提交飞行申请。',
    outline: alongRunway(quarterCircle(10, 8)),
  },
  {
    name: '巢湖闸水利枢纽禁飞区',
    kind: 'banned',
    height: '禁止飞行',
    time: ALWAYS,
    advice: '重大水利设施及周边上空不得飞行。巡检、清洗等作业须由管理单位委托，获批后再飞。',
    outline: circle([117.868, 31.574], 1.4),
  },
  {
    name: '骆岗公园活动临时管制区',
    kind: 'temporary',
    height: '禁止飞行',
    time: `${dayFromNow(-2)}至${dayFromNow(9)}，每天 8:00–22:00`,
    advice: '大型活动期间暂停飞行。请改约管制结束后的日期，或在每天 8:00 前完成作业。',
    outline: circle([117.303, 31.786], 2.6),
  },
  {
    name: '董铺水库饮用水源保护区',
    kind: 'protected',
    height: '真高 120 米以下',
    time: ALWAYS,
    advice: '禁止喷洒农药和吊运危险品。航拍、巡检可以进行，请勿在水面上方悬停。',
    outline: [
      toPoint([117.228, 31.876]),
      toPoint([117.214, 31.902]),
      toPoint([117.182, 31.917]),
      toPoint([117.16, 31.938]),
      toPoint([117.132, 31.93]),
      toPoint([117.142, 31.898]),
      toPoint([117.17, 31.874]),
      toPoint([117.2, 31.86]),
    ],
  },
  {
    name: '十八联圩湿地候鸟保护区',
    kind: 'protected',
    height: '禁止飞行',
    time: '每年 10 月至次年 3 月',
    advice: '候鸟越冬期间请勿飞入，以免惊扰鸟群。其他月份可以飞行，请与鸟群保持距离。',
    outline: [
      toPoint([117.418, 31.752]),
      toPoint([117.452, 31.744]),
      toPoint([117.462, 31.712]),
      toPoint([117.446, 31.686]),
      toPoint([117.412, 31.694]),
      toPoint([117.406, 31.726]),
    ],
  },
  {
    name: '白龙通用机场限高区',
    kind: 'limited',
    height: '真高 60 米以下',
    time: '每天 7:00–19:00',
    advice: '开放时段有低空飞机起降。请保持在 60 米以下，发现有飞机靠近时立即降落避让。',
    outline: circle([117.585, 32.118], 5),
  },
];

export const findZone = (spot: Spot) =>
  ZONES.find(({ outline }) => isInside(toPoint(spot), outline));

function circle(middle: Spot, km: number): Point[] {
  const [x, y] = toPoint(middle);
  return Array.from({ length: 48 }, (_, index) => {
    const angle = (index / 24) * Math.PI;
    return roundPoint(
      x + km * STEPS_PER_KM * Math.cos(angle),
      y + km * STEPS_PER_KM * Math.sin(angle),
    );
  });
}

/** From beside the runway to nearly ahead of it, in kilometres along and across. */
function quarterCircle(middleKm: number, km: number): [along: number, across: number][] {
  // Leaves out 0 degrees, where mirroring would give the same point twice. For 1.7 and 4 it runs
  // from [1.7, 4] to about [5.64, 0.69].
  return [90, 80, 70, 60, 50, 40, 30, 20, 10].map((degrees) => {
    const angle = (degrees / 180) * Math.PI;
    return [middleKm + km * Math.cos(angle), km * Math.sin(angle)];
  });
}

/** Mirrors a quarter of an outline to both sides and both ends of the runway. */
function alongRunway(quarter: [along: number, across: number][]): Point[] {
  const [x, y] = toPoint(RUNWAY.middle);
  const angle = (RUNWAY.heading / 180) * Math.PI;
  // The plane's y grows southwards, hence the minus. At heading 147 a kilometre along is about 54
  // steps east and 84 south.
  const [east, south] = [Math.sin(angle) * STEPS_PER_KM, -Math.cos(angle) * STEPS_PER_KM];
  // Reversed, so that the corners run on around the runway's end: out to [16.7, 2.4], over to
  // [16.7, -2.4] and back to [1.7, -4].
  const half = [...quarter, ...quarter.map(([along, across]) => [along, -across]).reverse()];
  // Flipping both signs is half a turn. It goes on from [1.7, -4] to [-1.7, -4] and closes the
  // ring.
  return [...half, ...half.map(([along, across]) => [-along, -across])].map(([along, across]) =>
    roundPoint(x + along * east - across * south, y + along * south + across * east),
  );
}

function roundPoint(x: number, y: number): Point {
  return [Math.round(x), Math.round(y)];
}

function dayFromNow(days: number): string {
  // Counts in Shanghai's time, whatever zone the machine is set to.
  return new Date(Date.now() + days * 86_400_000).toLocaleDateString('zh-CN', {
    timeZone: 'Asia/Shanghai',
    month: 'long',
    day: 'numeric',
  });
}
