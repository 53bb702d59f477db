/*
 * Fills a catalog tab that has no rows with one of three states: loading, failed or empty. Loading
 * goes before an error, so a failure kept from the last attempt is hidden while the next one runs.
 */
import Package from 'lucide-react-native/icons/package';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { storeTheme } from './store-theme';

interface CatalogEmptyStateProps {
  loading: boolean;
  /**
   * Decides between the failure with its retry button and the plain empty text. Its own wording
   * isn't drawn.
   */
  error: string | null;
  /**
   * The least height, so the area can fill the space that rows would take.
   */
  minHeight: number;
  onRetry: () => void;
}

/** What a tab shows in place of rows. */
export const CatalogEmptyState = ({
  loading,
  error,
  minHeight,
  onRetry,
}: CatalogEmptyStateProps) => (
  <View style={[styles.area, { minHeight }]}>
    {loading ? (
      <LoadingIndicator label="正在加载店铺内容" />
    ) : (
      <>
        <Icon color={storeTheme.tertiary} icon={Package} size={36} strokeWidth={1.5} />
        <Text style={pageText.secondary}>{error ? '内容加载失败' : '这里什么都没有'}</Text>
        {error && <Button onPress={onRetry} title="重试" />}
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Near the top: the area reaches below the window while the shop's head shows.
  area: {
    alignItems: 'center',
    gap: spacing.sm,
    paddingTop: spacing.xxl,
    backgroundColor: storeTheme.surface,
  },
});
