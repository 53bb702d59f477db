/*
 * Shows one bill in a dialog window, as fields to type in or as text to read, with two answers
 * below. Control stays with the caller: a press calls back, the caller sets submitting while it
 * works, and the dialog is locked until that ends. The texts follow from the mode unless the
 * caller gives its own. The only state kept here is which answer was pressed last.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { BillFields } from './bill-fields';
import { BillNotice } from './bill-notice';
import { BillReview } from './bill-review';

interface OrderBillDialogProps {
  visible: boolean;
  /** The pilot types a bill, or the user reviews one. */
  mode?: 'input' | 'confirm';
  title?: string;
  /** Stands above the bill. */
  notice?: string;
  dateText: string;
  amountYuan: string;
  workload: string;
  onAmountChange?: (text: string) => void;
  onWorkloadChange?: (text: string) => void;
  secondaryLabel?: string;
  primaryLabel?: string;
  /** What the caller does with an answer is under way: nothing can be pressed, and the dialog stays. */
  submitting?: boolean;
  /** Closes the dialog unless it is given. */
  onSecondary?: () => void;
  onPrimary: () => void;
  onClose: () => void;
}

/** One bill of an order. It only shows and collects: the caller checks, sends and closes. */
export function OrderBillDialog({ visible, ...props }: OrderBillDialogProps) {
  // A hidden dialog is unmounted and not just covered. Each opening therefore starts with no
  // pressed answer and, when a bill is typed, with focus moving to the amount again.
  return visible ? <OpenDialog {...props} /> : null;
}

/**
 * Defaults are worked out from left to right, so mode has to stand before the title and labels
 * that look it up in TEXTS.
 */
function OpenDialog({
  mode = 'input',
  title = TEXTS[mode].title,
  notice,
  dateText,
  amountYuan,
  workload,
  onAmountChange,
  onWorkloadChange,
  secondaryLabel = TEXTS[mode].secondary,
  primaryLabel = TEXTS[mode].primary,
  submitting = false,
  onSecondary,
  onPrimary,
  onClose,
}: Omit<OrderBillDialogProps, 'visible'>) {
  // It is not reset when an answer fails. That shows nowhere, because a button is busy only while
  // submitting is true as well.
  const [pressed, setPressed] = useState<'secondary' | 'primary'>();
  const confirming = mode === 'confirm';

  // Builds what both buttons share. After a press on the primary one, submitting makes that button
  // busy and disabled and the secondary one only disabled. If submitting is set without a press,
  // both are disabled and neither is busy.
  const answer = (which: typeof pressed, title: string, action: () => void) => ({
    title,
    onPress: withoutKeyboard(() => {
      // Noted before the action runs, since the action may make the caller set submitting at once
      // and the busy mark needs both.
      setPressed(which);
      action();
    }),
    busy: submitting && pressed === which,
    disabled: submitting,
    pressedOpacity: 0.85,
    blockedOpacity: 0.55,
  });

  // Every way out follows submitting: the window's lock, the card's close button and both answers.
  // A new way out needs the same, or the dialog could vanish while an answer is being sent.
  // Without onSecondary the secondary answer closes.
  return (
    <DialogWindow label="账单" locked={submitting} onClose={onClose}>
      <DialogCard
        closeDisabled={submitting}
        onClose={withoutKeyboard(onClose)}
        outlined
        primary={{ ...answer('primary', primaryLabel, onPrimary), style: styles.button }}
        secondary={{
          ...answer('secondary', secondaryLabel, onSecondary ?? onClose),
          style: [styles.button, confirming && styles.wider],
        }}
        style={styles.card}
        title={title}
      >
        <View style={styles.content}>
          {notice && <BillNotice text={notice} />}
          <View style={styles.line}>
            <Text style={pageText.secondary}>日期</Text>
            <Text style={pageText.label}>{dateText}</Text>
          </View>
          {confirming ? (
            <BillReview amountYuan={amountYuan} workload={workload} />
          ) : (
            <BillFields
              amountYuan={amountYuan}
              onAmountChange={onAmountChange}
              onWorkloadChange={onWorkloadChange}
              workload={workload}
            />
          )}
        </View>
      </DialogCard>
    </DialogWindow>
  );
}

const TEXTS = {
  input: { title: '提交账单', secondary: '取消', primary: '确定' },
  confirm: { title: '确认账单', secondary: '账单有误，驳回', primary: '确认账单' },
} as const;

/**
 * In confirm mode the secondary label has seven characters against four on the primary button, so
 * its button takes 1.25 shares of the width.
 */
const styles = StyleSheet.create({
  card: { width: '100%', marginVertical: 0 },
  content: { gap: spacing.sm },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minHeight: 44 },
  wider: { flex: 1.25 },
});
