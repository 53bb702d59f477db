/*
 * Asks whether an order is really to be cancelled. It only reports the answer: closing the window
 * and keeping the order both call onClose, and confirming calls onConfirm, with the rest left to
 * the parent.
 */
import { StyleSheet, Text } from 'react-native';
import { getTextGrowth } from '@/platform/text-growth';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { pageText } from '@/ui/text-styles';

interface CancelOrderDialogProps {
  onClose: () => void;
  onConfirm: () => void;
}

export function CancelOrderDialog({ onClose, onConfirm }: CancelOrderDialogProps) {
  return (
    <DialogWindow label="取消订单" onClose={onClose}>
      <DialogCard
        outlined
        primary={{ title: '确认取消', onPress: onConfirm }}
        secondary={{ title: '暂不取消', onPress: onClose }}
        title="确认取消订单？"
      >
        <Text style={styles.message}>取消后订单将关闭，商品库存会自动释放</Text>
      </DialogCard>
    </DialogWindow>
  );
}

/**
 * Each clause takes nine full-width characters, the comma included. At a font size of 14 they need
 * 126, the limit is 135.8, and a tenth would need 140, so the line breaks after the comma.
 */
const styles = StyleSheet.create({
  message: {
    ...pageText.secondary,
    // One clause a line: a wider text would break before its last word.
    maxWidth: 9.7 * pageText.secondary.fontSize * getTextGrowth(),
    alignSelf: 'center',
    textAlign: 'center',
  },
});
