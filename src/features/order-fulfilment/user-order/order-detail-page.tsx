import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { emptyImages } from '@/ui/images/empty';
import { ListEmptyState } from '@/ui/list-empty-state';
import { useOrderPageInsets } from '@/ui/order-page-insets';
import { OrderPageShell } from '@/ui/order-page-shell';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { spacing } from '@/ui/theme';
import { OrderContent } from './order-content';
import { useUserOrderDetail } from './use-user-order-detail';

/** An order as its user sees it. */
export function OrderDetailPage() {
  const { orderId } = useRouteParams<'/profile/order-detail'>();
  const { detail, loading, error, refreshDetail, reload } = useUserOrderDetail({ orderId });
  const { top } = useOrderPageInsets();

  return (
    <OrderPageShell title="订单详情">
      {loading ? (
        // In the middle of the screen, where the loading overlay's card covers it.
        <View style={[styles.centred, { marginTop: -top }]}>
          <ActivityIndicator aria-label="加载中" color={o.accent} size="large" />
        </View>
      ) : error ? (
        <View style={styles.centred}>
          <Picture contentFit="contain" source={emptyImages.general} style={styles.picture} />
          <ListEmptyState
            error={error}
            onRetry={orderId ? reload : undefined}
            style={styles.error}
          />
        </View>
      ) : (
        detail && <OrderContent detail={detail} refreshDetail={refreshDetail} />
      )}
    </OrderPageShell>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: o.pagePadding },
  picture: { width: 200, height: 150 },
  error: { flexGrow: 0, flexBasis: 'auto', paddingVertical: spacing.md },
});
