import { TUITranslateService } from '@/platform/im';
import { resources } from './texts/resources';

/** Each screen of the chat calls it whenever it is drawn, so that its texts never depend on the device. */
export function selectChinese() {
  TUITranslateService.provideLanguages(resources);
  // biome-ignore lint/correctness/useHookAtTopLevel: it is no hook, in spite of its name.
  TUITranslateService.useI18n('zh');
}
