import { StyleSheet, Text } from 'react-native';
import { AlipayRow } from '@/features/mall-orders/alipay-row';
import { useIsGone } from '@/hooks/use-is-gone';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { formatAmountYuan } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';

interface PaymentMethodDialogProps {
  /** In fen. */
  amount: number;
  onClose: () => void;
  /** Gets whether this still shows: the payment begins some moments later, and can be cancelled here. */
  onConfirm: (isOpen: () => boolean) => void;
}

export function PaymentMethodDialog({ amount, onClose, onConfirm }: PaymentMethodDialogProps) {
  const isGone = useIsGone();
  return (
    <DialogWindow label="确认支付" onClose={onClose}>
      <DialogCard
        primary={{ title: '确认支付', onPress: () => onConfirm(() => !isGone()) }}
        secondary={{ title: '取消', onPress: onClose }}
        title="确认支付"
      >
        <Text maxFontSizeMultiplier={AMOUNT_GROWTH} style={styles.amount}>
          {formatAmountYuan(amount)}
        </Text>
        <AlipayRow hint="当前支持的支付方式" />
      </DialogCard>
    </DialogWindow>
  );
}

/** It is large already, and is to stay in one line. */
const AMOUNT_GROWTH = 1.1;

const styles = StyleSheet.create({
  amount: {
    ...pageText.display,
    marginBottom: 16,
    fontSize: 30,
    lineHeight: 38,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
});
