import { settings } from '@/core/settings';

/** The emoji that stand within a text, in the order in which they are offered: the file's name and ours. */
const BASIC_EMOJI = {
  smile: '微笑',
  grin: '呲牙',
  joy: '笑哭',
  wink: '眨眼',
  naughty: '调皮',
  adore: '喜欢',
  kiss: '飞吻',
  shy: '害羞',
  proud: '得意',
  smirk: '坏笑',
  cool: '墨镜',
  think: '思考',
  doubt: '疑问',
  surprise: '惊讶',
  scared: '害怕',
  speechless: '无语',
  'eye-roll': '白眼',
  sweat: '流汗',
  facepalm: '捂脸',
  peek: '偷看',
  hush: '嘘',
  zipped: '闭嘴',
  sad: '难过',
  cry: '流泪',
  sob: '大哭',
  angry: '生气',
  rage: '发怒',
  dizzy: '头晕',
  sick: '生病',
  mask: '口罩',
  drool: '流口水',
  yawn: '哈欠',
  sleep: '睡觉',
  tired: '累了',
  hug: '拥抱',
  'thumbs-up': '赞',
  'thumbs-down': '差评',
  ok: '好的',
  victory: '胜利',
  clap: '鼓掌',
  handshake: '握手',
  fist: '加油',
  pray: '拜托',
  wave: '再见',
  heart: '爱心',
  'broken-heart': '心碎',
  flower: '鲜花',
  wheat: '麦穗',
  sun: '太阳',
  cloud: '多云',
  rain: '下雨',
  wind: '大风',
  thunder: '雷电',
  drone: '无人机',
  battery: '充电',
  meal: '干饭',
  tea: '喝茶',
  watermelon: '西瓜',
  gift: '礼物',
  cake: '蛋糕',
  fire: '火',
  star: '星星',
  clock: '闹钟',
  'red-packet': '红包',
} as const;

const BASIC_ENTRIES = Object.entries(BASIC_EMOJI).map(([file, name]) => ({
  key: `[${file}]`,
  file: `${file}.png`,
  name: `[${name}]`,
}));

export const EMOJI_TYPE = { BASIC: 'basic', BIG: 'big' } as const;

export const DEFAULT_BASIC_EMOJI_URL = `${settings.imImagesUrl}/emoji/`;

/** The file of each basic emoji by its key, which is what messages carry. */
export const DEFAULT_BASIC_EMOJI_URL_MAPPING: Readonly<Record<string, string>> = Object.fromEntries(
  BASIC_ENTRIES.map(({ key, file }) => [key, file]),
);

/** The keys by the names that people see and write. */
export const BASIC_EMOJI_NAME_TO_KEY_MAPPING: Readonly<Record<string, string>> = Object.fromEntries(
  BASIC_ENTRIES.map(({ name, key }) => [name, key]),
);

/** For the texts of the chat. */
export const BASIC_EMOJI_NAMES: Readonly<Record<string, string>> = Object.fromEntries(
  BASIC_ENTRIES.map(({ key, name }) => [key, name]),
);

export interface EmojiGroup {
  emojiGroupID: number;
  type: (typeof EMOJI_TYPE)[keyof typeof EMOJI_TYPE];
  /** What the names of its pictures follow. */
  url: string;
  list: readonly string[];
}

/** Big emoji, each a message of its own. */
export const BIG_EMOJI_GROUP_LIST: readonly EmojiGroup[] = [
  {
    emojiGroupID: 1,
    type: EMOJI_TYPE.BIG,
    url: `${settings.imImagesUrl}/stickers/rotor/`,
    list: [
      'hello',
      'take-off',
      'on-my-way',
      'arrived',
      'spraying',
      'done',
      'low-battery',
      'too-windy',
      'thanks',
      'good-night',
      'questions',
      'celebrate',
    ],
  },
  {
    emojiGroupID: 2,
    type: EMOJI_TYPE.BIG,
    url: `${settings.imImagesUrl}/stickers/wheat/`,
    list: [
      'hello',
      'love',
      'laugh',
      'cry',
      'angry',
      'thirsty',
      'harvest',
      'please',
      'agreed',
      'no-way',
      'rich',
      'sleepy',
    ],
  },
];

/** All tokens are shorter. Without an end a text of many "[" would hold up a phone for seconds. */
const BRACKETED = /(\[.{1,40}?\])/g;

/** The text in its reading order, cut at whatever stands in brackets. */
export const splitAtEmoji = (text: string): string[] => text.split(BRACKETED).filter(Boolean);

export function transformTextWithKeysToEmojiNames(text?: string): string {
  return replaceBracketed(text, BASIC_EMOJI_NAMES);
}

export function transformTextWithEmojiNamesToKeys(text?: string): string {
  return replaceBracketed(text, BASIC_EMOJI_NAME_TO_KEY_MAPPING);
}

/** Peers can send anything as a text. */
const replaceBracketed = (text: unknown, table: Readonly<Record<string, string>>) =>
  typeof text === 'string'
    ? text.replace(BRACKETED, (token) => (Object.hasOwn(table, token) ? table[token] : token))
    : '';
