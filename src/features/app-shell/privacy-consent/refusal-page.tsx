import { StyleSheet, Text } from 'react-native';
import { exitApp } from '@/platform/app-exit';
import { DialogButtons } from '@/ui/dialog-buttons';
import { lightTheme, palette, typography } from '@/ui/theme';
import { DialogTitle } from './dialog-title';

export function RefusalPage({ onReadAgain }: { onReadAgain: () => void }) {
  return (
    <>
      <DialogTitle title="提示" />
      <Text style={styles.text}>您需要同意《隐私政策》和《用户服务协议》才能使用本应用。</Text>
      <Text style={styles.text}>
        如您不同意，我们不会初始化友盟推送等相关 SDK，也不会进入应用服务。
      </Text>
      <DialogButtons
        secondary={{ title: '退出应用', onPress: exitApp }}
        primary={{ title: '重新阅读', onPress: onReadAgain }}
        primaryColor={palette.blue}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: lightTheme.textSecondary, fontSize: typography.secondary, lineHeight: 22 },
});
