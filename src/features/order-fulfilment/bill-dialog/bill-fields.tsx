/*
 * Lets the amount and the work log of a bill be typed. It keeps no text of its own: the values
 * come in as props and each edit goes out through a callback, so the fields change only when the
 * caller passes the new text back. Focus starts in the amount, and its return key moves on to the
 * log.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { BillPart } from './bill-part';

interface BillFieldsProps {
  amountYuan: string;
  workload: string;
  onAmountChange?: (text: string) => void;
  onWorkloadChange?: (text: string) => void;
}

/** A bill that the pilot types. */
export function BillFields({
  amountYuan,
  workload,
  onAmountChange,
  onWorkloadChange,
}: BillFieldsProps) {
  const amountField = useRef<TextInput>(null);
  const workloadField = useRef<TextInput>(null);
  // Runs once per mount, so the amount gets focus each time the dialog is opened anew, but not
  // again while it is being typed in. Clearing the timer keeps a dialog that closes within the
  // delay from leaving one behind.
  useEffect(() => {
    const timer = setTimeout(() => amountField.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // The amount is shown trimmed, so ' 120 ' reads as 120, while the log is shown as it is:
  // trimmed, it would lose the space between two words while they are typed. The amount's submit
  // behaviour keeps the field from blurring by itself, so the keyboard can stay up as focus moves
  // on.
  return (
    <>
      <BillPart label="金额">
        <View style={styles.amount}>
          <TextField
            inputMode="decimal"
            label="金额"
            onChangeText={onAmountChange}
            onSubmitEditing={() => workloadField.current?.focus()}
            placeholder="请输入金额"
            ref={amountField}
            returnKeyType="next"
            style={styles.amountField}
            submitBehavior="submit"
            value={amountYuan.trim()}
          />
          <Text style={pageText.body}>元</Text>
        </View>
      </BillPart>
      <BillPart label="工作日志">
        <TextField
          // The name that the browser knows too; the return key ends the typing.
          blurOnSubmit
          label="工作日志"
          multiline
          onChangeText={onWorkloadChange}
          placeholder="选填，如 20吨"
          ref={workloadField}
          returnKeyType="done"
          style={styles.workload}
          value={workload}
        />
      </BillPart>
    </>
  );
}

/** Android opens no keyboard for a window that is still coming. */
const FOCUS_DELAY_MS = 120;

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  amountField: { flex: 1 },
  workload: { minHeight: 72, maxHeight: 96 },
});
