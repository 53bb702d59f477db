/*
 * Keeps a fixed table of shops, turns it into store records and picks those near a position. The
 * table's order carries meaning: seedStores keeps it and draws the ids along it, and createWorld
 * hands the resulting array on to the chats and the goods as well. findNearbyStores therefore
 * sorts a list of its own, made by its map, and leaves the shared array in the recommended order.
 */
import { distanceBetween, type Position } from './distance';
import type { NextId } from './ids';

/** 农资店, 维修店 and 飞校. */
export type StoreKind = 'agri' | 'repair' | 'flight_school';

/** The shop of a local merchant. */
export interface Store extends Position {
  /**
   * Drawn from the world's counter under 'stores', in table order.
   */
  id: bigint;
  kind: StoreKind;
  name: string;
  /** What it deals in. */
  scopes: string[];
  /**
   * Begins with the county or district; the province is left out.
   */
  address: string;
  /**
   * A landline with area code and hyphen, or a bare mobile number. Text, because a number would
   * lose the leading zero.
   */
  phone: string;
  introduction: string;
}

/** In the order in which they are recommended. */
const STORES: [
  name: string,
  kind: StoreKind,
  lon: number,
  lat: number,
  address: string,
  phone: string,
  scopes: string,
  introduction: string,
][] = [
  [
    '丰泽农资服务中心',
    'agri',
    117.1702,
    31.7489,
    '肥西县上派镇巢湖中路186号',
    '0551-68841026',
    '农药 肥料 飞防助剂',
    '开店十六年，飞防专用药剂和助剂常备现货，满二十亩送货到田头。',
  ],
  [
    '云翼无人机维修站',
    'repair',
    117.2264,
    31.8331,
    '蜀山区荷叶地街道东流路92号',
    '0551-65330718',
    '植保机维修 电池检测 喷头更换',
    '主修植保机和吊运机，常用配件当天换好，农忙时节夜里也有人。',
  ],
  [
    '江淮无人机飞行培训中心',
    'flight_school',
    117.3018,
    31.7862,
    '包河区骆岗街道徽州大道3217号',
    '0551-63481590',
    '执照培训 模拟考试 植保实训',
    '有自己的训练场和模拟机房，每周六可以先试飞再报名。',
  ],
  [
    '田管家植保物资店',
    'agri',
    117.4681,
    31.8742,
    '肥东县店埠镇人民路58号',
    '0551-67712239',
    '杀虫剂 杀菌剂 叶面肥',
    '按地块的病虫情况配药，附用量表，飞手照着配就行。',
  ],
  [
    '小蜂智能设备售后点',
    'repair',
    117.2689,
    31.8823,
    '庐阳区杏林街道濉溪路271号',
    '0551-65527306',
    '整机保养 桨叶更换 遥控器维修',
    '修前报价，修好试飞，换下来的旧件装袋还给您。',
  ],
  [
    '禾元种业农资超市',
    'agri',
    117.1893,
    31.9658,
    '长丰县岗集镇合淮路33号',
    '0551-66391152',
    '种子 肥料 播撒作业',
    '油菜、红花草种子刚到货，可以连同飞播一起订。',
  ],
  [
    '蓝天领航无人机学校',
    'flight_school',
    117.1547,
    31.8406,
    '蜀山区井岗镇长江西路1108号',
    '0551-65846631',
    '视距内执照 超视距执照 教员',
    '小班教学，理论课可以回放，没通过的学员免费再学一期。',
  ],
  [
    '大圩飞防药械店',
    'agri',
    117.3827,
    31.7594,
    '包河区大圩镇金葡萄路12号',
    '0551-63592087',
    '葡萄用药 喷雾器 防护用品',
    '就在葡萄园边上，教您什么时候打、打多少、隔几天采摘。',
  ],
  [
    '老周植保机修理铺',
    'repair',
    117.4593,
    31.8655,
    '肥东县店埠镇龙泉路7号',
    '13955107742',
    '水泵维修 电机更换 上门检修',
    '三十公里内上门，地头能修好的不拉回店里。',
  ],
  [
    '巢湖惠农农资经营部',
    'agri',
    117.8712,
    31.6033,
    '巢湖市卧牛山街道东风路140号',
    '0551-82365519',
    '农药 化肥 农膜',
    '与周边六个合作社长期合作，大户可以月结。',
  ],
  [
    '翼帆电池与配件中心',
    'repair',
    117.3104,
    31.8567,
    '瑶海区明光路街道长江东路415号',
    '0551-64283370',
    '电池 充电站 喷洒系统',
    '电池先测循环次数再谈价，旧电池可以折价回收。',
  ],
  [
    '沃野测土配肥站',
    'agri',
    117.2981,
    31.2344,
    '庐江县庐城镇文明中路77号',
    '0551-87319046',
    '测土配方 有机肥 播撒作业',
    '取土三天出报告，按地块配肥，也能直接装机播撒。',
  ],
  [
    '新安低空飞行学院',
    'flight_school',
    117.4402,
    31.8947,
    '肥东县撮镇镇合马路266号',
    '0551-67785123',
    '执照培训 吊运实训 高空清洗实训',
    '除了执照课，还有吊运和清洗的实作班，结业可以推荐接单。',
  ],
  [
    '春雨农业服务社',
    'agri',
    117.1218,
    31.7026,
    '肥西县三河镇古西街21号',
    '0551-68756408',
    '农药 育秧基质 统防统治',
    '稻虾田用药请先问一句，我们只卖对虾安全的。',
  ],
  [
    '稳飞无人机检修中心',
    'repair',
    117.1836,
    31.7381,
    '肥西县上派镇馆驿路63号',
    '0551-68820917',
    '年度检修 飞控校准 整机翻新',
    '作业季前做一次全检，附检测单，飞一季心里踏实。',
  ],
  [
    '绿盾生物防治农资店',
    'agri',
    117.2532,
    31.9026,
    '庐阳区大杨镇太和路5号',
    '0551-65661384',
    '生物农药 诱捕器 天敌昆虫',
    '给果园和茶山配绿色防控方案，用药少，残留低。',
  ],
  [
    '合飞无人机操控员考点',
    'flight_school',
    117.2146,
    31.9583,
    '长丰县双墩镇阜阳北路918号',
    '0551-66375820',
    '考前集训 模拟考试 补考辅导',
    '考场就在隔壁，考前三天熟悉场地和机型。',
  ],
];

/**
 * The limit itself still counts as near. The shops of the table lie at most some 82 km from one
 * another, so whoever stands at one of them gets the whole list; from farther away it shrinks,
 * down to an empty one.
 */
const NEARBY_KM = 100;

/**
 * Reads the columns by position. Longitude comes before latitude, and as both are plain numbers
 * the compiler wouldn't notice a swap. Scopes are split at each single space, so '农药 肥料 飞防助剂'
 * gives three; a scope can't contain a space, and a double one would add an empty scope.
 */
export const seedStores = (nextId: NextId): Store[] =>
  STORES.map(([name, kind, lon, lat, address, phone, scopes, introduction]) => ({
    id: nextId('stores'),
    name,
    kind,
    lon,
    lat,
    address,
    phone,
    scopes: scopes.split(' '),
    introduction,
  }));

/** Those around the position, nearest first, with their kilometres. */
export const findNearbyStores = (stores: Store[], position: Position) =>
  stores
    .map((store) => ({ store, km: distanceBetween(position, store) }))
    .filter(({ km }) => km <= NEARBY_KM)
    .sort((one, other) => one.km - other.km);
