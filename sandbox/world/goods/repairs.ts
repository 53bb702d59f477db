import type { PartKind } from './looks';
import type { GoodsRow } from './spare-parts';

/** By the shop that does them; the stock is the free places of the week. */
// biome-ignore format: one repair a line.
export const REPAIRS: Record<string, GoodsRow<PartKind>[]> = {
  皖中飞防装备行: [
    ['tank', 'orange', '交机前检查 药箱到喷头走一遍', 120, 8, '工时 1 小时；质保 一个月；适用机型 店里卖的各个牌子', '别家买的也查：不问发票，只看机器。', '查完带您喷一箱清水：哪里漏，两个人都看得见。'],
  ],
  云翼无人机维修站: [
    ['pump', 'orange', '水泵不出水 检修', '80起', 6, '工时 1 小时；质保 三个月；适用药箱 10 至 60 升', '先查管路再动泵：十回有四回只是滤网堵了。', '换下来的膜片给您看：磨成什么样，一眼就懂。'],
    ['motor', 'graphite', '电机异响 更换轴承', 160, 4, '工时 2 小时；质保 半年；包含 轴承和润滑脂', '四个一起听：只换一个，过半个月您还得来。', '装好上台架转十分钟：不响了才交给您。'],
  ],
  老周植保机修理铺: [
    ['arm', 'slate', '摔机检修 机臂和机架', '面议', 3, '工时 看伤势；质保 三个月；上门 三十公里内', '先别通电：拍几张照片发来，能不能修我先说。', '修不划算我会直说：拆下来的好零件折价收。'],
  ],
};
