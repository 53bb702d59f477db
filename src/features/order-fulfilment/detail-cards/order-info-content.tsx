/*
 * Shows the order's number with a button that copies it, the time it was placed and, on request,
 * the time it was accepted. Copying goes through the clipboard helper, and its result decides
 * whether the user sees a success message.
 */
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/toast';
import { formatDateTime } from '@/features/order-fulfilment/order-formatters';
import { setClipboardContent } from '@/features/web-links/clipboard';
import { growLines } from '@/platform/text-growth';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { radii } from '@/ui/theme';

interface OrderInfoContentProps {
  detail: DroneOrderDetail;
  /**
   * Adds the line even if the order has no accept time yet; it then reads '-'.
   */
  showAcceptTime: boolean;
}

export function OrderInfoContent({ detail, showAcceptTime }: OrderInfoContentProps) {
  // The default covers only a missing number. It lets the text and the copy handler work with a
  // string throughout.
  const { orderId = '', createdAt, acceptAt } = detail;

  async function copyOrderId() {
    // The order of the checks matters: an empty number never reaches the clipboard, and success is
    // reported only after the write has finished with a truthy result. Otherwise this handler
    // shows nothing itself.
    if (orderId && (await setClipboardContent(orderId))) toast.success('订单号已复制');
  }

  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text style={styles.label}>订单号：</Text>
        <Text numberOfLines={growLines(1)} style={styles.value}>
          {orderId}
        </Text>
        <PressArea aria-label="复制订单号" hitSlop={12} onPress={copyOrderId} style={styles.copy}>
          <Text style={styles.copyLabel}>复制</Text>
        </PressArea>
      </View>
      <View style={styles.line}>
        <Text style={styles.label}>下单时间：</Text>
        <Text style={styles.value}>{formatDateTime(createdAt)}</Text>
      </View>
      {showAcceptTime && (
        <View style={styles.line}>
          <Text style={styles.label}>接单时间：</Text>
          <Text style={styles.value}>{acceptAt ? formatDateTime(acceptAt) : '-'}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Labels share a minimum width of 76, so the values of all lines start at the same place. The
 * value takes the remaining width, which puts the copy button at the right edge.
 */
const styles = StyleSheet.create({
  lines: { gap: 6 },
  line: { minHeight: 24, flexDirection: 'row', alignItems: 'center' },
  // Wider where letters are large, which else break it.
  label: { ...pageText.secondary, minWidth: 76 },
  value: { ...pageText.label, flex: 1, minWidth: 0, fontVariant: ['tabular-nums'] },
  copy: {
    marginLeft: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: o.borderStrong,
    borderRadius: radii.xs,
  },
  copyLabel: { ...pageText.caption, color: o.text },
});
