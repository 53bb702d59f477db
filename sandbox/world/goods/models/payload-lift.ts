/*
 * Supplies the models of lifting drones, built once from LIFTERS as the module loads. modelsOf
 * takes each row apart, has describe turn the nested figures into texts and numbers, and paints
 * the look from the row's colours. Machines that burn fuel sit in the same table as battery ones,
 * told apart by the last of their figures.
 */
import { type ModelRow, modelsOf } from './model';

/**
 * Rows and describe rely on this order. loadedMin is the flight time with the full payload, and
 * hybrid is left out for battery machines.
 */
type Lifter = [
  payloadKg: number,
  ropeM: number,
  loadedMin: number,
  batteryAh: number,
  weightKg: number,
  hybrid?: 'hybrid',
];

// biome-ignore format: one model a line.
const LIFTERS: ModelRow<Lifter>[] = [
  ['北岫', '挑夫 80', 68000, 3, '4×2', 'sturdy', 'slate', 'yellow', [80, 20, 12, 40, 46], '吊起来就知道多重', '挂钩带秤，超载了自己放回地面，不硬拉。'],
  ['攀岳', '背篓 45', 43800, 5, 4, 'sturdy', 'red', 'white', [45, 15, 13, 30, 34], '货到地就松钩', '自动脱钩，山上不用留人等着。'],
  ['岱驮', '十八盘 150', '面议', 1, '6×2', 'sturdy', 'sand', 'red', [150, 30, 48, 16, 98, 'hybrid'], '烧油也能飞', '发动机边飞边发电，山里没有电的工地也能干一天。'],
  ['北岫', '挑夫 50', 47800, 4, 4, 'sturdy', 'slate', 'orange', [50, 15, 12, 32, 36], '绳子甩不起来', '会自己消摆，吊着梯子和竹竿也走得稳。'],
  ['岱驮', '石阶 90', 76500, 2, '4×2', 'sturdy', 'sand', 'navy', [90, 25, 12, 42, 50], '水泥砂石都拉过', '起落架加粗，装卸点不平也站得住。'],
  ['攀岳', '背篓 30', 31800, 6, 4, 'sturdy', 'red', 'graphite', [30, 10, 14, 26, 27], '采茶季一天六十趟', '茶青四十分钟内到厂，不捂、不红边。'],
  ['北岫', '挑夫 120', 98000, 0, '6×2', 'sturdy', 'slate', 'red', [120, 30, 11, 54, 72], '两台可以抬一件', '过重的塔材两台合吊，由一个人指挥。'],
  ['攀岳', '背篓 70', 62600, 3, '4×2', 'sturdy', 'red', 'yellow', [70, 20, 12, 38, 43], '三千米海拔也扛得动', '高原桨叶随机送一套，换上就行。'],
  ['岱驮', '石阶 60', 55800, 3, 6, 'sturdy', 'sand', 'green', [60, 20, 13, 36, 41], '一路都有视频看', '吊钩旁边有镜头，货下面是什么一清二楚。'],
  ['岱驮', '十八盘 100', 128000, 1, '4×2', 'sturdy', 'sand', 'graphite', [100, 30, 55, 16, 82, 'hybrid'], '加一次油飞五趟', '九十二号汽油就行，加满再飞不用等充电。'],
  ['北岫', '挑夫 35', 36800, 5, 4, 'sturdy', 'slate', 'white', [35, 15, 13, 28, 29], '装得进皮卡后斗', '机臂朝下折，两个人三分钟展开。'],
];

/**
 * The type is given once for the whole table; modelsOf copies it onto every model, so a row can't
 * have one of its own.
 */
export const PAYLOAD_LIFT = modelsOf(
  {
    type: '吊运无人机',
    // hybrid steers both energyMode and the label 动力方式. 十八盘 150 gets 'hybrid' and 油电混动; 挑夫 80 has
    // only five figures, so hybrid is undefined and it gets 'battery' and 电池.
    describe: ([payloadKg, ropeM, loadedMin, batteryAh, weightKg, hybrid]) => ({
      scenarios: ['payload_lift'],
      load: 'hook',
      figures: {
        energyMode: hybrid ?? 'battery',
        payloadWeight: payloadKg,
        batteryCapacity: batteryAh,
      },
      points: [
        [`一趟 ${payloadKg} 公斤`, `满载能飞 ${loadedMin} 分钟，安全余量已经扣掉。`],
        [`${ropeM} 米吊索`, '停在树梢以上放货，不用在林子里找起降点。'],
        ['带上货来试', '说好重量和高差，店里陪您在山上吊一趟再定。'],
      ],
      parameters: [
        ['最大载重', `${payloadKg} 公斤`],
        ['满载航时', `${loadedMin} 分钟`],
        ['吊索长度', `${ropeM} 米`],
        ['动力方式', hybrid ? '油电混动' : '电池'],
        ['电池容量', `${batteryAh} 安时`],
        ['机身重量', `${weightKg} 公斤`],
        ['抗风能力', '6 级'],
        ['防护等级', 'IP55'],
      ],
    }),
  },
  LIFTERS,
);
