import { TUITranslateService } from '@/platform/im';

/** What people see and write in the place of a basic emoji. */
export const convertKeyToEmojiName = (key: string) => TUITranslateService.t(`Emoji.${key}`);
