/*
 * Shows the start of an order string in an alert, with a button that opens the whole of it.
 */
import { showAlert } from '@/platform/alert';

const SHOWN_LENGTH = 500;

export function showOrderString(orderString: string) {
  if (!orderString) {
    showAlert('无内容', '暂无 orderString 可复制');
    return;
  }
  // Exactly 500 characters are shown whole; with 501 the last one gives way to the ellipsis.
  const isLong = orderString.length > SHOWN_LENGTH;
  showAlert('orderString', orderString.slice(0, SHOWN_LENGTH) + (isLong ? '…' : ''), [
    { text: '关闭', style: 'cancel' },
    { text: '查看完整', onPress: () => showAlert('完整 orderString', orderString) },
  ]);
}
