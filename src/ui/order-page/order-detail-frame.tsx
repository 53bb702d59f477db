import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { emptyImages } from '@/ui/images/empty';
import { ListEmptyState } from '@/ui/list-empty-state';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { spacing } from '@/ui/theme';
import { useOrderPageInsets } from './order-page-insets';
import { OrderPageShell } from './order-page-shell';

interface OrderDetailFrameProps {
  loading: boolean;
  error: string | undefined;
  /** None where another try can't help. */
  onRetry: (() => void) | undefined;
  /** Shown once the order is there. */
  children: ReactNode;
}

/** The page of an order, whoever looks at it. */
export function OrderDetailFrame({ loading, error, onRetry, children }: OrderDetailFrameProps) {
  const { top } = useOrderPageInsets();
  return (
    <OrderPageShell title="订单详情">
      {loading ? (
        // In the middle of the screen, where the loading overlay's card covers it.
        <View style={[styles.centred, { marginTop: -top }]}>
          <LoadingIndicator size="page" />
        </View>
      ) : error ? (
        <View style={styles.centred}>
          <Picture contentFit="contain" source={emptyImages.general} style={styles.picture} />
          <ListEmptyState error={error} onRetry={onRetry} style={styles.error} />
        </View>
      ) : (
        children
      )}
    </OrderPageShell>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: o.pagePadding },
  picture: { width: 200, height: 150 },
  error: { flexGrow: 0, flexBasis: 'auto', paddingVertical: spacing.md },
});
