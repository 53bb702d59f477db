/*
 * Holds what the approved pilots show and charge, as constants that two seeders read. seedPilots
 * looks a profile up by the account's nickname, turns its numbers into picture keys and spreads
 * the remaining fields into a Pilot, while seedQuotes takes the quotes of the same profile and
 * completes them with defaults, an id and the owner. Both copies are shallow: positions, service
 * types and price steps stay shared with these constants, so changing one in place on a seeded
 * pilot or quote changes it here too.
 */
import type { PilotName } from './people';
import type { Pilot } from './pilots';
import type { PilotQuote } from './quotes';

/** What a unit costs within a range of quantities. */
export interface QuoteStep {
  /**
   * Neighbouring steps share their border, as in 0 to 50 and then 50 to 200; nothing here settles
   * which of the two prices holds at exactly 50. The first step may start above 0.
   */
  min: number;
  max: number;
  /**
   * Follows the kind of work in the profiles below: 亩 for spraying, 吨 for lifting, 平米 for
   * cleaning.
   */
  unit: string;
  /** Yuan. */
  price: number;
}

/**
 * The omitted fields are made by seedPilots: drone number 4 becomes "drones/4.svg", and a
 * certificate's key also holds the account's id. It strips drones, certificates and quotes by
 * name, so a further field added here would end up on the Pilot unless it is stripped there as
 * well.
 */
interface PilotProfile extends Omit<Pilot, 'droneUrl' | 'licenseUrl' | 'reviews'> {
  /** Numbers of the photos. */
  drones: number[];
  /** Kinds of the certificates. */
  certificates: number[];
  /**
   * Only these three fields are required. seedQuotes spreads the quote over its defaults, so a
   * missing crop, range or remark gets the neutral value, and an id written here replaces the one
   * drawn from the counter. The owner is spread last and can't be set from here.
   */
  quotes: (Pick<PilotQuote, 'quoteType' | 'templateName' | 'quoteRule'> & Partial<PilotQuote>)[];
}

/**
 * Writes one unit into all rows of a quote: steps('亩', [0, 50, 12]) gives one step with min 0, max
 * 50, unit 亩 and price 12. Rows keep the order given, and gaps or overlaps aren't checked.
 */
const steps = (unit: string, ...rows: [min: number, max: number, price: number][]): QuoteStep[] =>
  rows.map(([min, max, price]) => ({ min, max, unit, price }));

/**
 * The key type comes from the people with audit status 2, so approving another one there fails to
 * compile until a profile stands here. An empty list of quotes is fine: that pilot simply gets
 * none.
 */
