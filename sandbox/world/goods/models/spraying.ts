/*
 * Lists crop-spraying drones and words their figures. A row states only tank, seed load, width,
 * battery and weight; area per tank, area per hour, flow and flight time are worked out from
 * these.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * Order matters, as all five are numbers. The larger of tankL and seedKg counts as payloadWeight:
 * 40 and 50 give 50.
 */
type Sprayer = [tankL: number, seedKg: number, widthM: number, batteryAh: number, weightKg: number];

// biome-ignore format: one model a line.
const SPRAYERS: ModelRow<Sprayer>[] = [
  ['禾翎', 'H40', 32800, 6, '4×2', 'sturdy', 'white', 'orange', [40, 50, 9, 30, 38], '双离心喷头', '雾滴粗细在遥控器上调，果树调细，大风天调粗，不用换喷嘴。'],
  ['苍禾', 'CH-50', 39800, 4, '4×2', 'sturdy', 'green', 'white', [50, 60, 11, 32, 44], '四个喷头一起开', '每分钟能打二十四升，赶在雨前把地打完。'],
  ['谷鸢', 'G16', 15900, 9, 4, 'slim', 'yellow', 'graphite', [16, 20, 5.5, 16, 17], '一个人抬得动', '机臂折起来放得进三轮车，田埂上也能起飞。'],
];

export const SPRAYING_MODELS = modelsOf(
  SPRAYERS,
  ([tankL, seedKg, widthM, batteryAh, weightKg]) => {
    // Rounded down so that the text never promises more than a tank holds: 40 / 1.2 is 33.3 and
    // gives 33 亩.
    const acres = Math.floor(tankL / 1.2);
    // Rounded to whole tens: 9 m gives 32.4, then 32, then 320; 5.5 m gives 19.8, then 20, then
    // 200.
    const acresPerHour = Math.round(widthM * 3.6) * 10;
    return {
      what: `植保无人机 ${tankL} 升`,
      scenarios: ['agriculture'],
      load: 'tank',
      figures: {
        energyMode: 'battery',
        payloadWeight: Math.max(tankL, seedKg),
        sprayWidth: widthM,
        tankVolume: tankL,
        batteryCapacity: batteryAh,
      },
      points: [
        [`一箱打 ${acres} 亩`, `${tankL} 升药箱，按水稻每亩 1.2 升药液算。`],
        [
          `一小时 ${acresPerHour} 亩`,
          `最大喷幅 ${widthM} 米，连片的平地能飞到这个数，零碎地块打七折。`,
        ],
        ['换上播撒箱就能撒肥', `装得下 ${seedKg} 公斤，种子、颗粒肥都行，换装不用工具。`],
      ],
      parameters: [
        ['药箱容积', `${tankL} L`],
        ['最大喷幅', `${widthM} m`],
        ['播撒载重', `${seedKg} kg`],
        ['电池容量', `${batteryAh} Ah`],
        ['作业效率', `${acresPerHour} 亩/小时`],
        ['最大流量', `${Math.round(tankL * 0.4 + 4)} L/min`],
        ['满载航时', `${Math.round(6 + 60 / (tankL + 5))} 分钟`],
        ['机身重量', `${weightKg} kg`],
        ['防护等级', 'IP67'],
      ],
    };
  },
);
