import { Text } from 'react-native';
import { exitApp } from '@/platform/app-exit';
import { DialogPage, dialogStyles } from './dialog-page';

export function RefusalPage({ onReadAgain }: { onReadAgain: () => void }) {
  return (
    <DialogPage
      title="提示"
      secondary={{ title: '退出应用', onPress: exitApp }}
      primary={{ title: '重新阅读', onPress: onReadAgain }}
    >
      <Text style={dialogStyles.text}>
        您需要同意《隐私政策》和《用户服务协议》才能使用本应用。
      </Text>
      <Text style={dialogStyles.text}>
        如您不同意，我们不会初始化友盟推送等相关 SDK，也不会进入应用服务。
      </Text>
    </DialogPage>
  );
}
