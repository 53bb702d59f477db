/*
 * Creates the models of surveying drones from SURVEYORS at load time. modelsOf feeds each row's
 * nested figures to describe and merges the answer with brand, price and look. Unlike the trades
 * with one fixed load, this one has two kinds of sensor, so the load is part of the row.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * load is first and typed as one of two words, so it can't be mistaken for a number; the six
 * numbers after it depend on their order alone.
 */
type Surveyor = [
  load: 'camera' | 'laser',
  accuracyCm: number,
  areaMu: number,
  flightMin: number,
  payloadKg: number,
  batteryAh: number,
  weightKg: number,
];

// biome-ignore format: one model a line.
const SURVEYORS: ModelRow<Surveyor>[] = [
  ['量野', '方田 2', 32800, 5, 4, 'slim', 'white', 'sand', ['camera', 3, 1500, 42, 1, 8, 2.2], '飞完就知道几亩', '边界、面积和高低在手机上直接出图，不用电脑。'],
  ['衡绘', '等高 4', 128000, 2, 4, 'sturdy', 'navy', 'silver', ['laser', 5, 2400, 40, 3, 18, 6.8], '树底下的地面也测得到', '激光从叶缝里穿过去，林地和茶山不用等落叶。'],
  ['量野', '方田 1', 19800, 7, 4, 'slim', 'sand', 'orange', ['camera', 5, 800, 35, 0.6, 5, 1.3], '村里分地用得上', '圈好范围自己飞，图上能量长短，有争议当场看。'],
  ['衡绘', '等高 2', 68800, 3, 4, 'sturdy', 'navy', 'orange', ['camera', 2, 3000, 50, 2, 16, 5.4], '五个镜头一次拍完', '屋顶和四面墙都有，做实景模型少飞四趟。'],
  ['量野', '方田 3', 45800, 0, 4, 'slim', 'sand', 'green', ['camera', 3, 2000, 45, 1.2, 10, 2.9], '哪块苗弱看得见', '多光谱镜头看叶色，追肥可以只撒黄的地方。'],
  ['衡绘', '等高 6', '面议', 1, 6, 'sturdy', 'navy', 'yellow', ['laser', 3, 4500, 55, 5, 30, 11.6], '一天测完五个村', '适合矿山、河道和高标准农田，含两天的成图培训。'],
];

export const SURVEYING = modelsOf(
  {
    type: '测绘无人机',
    // load goes through to the machine's look and also picks the label 测量方式: 'laser' gives 激光雷达,
    // 'camera' gives 航测相机.
    describe: ([load, accuracyCm, areaMu, flightMin, payloadKg, batteryAh, weightKg]) => ({
      scenarios: ['surveying'],
      load,
      figures: { energyMode: 'battery', payloadWeight: payloadKg, batteryCapacity: batteryAh },
      points: [
        [`准到 ${accuracyCm} 厘米`, '带差分定位，地上不用一个一个布点。'],
        [`一趟测 ${areaMu} 亩`, `能飞 ${flightMin} 分钟，换块电池从断的地方接着飞。`],
        ['图不会出您的电脑', '成图软件可以离线用，数据交给谁由您决定。'],
      ],
      parameters: [
        ['测量精度', `${accuracyCm} 厘米`],
        ['单次面积', `${areaMu} 亩`],
        ['最长航时', `${flightMin} 分钟`],
        ['测量方式', load === 'laser' ? '激光雷达' : '航测相机'],
        ['电池容量', `${batteryAh} 安时`],
        ['机身重量', `${weightKg} 公斤`],
        ['最大载重', `${payloadKg} 公斤`],
        ['抗风能力', '6 级'],
      ],
    }),
  },
  SURVEYORS,
);
