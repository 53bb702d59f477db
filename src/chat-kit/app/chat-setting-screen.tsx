import { selectChinese } from '@/chat-kit/core/select-chinese';
import { BarPage } from '@/ui/bar-page';
import { ComingNotice } from '@/ui/coming-notice';
import type { ChatNavigation } from './use-chat-views';

export function ChatSettingScreen({ navigateBack }: ChatNavigation) {
  selectChinese();
  return (
    <BarPage onBack={navigateBack} title="聊天设置" tone="light">
      <ComingNotice text="群聊设置暂未开放" />
    </BarPage>
  );
}
