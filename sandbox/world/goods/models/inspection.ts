/*
 * Builds the catalogue's inspection drones from WATCHERS when the module loads. modelsOf walks the
 * rows and gives the nested tuple of each to describe, which writes the same figures twice: as
 * numbers in figures and as Chinese text in points and parameters. What sets a single model apart,
 * its title and line, stays in the row.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * Positions matter, as describe unpacks them in this order. The numbers could be swapped without a
 * type error; thermal alone is limited to fixed texts.
 */
type Watcher = [
  zoom: number,
  thermal: '' | '640×512' | '1280×1024',
  flightMin: number,
  rangeKm: number,
  payloadKg: number,
  batteryAh: number,
  weightKg: number,
];

// biome-ignore format: one model a line.
const WATCHERS: ModelRow<Watcher>[] = [
  ['瞰澈', '明察 3', 39800, 4, 4, 'slim', 'graphite', 'teal', [56, '640×512', 45, 15, 2.5, 12, 4.6], '两百米外看清螺母', '人站在塔下，开口销在不在，屏幕上一眼就知道。'],
  ['巡鸮', '夜行 2', 46800, 3, 4, 'slim', 'graphite', 'yellow', [32, '1280×1024', 42, 12, 2.8, 13, 5.2], '黑夜里找得到人', '热成像、探照灯和喊话器一箱配齐，应急队拿到就能用。'],
  ['瞰澈', '明察 1', 16800, 8, 4, 'slim', 'white', 'teal', [20, '', 38, 8, 0.8, 5, 1.4], '巡塘巡山一只手拿着走', '不到三斤的小机器，水库和林场的巡护员用得多。'],
  ['巡鸮', '守线 4', 88000, 2, 6, 'sturdy', 'graphite', 'red', [40, '640×512', 55, 20, 6, 24, 9.8], '沿着电线自己飞', '认得导线和杆塔，二十公里线路一个上午查完。'],
  ['瞰澈', '明察 2', '26800起', 5, 4, 'slim', 'silver', 'teal', [32, '640×512', 40, 10, 1.2, 8, 2.3], '光伏热斑自动圈出来', '落地时清单已经写好，坏在第几排第几块都有。'],
  ['巡鸮', '守线 2', 52800, 0, 4, 'sturdy', 'graphite', 'white', [32, '640×512', 48, 15, 3.5, 16, 6.4], '每天准点自己去查', '配机库使用，开门、起飞、充电都不用人。'],
  ['巡鸮', '夜行 1', 23800, 6, 4, 'slim', 'graphite', 'orange', [16, '640×512', 35, 8, 0.6, 6, 1.6], '看鱼塘、防野猪', '晚上田里有热的东西在动，手机就会响。'],
  ['瞰澈', '明察 5', '面议', 1, 6, 'sturdy', 'silver', 'orange', [80, '1280×1024', 60, 20, 5, 26, 9.2], '桥底下也能往上看', '镜头能朝天仰，支座和梁底一毫米的裂缝也拍得到。'],
];

/**
 * Every model ends up with four points, because modelsOf puts the row's title and line before the
 * three written here.
 */
export const INSPECTION = modelsOf(
  {
    type: '巡检无人机',
    // thermal decides in two places: 640×512 gives the point 温度一起拍 and stands in the parameters as
    // it is, while a falsy one gives 照片自带位置 and 无.
    describe: ([zoom, thermal, flightMin, rangeKm, payloadKg, batteryAh, weightKg]) => ({
      scenarios: ['inspection'],
      load: 'camera',
      figures: { energyMode: 'battery', payloadWeight: payloadKg, batteryCapacity: batteryAh },
      points: [
        [`${zoom} 倍变焦`, '站得远、看得清，不用贴着设备飞。'],
        [`一次飞 ${flightMin} 分钟`, `图像传得到 ${rangeKm} 公里外，中间有山会近一些。`],
        thermal
          ? ['温度一起拍', `热成像 ${thermal}，哪里发烫，照片上点一下就有度数。`]
          : ['照片自带位置', '每张都记着经纬度和朝向，回来按地图翻。'],
      ],
      parameters: [
        ['变焦倍数', `${zoom} 倍`],
        ['最长航时', `${flightMin} 分钟`],
        ['热成像', thermal || '无'],
        ['图传距离', `${rangeKm} 公里`],
        ['电池容量', `${batteryAh} 安时`],
        ['机身重量', `${weightKg} 公斤`],
        ['最大载重', `${payloadKg} 公斤`],
        ['抗风能力', '6 级'],
        ['防护等级', 'IP55'],
      ],
    }),
  },
  WATCHERS,
);
