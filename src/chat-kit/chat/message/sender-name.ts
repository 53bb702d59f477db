import { type MessageModel, TUITranslateService } from '@/platform/im';

/** What the reader calls whoever wrote the message. */
export const getSenderName = ({ flow, from, nick }: MessageModel): string =>
  flow === 'out' ? TUITranslateService.t('Chat.YOU') : nick || from;
