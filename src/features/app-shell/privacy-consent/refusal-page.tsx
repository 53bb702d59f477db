/*
 * Explains that the app needs the consent and offers a way back to the texts. Where the platform
 * can't close the app, the exit button is left out and a text says how to leave by hand.
 */
import { Text } from 'react-native';
import { canExitApp, exitApp } from '@/platform/app-exit';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { pageText } from '@/ui/text-styles';
import { palette } from '@/ui/theme';

export function RefusalPage({ onReadAgain }: { onReadAgain: () => void }) {
  return (
    <DialogCard
      primary={{ title: '重新阅读', onPress: onReadAgain, color: palette.blue }}
      secondary={canExitApp ? { title: '退出应用', onPress: exitApp } : undefined}
      title="提示"
    >
      <Text style={pageText.secondary}>
        您需要同意《隐私政策》和《用户服务协议》才能使用本应用。
      </Text>
      <Text style={pageText.secondary}>
        如您不同意，我们不会初始化友盟推送等相关 SDK，也不会进入应用服务。
      </Text>
      {!canExitApp && (
        <Text style={pageText.secondary}>
          在 iPhone 上，应用无法自行退出。如需离开，请返回主屏幕后关闭本应用。
        </Text>
      )}
    </DialogCard>
  );
}
