/*
 * Keeps two hook-carrying drones as rows, with a function that words their figures: it takes a
 * row's nested tuple and repeats its numbers in the name of the type, the points and the
 * parameters.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * The order binds rows and function alike. flightMin is the time under full load: X80's 14 is
 * shown as 满载航时, not as an empty flight.
 */
type Lifter = [
  payloadKg: number,
  ropeM: number,
  flightMin: number,
  batteryAh: number,
  weightKg: number,
];

// biome-ignore format: one model a line.
const LIFTERS: ModelRow<Lifter>[] = [
  ['北岫', 'X80', 68000, 3, '4×2', 'sturdy', 'graphite', 'yellow', [80, 20, 14, 40, 46], '空中称重', '吊起来就知道多重，超载会自己放回地面。'],
  ['北岫', 'X50', 45800, 2, 4, 'sturdy', 'slate', 'orange', [50, 15, 12, 30, 35], '自动脱钩', '货一落地钩子就松开，山上不用留人。'],
];

export const LIFTING_MODELS = modelsOf(
  LIFTERS,
  ([payloadKg, ropeM, flightMin, batteryAh, weightKg]) => ({
    what: `吊运无人机 ${payloadKg} 公斤`,
    scenarios: ['payload_lift'],
    load: 'hook',
    figures: { energyMode: 'battery', payloadWeight: payloadKg, batteryCapacity: batteryAh },
    points: [
      [`一趟 ${payloadKg} 公斤`, `满载能飞 ${flightMin} 分钟，够从路边到山顶来回一趟。`],
      [`${ropeM} 米吊索`, '停在树梢以上放货，不用在林子里找起降点。'],
    ],
    parameters: [
      ['最大载重', `${payloadKg} kg`],
      ['满载航时', `${flightMin} 分钟`],
      ['吊索长度', `${ropeM} m`],
      ['电池容量', `${batteryAh} Ah`],
      ['机身重量', `${weightKg} kg`],
      ['抗风能力', '6 级'],
    ],
  }),
);
