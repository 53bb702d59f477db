import { BASIC_EMOJI_NAMES } from '@/platform/im';
import { callTexts } from './call';
import { chatTexts } from './chat';
import { chatSettingTexts } from './chat-setting';
import { conversationTexts } from './conversation';
import { messageTexts } from './message';

const chinese = {
  Common: { CANCEL: '取消', CONFIRM: '确定' },
  Chat: chatTexts,
  Conversation: conversationTexts,
  Message: messageTexts,
  Call: callTexts,
  ChatSetting: chatSettingTexts,
  Emoji: BASIC_EMOJI_NAMES,
} as const;

/** The texts of the chat by language. Some entries are misspelt; their names stay as they are. */
export const resources = { zh: chinese, 'zh-CN': chinese } as const;
