/*
 * Draws the last row of a paged list: a loading line while the next page is on its way, the end
 * text once there is none left, and otherwise nothing.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { DEFAULT_LOADING_TEXT, InlineLoading } from '@/ui/loading';
import { lightTheme, spacing, typography } from '@/ui/theme';

export interface ListLoadMoreFooterProps {
  loadingMore?: boolean;
  hasMore?: boolean;
  hasItems?: boolean;
  loadingText?: string;
  endText?: string;
  style?: StyleProp<ViewStyle>;
}

export function ListLoadMoreFooter({
  loadingMore = false,
  hasMore = true,
  hasItems = false,
  loadingText = DEFAULT_LOADING_TEXT,
  endText = '没有更多了',
  style,
}: ListLoadMoreFooterProps) {
  // The end text needs both `hasMore` false and `hasItems` true, so an empty list doesn't claim to
  // have ended. With the defaults nothing is drawn.
  if (!loadingMore && (hasMore || !hasItems)) return null;
  return (
    <View style={[styles.row, style]}>
      {loadingMore ? (
        <InlineLoading loadingText={loadingText} />
      ) : (
        <Text style={styles.end}>{endText}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.md,
  },
  end: { color: lightTheme.textTertiary, fontSize: typography.caption },
});
