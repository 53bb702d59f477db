/*
 * Holds made-up profiles for the approved pilots: where they are, what they offer and at what
 * price. The entries carry no account id; their place in the list ties them to an account, so a
 * new or moved entry shifts the match for those after it. `steps` builds the price tables from
 * short rows.
 */
import type { Pilot, PilotQuote } from './pilots';

/** What a unit costs within a range of quantities. */
export interface QuoteStep {
  /**
   * In every table here the steps rise without holes: the `max` of one is the `min` of the next,
   * and the price falls. The first `min` need not be 0; one quote starts at 100.
   */
  min: number;
  max: number;
  /**
   * What both the range and the price count in: with 亩, a price of 12 means 12 yuan for each 亩.
   */
  unit: string;
  /** Yuan. */
  price: number;
}

/**
 * Taking the fields from Pilot makes the compiler report a profile that no longer fits it. Photos
 * and certificates are plain numbers here, not image paths.
 */
interface PilotProfile
  extends Pick<Pilot, 'position' | 'regionName' | 'introduce' | 'droneName' | 'serviceType'> {
  /** Numbers of the photos. */
  drones: number[];
  /** Kinds of the certificates. */
  certificates: number[];
  /**
   * Type, name and price table are required, the rest of a quote is optional. In this data the
   * lifting quote, type 2, is the one with ranges for height and distance.
   */
  quotes: (Pick<PilotQuote, 'quoteType' | 'templateName' | 'quoteRule'> & Partial<PilotQuote>)[];
}

/**
 * Gives every row the same unit: steps('亩', [0, 50, 12]) becomes one step from 0 to 50 at 12 yuan.
 * Without rows the table is empty, and the homepage test, which reads the first step, would fail.
 */
const steps = (unit: string, ...rows: [min: number, max: number, price: number][]): QuoteStep[] =>
  rows.map(([min, max, price]) => ({ min, max, unit, price }));

/** For the approved pilots, in the order of their accounts. */
export const PILOT_PROFILES: PilotProfile[] = [
  {
    position: { lon: 117.1684, lat: 31.7215 },
    regionName: '安徽省合肥市肥西县',
    introduce:
      '飞防六年，累计作业四万多亩，水稻、小麦、油菜都熟。自带水车和充电车，一天能打六百亩；山上果园和茶园也接吊运，肥料、苗木、果筐都能送到地头。作业前先看地块和风向，打完给您看航迹图，漏喷的免费补。',
    droneName: '禾翼 N40 农业无人机',
    drones: [1, 2, 3],
    certificates: [1, 2, 3],
    serviceType: ['农业植保', '吊运作业'],
    quotes: [
      {
        quoteType: 1,
        templateName: '水稻小麦飞防',
        cropName: '水稻、小麦',
        quoteRule: steps('亩', [0, 50, 12], [50, 200, 9.5], [200, 2000, 7.5]),
        remark: '药剂由您准备，也可以代买，按小票结算',
      },
      {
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
        remark: '单次最多吊 40 千克，装卸请安排两个人手',
      },
    ],
  },
  {
    position: { lon: 117.1819, lat: 31.9466 },
    regionName: '安徽省合肥市长丰县',
    introduce:
      '我们是五个人、四台机的植保队，常年在长丰、肥东一带作业。草莓、葡萄、梨园的雾化和用水量都单独调过，不伤花不伤果。百亩以上的合作社可以签全年飞防，按节气上门，随叫随到。',
    droneName: '禾翼 N60 农业无人机',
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
        cropName: '水稻、小麦、玉米',
        quoteRule: steps('亩', [100, 500, 8], [500, 3000, 6.5]),
      },
    ],
  },
  {
    position: { lon: 117.2486, lat: 31.8433 },
    regionName: '安徽省合肥市蜀山区',
    introduce:
      '做了十一年外墙清洗，前年起改用系留无人机，不搭架、不挂绳，一百二十米以内都能洗。玻璃幕墙、铝板、石材和光伏板分开配药，先试洗一小块您满意了再开工。设备和人员都有保险，可以开票。',
    droneName: '禾翼 C20 系留清洗无人机',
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
];
