/*
 * Fills the list of the batch dialog when it has no rows; the card still draws its heading,
 * select-all row, total and disabled answer buttons around it.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

export function NoBills() {
  return (
    <View style={styles.box}>
      <Icon color={o.textTertiary} icon={ReceiptText} size={28} />
      <Text style={pageText.secondary}>暂无待确认账单</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xl },
});
