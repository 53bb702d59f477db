/*
 * Shows a one-line alert about a new comment that the list lacks, and loads the list again when it
 * is pressed. While that run is busy, a loading text takes the place of the notice.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSingleRun } from '@/hooks/use-single-run';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout } from '@/ui/theme';

interface UnseenNoticeProps {
  /** What became of the new comment that the list above doesn't show. */
  notice: string;
  /**
   * What it resolves to is ignored; the caller takes the notice away once the list is up to date.
   */
  refresh: () => Promise<unknown>;
}

export function UnseenNotice({ notice, refresh }: UnseenNoticeProps) {
  const { busy, run } = useSingleRun();
  const retry = () =>
    run(async () => {
      // Awaited, so that the run lasts as long as the load and not just until it has started.
      await refresh();
    });
  return (
    <View role="alert">
      <PressArea onPress={retry} style={styles.line}>
        <Text style={styles.text}>{busy ? '评论加载中...' : `${notice}，点击重试`}</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    paddingHorizontal: layout.pagePadding,
  },
  text: { ...pageText.caption, color: firstLevelTheme.danger },
});
