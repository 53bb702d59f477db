import {
  BIG_EMOJI_GROUP_LIST,
  DEFAULT_BASIC_EMOJI_URL,
  DEFAULT_BASIC_EMOJI_URL_MAPPING,
  splitAtEmoji,
} from './emoji';
import type { MessageBody } from './relay-protocol';
import { TYPES } from './types';

/** A run of characters, or an emoji within a text. */
export type TextPiece =
  { name: 'text'; text: string } | { name: 'img'; src: string; emojiKey: string };

/** What a message shows, by its type. */
interface Contents {
  text: { text: TextPiece[] };
  face: { url: string };
  image: ImageContent;
  video: { url: string; snapshotUrl: string; snapshotWidth: number; snapshotHeight: number };
  /** `size` to be read. */
  file: { name: string; size: string };
  audio: object;
  location: object;
  custom: object;
  merger: object;
  tip: { text: string };
}

interface ImageContent {
  url: string;
  width: number;
  height: number;
}

export type ContentOf<Type extends keyof Contents> = Contents[Type];

/** `localAddress` is that of a file which this device has sent itself. */
export function toMessageContent(
  { type, payload }: MessageBody,
  localAddress?: string,
): Contents[keyof Contents] {
  switch (type) {
    case TYPES.MSG_TEXT:
      return { text: splitAtEmoji(toText(payload.text)).map(toPiece) };
    case TYPES.MSG_FACE:
      return { url: stickerAddress(payload) };
    case TYPES.MSG_IMAGE:
      return {
        url: localAddress ?? webAddress(payload.url),
        width: count(payload.width),
        height: count(payload.height),
      };
    case TYPES.MSG_VIDEO:
      return {
        url: localAddress ?? webAddress(payload.url),
        snapshotUrl: webAddress(payload.snapshotUrl),
        snapshotWidth: count(payload.width),
        snapshotHeight: count(payload.height),
      };
    case TYPES.MSG_FILE:
      return { name: toText(payload.name), size: sizeText(count(payload.size)) };
    case TYPES.MSG_GRP_TIP:
      return { text: toText(payload.text) };
    default:
      return {};
  }
}

function toPiece(text: string): TextPiece {
  if (!Object.hasOwn(DEFAULT_BASIC_EMOJI_URL_MAPPING, text)) return { name: 'text', text };
  const src = DEFAULT_BASIC_EMOJI_URL + DEFAULT_BASIC_EMOJI_URL_MAPPING[text];
  return { name: 'img', src, emojiKey: text };
}

/** Peers name what they like: a name outside the group must not become an address. */
function stickerAddress({ index, data = '' }: { index?: number; data?: string }): string {
  const group = BIG_EMOJI_GROUP_LIST.find(({ emojiGroupID }) => emojiGroupID === index);
  return group?.list.includes(data) ? `${group.url}${data}@2x.png` : '';
}

// What peers send can be anything.
export const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Nothing else is loaded for a peer. */
const webAddress = (value: unknown) => (/^https?:\/\//i.test(toText(value)) ? toText(value) : '');

const count = (value: unknown) => (typeof value === 'number' && value > 0 ? value : 0);

function sizeText(bytes: number): string {
  if (bytes < 1024) return `${bytes}B`;
  const kilobytes = bytes / 1024;
  return kilobytes < 1024 ? `${kilobytes.toFixed(1)}KB` : `${(kilobytes / 1024).toFixed(1)}MB`;
}
