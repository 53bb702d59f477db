/*
 * Fills the page with a loading sign and a text while the recheck runs. It has no state and no
 * button of its own: the parent takes it away once its `verifying` turns false.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { BarPage } from '@/ui/page-frame/bar-page';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export function VerifyingPage() {
  return (
    <BarPage title="实名认证">
      <View style={styles.content}>
        <LoadingIndicator size="page" />
        <Heading title="正在核验认证信息" />
        <Text style={pageText.secondary}>请稍候，正在向服务器提交核验请求...</Text>
      </View>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.lg,
  },
});
