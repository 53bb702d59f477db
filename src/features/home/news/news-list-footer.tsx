/*
 * Closes the news list with a line on how loading stands: failed and pressable, running, or at its
 * end. With more to come and nothing running, it is an empty space of the same height.
 */
import { StyleSheet, Text, View } from 'react-native';
import { InlineLoading } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';

interface NewsListFooterProps {
  loading: boolean;
  failed: boolean;
  hasMore: boolean;
  onRetry: () => void;
}

/** Equally high whatever it says, so that a failure doesn't move the page as a scroll would. */
export function NewsListFooter({ loading, failed, hasMore, onRetry }: NewsListFooterProps) {
  // A running load goes before a failure, so while both hold there is progress to see and nothing
  // to press.
  if (failed && !loading) {
    return (
      <PressArea onPress={onRetry} style={styles.footer}>
        <Text style={pageText.footnote}>加载失败，点击重试</Text>
      </PressArea>
    );
  }
  return (
    <View style={styles.footer}>
      {loading && <InlineLoading loadingText="加载更多..." />}
      {!loading && !hasMore && <Text style={pageText.footnote}>没有更多了</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
