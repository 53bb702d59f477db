/*
 * Holds the spare parts on sale, grouped under the name of their shop, with the shape that each
 * row must have. Details are packed into delimited text to keep a part on one line.
 */
import type { PartKind } from './looks';
import type { Price } from './models/model';

/**
 * color is a hex text here, not the name of a Paint. Values in parameters may contain spaces
 * themselves, as in 容量 30 Ah, so only the first space parts label from value.
 */
export type PartRow = readonly [
  part: PartKind,
  color: string,
  title: string,
  price: Price,
  stock: number,
  /** "label value", parted by "；". */
  parameters: string,
  /** "title：line", each of them. */
  ...points: string[],
];

/** By the shop that sells them. */
// biome-ignore format: one part a line.
export const SPARE_PARTS: Record<string, PartRow[]> = {
  翼帆电池与配件中心: [
    ['battery', '#3A3F47', '禾翎 H40 智能电池 30 Ah', 7680, 8, '容量 30 Ah；电压 52 V；重量 11.2 kg；适用 禾翎 H40', '今年八月的新货：出厂日期印在侧面，收货时请先看一眼。', '保一年或一千次：哪个先到算哪个，鼓包直接换新。'],
    ['charger', '#5E6A76', '四通道快充站 7200 W', 4980, 5, '功率 7200 W；输入 220 V 双路；适用 52 V 电池', '九分钟充满一块：两块电池轮着飞，人不用等。', '插座不够也能用：单路接上就是慢充，不会跳闸。'],
  ],
  云翼无人机维修站: [
    ['pump', '#D8682B', '植保机隔膜水泵 12 升每分钟', 368, 20, '流量 12 L/min；接口 12 mm 快插；适用 20 至 50 升药箱', '膜片可以单独换：备一套膜片，比整泵便宜一大半。', '店里可以代装：十五分钟装好，不收工钱。'],
    ['nozzle', '#B83F38', '离心喷头总成 左右通用', '298起', 16, '转速 16000 r/min；雾滴 50 至 500 微米；适用 禾翎 H40', '喷不匀先看它：转盘磨出沟就该换了。', '带线带螺丝：拆四颗螺丝，田头也能换。'],
  ],
  老周植保机修理铺: [
    ['propeller', '#23262B', '折叠桨叶 54 英寸 一正一反', 420, 30, '尺寸 54 英寸；材料 碳纤维；适用 40 升以上植保机', '正反各一片：装之前看清桨根的字，装反了飞不起来。', '配重已经调好：一对一起换，别新旧混着用。'],
  ],
};
