/*
 * Lets the user tick bills, adds up what they cost and hands the ticked stages to onConfirm or
 * onReject. The only selection state is the list of unticked ids; the ticked stages, their count,
 * the total and the disabled state of both buttons are derived from it at each render.
 * SelectAllRow replaces that list as a whole, a BatchBillItem toggles one id in it. While
 * submitting is true, the rows, the close button and both answers are disabled.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BillNotice } from '@/features/order-fulfilment/bill-dialog/bill-notice';
import { getCombinedPayAmount } from '@/features/order-fulfilment/user-order/bills/stage-kinds';
import type { OrderStage } from '@/services/api/drone-order';
import { DialogButtons } from '@/ui/dialog/dialog-buttons';
import { formatAmountYuan } from '@/ui/formats';
import { Heading } from '@/ui/heading';
import { IconButton } from '@/ui/icon-button';
import { o } from '@/ui/order-tokens';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { toggleItem } from '@/ui/toggle-item';
import { BatchBillItem } from './batch-bill-item';
import type { BatchBillRow } from './batch-bill-rows';
import { NoBills } from './no-bills';
import { SelectAllRow } from './select-all-row';

interface BatchBillCardProps {
  notice?: string;
  rows: BatchBillRow[];
  submitting: boolean;
  onClose: () => void;
  /**
   * Gets the ticked stages in the order of the rows. The button is disabled when none is ticked,
   * and the same goes for onReject.
   */
  onConfirm: (stages: OrderStage[]) => void;
  onReject: (stages: OrderStage[]) => void;
}

/** Opens with all bills ticked. Whatever is unticked stays so when the bills load again. */
export function BatchBillCard({
  notice,
  rows,
  submitting,
  onClose,
  ...actions
}: BatchBillCardProps) {
  // Holds ids and not stages, since a new load brings new stage objects. Bills that arrive later
  // start out ticked, and an id whose row has gone has no effect.
  const [untickedIds, setUntickedIds] = useState<string[]>([]);
  // The answer pressed last, because submitting alone does not tell which button should look busy.
  // It is never reset, as it counts only together with submitting.
  const [pressed, setPressed] = useState<keyof typeof actions>();

  // With rows 1, 2 and 3 and the unticked id 2, this gives the stages of rows 1 and 3.
  const ticked = rows.filter(({ id }) => !untickedIds.includes(id)).map(({ stage }) => stage);

  // Builds what both answer buttons share; action is the name of the callback to call. After a
  // press on reject, submitting makes that button busy and disabled, and the confirm button only
  // disabled.
  const answer = (title: string, action: keyof typeof actions) => ({
    title,
    onPress() {
      setPressed(action);
      actions[action](ticked);
    },
    busy: submitting && pressed === action,
    disabled: submitting || ticked.length === 0,
    blockedOpacity: 0.42,
  });

  return (
    <View style={styles.card}>
      <View style={[styles.line, styles.part]}>
        <View style={styles.texts}>
          <Heading style={pageText.section} title="批量确认账单" />
          {notice ? (
            <BillNotice text={notice} />
          ) : (
            <Text style={pageText.caption}>核对后统一处理所选阶段账单</Text>
          )}
        </View>
        <IconButton
          color={o.textSecondary}
          disabled={submitting}
          hitSlop={6}
          icon={X}
          label="关闭"
          onPress={onClose}
          size={18}
          style={styles.close}
        />
      </View>
      <SelectAllRow
        count={rows.length}
        disabled={submitting}
        onChange={(all) => setUntickedIds(all ? [] : rows.map(({ id }) => id))}
        tickedCount={ticked.length}
      />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.list}>
        {rows.length === 0 && <NoBills />}
        {rows.map((row, index) => (
          <BatchBillItem
            checked={!untickedIds.includes(row.id)}
            disabled={submitting}
            key={row.id}
            last={index === rows.length - 1}
            onPress={() => setUntickedIds((ids) => toggleItem(ids, row.id))}
            row={row}
          />
        ))}
      </ScrollView>
      <View style={styles.part}>
        <View style={styles.line}>
          <View style={styles.texts}>
            <Text style={pageText.label}>已选合计</Text>
            <Text style={pageText.footnote}>{ticked.length} 笔账单</Text>
          </View>
          <Text style={pageText.display}>{formatAmountYuan(getCombinedPayAmount(ticked))}</Text>
        </View>
        <DialogButtons
          primary={{
            ...answer('确认所选', 'onConfirm'),
            color: o.control,
            titleColor: o.controlText,
            style: styles.confirm,
          }}
          secondary={{
            ...answer('驳回所选', 'onReject'),
            color: REJECT_COLOR,
            titleColor: firstLevelTheme.danger,
            style: styles.reject,
          }}
          style={styles.buttons}
        />
      </View>
    </View>
  );
}

/**
 * Can stand below the card because it is read only when the card renders.
 */
const REJECT_COLOR = '#FDECEC';

/**
 * Card and list may both shrink, so a long list scrolls while the heading, the total and the
 * buttons stay in view.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 380,
    flexShrink: 1,
    borderRadius: radii.lg,
    backgroundColor: o.cardBg,
  },
  part: { padding: spacing.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1 },
  close: {
    minWidth: 36,
    minHeight: 36,
    borderRadius: 18,
    backgroundColor: o.surfaceMuted,
  },
  list: {
    flexGrow: 0,
    flexShrink: 1,
    borderColor: o.border,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  buttons: { gap: 10, marginTop: spacing.sm },
  reject: { flex: 0.9 },
  confirm: { flex: 1.1 },
});
