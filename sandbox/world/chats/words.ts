import { BIG_EMOJI_GROUP_LIST, transformTextWithEmojiNamesToKeys } from '@/platform/im/emoji';
import type { MessageBody } from '@/platform/im/relay-protocol';
import { photoSize } from '../posts/posts';
import { CHAT_FILES } from './chat-files';

/** What stands behind words such as 【图片】, by the name that follows. Without one it's the usual one. */
const KINDS: Record<string, (name?: string) => MessageBody> = {
  图片: (name = 'morning-rice-wide') => ({
    type: 'image',
    payload: { url: `posts/${name}.svg`, ...photoSize(name) },
  }),
  视频: (name = 'spraying') => ({
    type: 'video',
    payload: { ...videoSize(name), url: `chats/${name}.mp4`, snapshotUrl: `chats/${name}.jpg` },
  }),
  文件: (name = '水稻飞防报价单.pdf') => ({
    type: 'file',
    payload: { url: `chats/${encodeURI(name)}`, name, size: sizeOf(name) },
  }),
  大表情: (name = 'rotor/thanks') => ({ type: 'face', payload: readBigEmoji(name) }),
  语音: () => ({ type: 'audio', payload: {} }),
  位置: () => ({ type: 'location', payload: {} }),
  群提示: (text) => ({ type: 'tip', payload: { text } }),
};

const VIDEOS = {
  spraying: { width: 768, height: 432, duration: 5000 },
  lifting: { width: 540, height: 960, duration: 6000 },
} as const;

/**
 * A message as people of this world write it down: a text with emoji such as [微笑], "【图片】sunset" for
 * the photo that a post calls so, "【视频】lifting", "【文件】水稻飞防报价单.pdf", or "【大表情】rotor/thanks".
 */
export function readWords(words: string): MessageBody {
  const [, kind, name] = words.match(/^【(.+?)】(.*)$/) ?? [];
  if (Object.hasOwn(KINDS, kind)) return KINDS[kind](name || undefined);
  return { type: 'text', payload: { text: transformTextWithEmojiNamesToKeys(words) } };
}

function videoSize(name: string) {
  if (!Object.hasOwn(VIDEOS, name)) throw new Error(`No such video: ${name}`);
  return VIDEOS[name as keyof typeof VIDEOS];
}

function sizeOf(name: string) {
  const file = CHAT_FILES.get(`chats/${name}`);
  if (!file) throw new Error(`No such file: ${name}`);
  return file.bytes.length;
}

function readBigEmoji(name: string) {
  const [folder, data] = name.split('/');
  const group = BIG_EMOJI_GROUP_LIST.find(({ url }) => url.endsWith(`/${folder}/`));
  if (!group?.list.includes(data)) throw new Error(`No such big emoji: ${name}`);
  return { index: group.emojiGroupID, data };
}
