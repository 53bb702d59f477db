import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { cardOutline } from '@/ui/card-outline';
import { Icon } from '@/ui/icon';
import { ListEmptyState } from '@/ui/list-empty-state';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface NoOutletsProps {
  loading?: boolean;
  error?: string;
  onRetry?: () => unknown;
}

/** What stands in the place of the outlets. */
export function NoOutlets({ loading, error, onRetry }: NoOutletsProps) {
  if (loading || error) {
    return <ListEmptyState error={error} loading={loading} onRetry={onRetry} style={styles.box} />;
  }
  return (
    <View style={styles.box}>
      <Icon color={firstLevelTheme.textTertiary} icon={Store} size={28} />
      <Text style={pageText.caption}>附近暂无可展示网点</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 148,
    gap: spacing.xs,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.md,
    ...cardOutline,
  },
});