export const PILOT_PROFILES: Record<PilotName, PilotProfile> = {
  飞手陈默: {
    position: { lon: 117.1684, lat: 31.7215 },
    regionName: '安徽省合肥市肥西县',
    introduce:
      '飞防六年，累计作业八万多亩，水稻、玉米、油菜都熟。自带水车和充电车，一天能打六百亩；山上果园和茶园也接吊运，肥料、苗木、果筐都能送到地头。作业前先看地块和风向，打完给您看航迹图，漏喷的免费补。',
    droneName: '禾翼 N40 农业无人机',
    droneType: 3,
    drones: [1, 2, 3],
    certificates: [1, 2, 3],
    serviceType: ['农业植保', '吊运作业'],
    quotes: [
      {
        quoteType: 1,
        templateName: '水稻飞防',
        cropName: '水稻',
        quoteRule: steps('亩', [0, 50, 12], [50, 200, 9.5], [200, 2000, 7.5]),
        remark: '药剂由您准备，也可以代买，按小票结算',
      },
      {
        // As short as the ids of the first years: it fits a number.
        id: 268n,
        quoteType: 1,
        templateName: '油菜追肥',
        cropName: '油菜',
        quoteRule: steps('亩', [0, 100, 14], [100, 1000, 11]),
      },
      {
        quoteType: 2,
        templateName: '山地果园吊运',
        heightDiffMin: 0,
        heightDiffMax: 200,
        distanceMin: 0,
        distanceMax: 1.5,
        quoteRule: steps('吨', [0, 2, 260], [2, 10, 210], [10, 50, 180]),
        remark: '单次最多吊 40 公斤，装卸请安排两个人手',
      },
    ],
  },
  云帆植保队: {
    position: { lon: 117.1819, lat: 31.9466 },
    regionName: '安徽省合肥市长丰县',
    introduce:
      '我们是五个人、四台机的植保队，常年在长丰、肥东一带作业。草莓、葡萄、梨园的雾化和用水量都单独调过，不伤花不伤果。百亩以上的合作社可以签全年飞防，按节气上门，随叫随到。',
    droneName: '禾翼 N60 农业无人机',
    droneType: 3,
    drones: [4, 5],
    certificates: [1, 2],
    serviceType: ['农业植保'],
    quotes: [
      {
        quoteType: 1,
        templateName: '果园精细喷洒',
        cropName: '梨、桃、葡萄',
        quoteRule: steps('亩', [0, 30, 35], [30, 150, 28], [150, 1000, 24]),
        remark: '树高超过 4 米每亩加 5 元',
      },
      {
        quoteType: 1,
        templateName: '大田统防统治',
        cropName: '水稻、玉米、大豆',
        quoteRule: steps('亩', [100, 500, 8], [500, 3000, 6.5]),
      },
    ],
  },
  何师傅高空清洗: {
    position: { lon: 117.2486, lat: 31.8433 },
    regionName: '安徽省合肥市蜀山区',
    introduce:
      '做了十九年外墙清洗，五年前改用系留无人机，不搭架、不挂绳，一百二十米以内都能洗。玻璃幕墙、铝板、石材和光伏板分开配药，先试洗一小块您满意了再开工。设备和人员都有保险，可以开票。',
    droneName: '禾翼 C20 系留清洗无人机',
    droneType: 2,
    drones: [6, 7],
    certificates: [1, 4],
    serviceType: ['高空清洗'],
    quotes: [
      {
        quoteType: 3,
        templateName: '玻璃幕墙清洗',
        cropName: '玻璃、铝板',
        quoteRule: steps('平米', [0, 1000, 6.5], [1000, 5000, 5], [5000, 50000, 4.2]),
        remark: '一千平米以内另收进场费 600 元',
      },
      {
        quoteType: 3,
        templateName: '光伏板清洗',
        cropName: '光伏组件',
        quoteRule: steps('平米', [0, 2000, 2.5], [2000, 20000, 1.8]),
      },
    ],
  },
  晓燕航拍测绘: {
    position: { lon: 117.2968, lat: 31.7402 },
    regionName: '安徽省合肥市包河区',
    introduce:
      '测绘专业出身，飞了四年航测。地块面积、正射图和三维模型都能做，也接光伏电站、输电线路的热成像巡检。一般三天交成果，数据只给您本人。',
    droneName: '禾翼 M10 测绘无人机',
    droneType: 1,
    drones: [8, 9],
    certificates: [1, 5],
    serviceType: ['航拍测绘', '电力巡检'],
    quotes: [],
  },
  巢湖飞防月娥: {
    position: { lon: 117.8652, lat: 31.6238 },
    regionName: '安徽省合肥市巢湖市',
    introduce:
      '在巢湖边种了二十年地，自家三百亩稻虾田也用无人机。打药、撒肥、播油菜都做，圩区水网密，边角地块有经验。环湖一带当天能到，其他地方请提前两天约。',
    droneName: '禾翼 N25 农业无人机',
    droneType: 2,
    drones: [10, 11],
    certificates: [1, 2],
    serviceType: ['农业植保'],
    quotes: [
      {
        quoteType: 1,
        templateName: '圩区水稻飞防',
        cropName: '水稻、稻虾田',
        quoteRule: steps('亩', [0, 80, 13], [80, 500, 10]),
        remark: '稻虾田请提前说明，要换用对虾安全的药剂',
      },
      {
        quoteType: 1,
        templateName: '油菜飞播',
        cropName: '油菜',
        quoteRule: steps('亩', [0, 100, 10], [100, 1000, 8]),
      },
    ],
  },
  舒城吊运汪哥: {
    position: { lon: 116.9486, lat: 31.4612 },
    regionName: '安徽省六安市舒城县',
    introduce:
      '家在大别山脚下，专做山地吊运，茶叶、毛竹、板栗、水泥桩都吊过。两个人一台机，装卸不用您动手。下雨天和五级以上的风不飞，安全第一。',
    droneName: '禾翼 T50 吊运无人机',
    droneType: 3,
    drones: [12, 13],
    certificates: [1, 3],
    serviceType: ['吊运作业', '物流配送'],
    quotes: [
      {
        quoteType: 2,
        templateName: '茶山竹山吊运',
        heightDiffMin: 50,
        heightDiffMax: 400,
        distanceMin: 0.2,
        distanceMax: 2,
        quoteRule: steps('吨', [0, 3, 320], [3, 20, 260]),
        remark: '价格含两名装卸人员',
      },
    ],
  },
  小蒋外墙清洗: {
    position: { lon: 117.3289, lat: 31.8751 },
    regionName: '安徽省合肥市瑶海区',
    introduce:
      '跟着师傅洗了半年外墙，考下证书以后自己接单。主要做六层以下的门面、厂房和光伏板，价格实在，洗不干净不收钱。',
    droneName: '禾翼 C12 清洗无人机',
    droneType: 2,
    drones: [14],
    certificates: [1, 4],
    serviceType: ['高空清洗'],
    quotes: [
      {
        quoteType: 3,
        templateName: '门面厂房清洗',
        cropName: '玻璃、瓷砖、彩钢板',
        quoteRule: steps('平米', [0, 500, 5.5], [500, 3000, 4.5]),
      },
    ],
  },
};
