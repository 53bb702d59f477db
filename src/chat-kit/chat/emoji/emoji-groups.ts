import {
  BIG_EMOJI_GROUP_LIST,
  DEFAULT_BASIC_EMOJI_URL,
  DEFAULT_BASIC_EMOJI_URL_MAPPING,
  EMOJI_TYPE,
  type EmojiGroup,
} from '@/platform/im';

export const BASIC_EMOJI_URL_MAPPING = DEFAULT_BASIC_EMOJI_URL_MAPPING;

/** In the order in which the panel offers them. */
export const EMOJI_GROUP_LIST: readonly EmojiGroup[] = [
  {
    emojiGroupID: 0,
    type: EMOJI_TYPE.BASIC,
    url: DEFAULT_BASIC_EMOJI_URL,
    list: Object.keys(BASIC_EMOJI_URL_MAPPING),
  },
  ...BIG_EMOJI_GROUP_LIST,
];

/** The picture of a basic emoji by its key, or of a big one by its name. */
export const getEmojiUrl = ({ type, url }: EmojiGroup, name: string) =>
  type === EMOJI_TYPE.BASIC ? `${url}${BASIC_EMOJI_URL_MAPPING[name]}` : `${url}${name}@2x.png`;

/** The first picture of each group. */
export const TAB_ICON_LIST = EMOJI_GROUP_LIST.map((group) => getEmojiUrl(group, group.list[0]));
