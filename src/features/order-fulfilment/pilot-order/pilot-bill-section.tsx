/*
 * Lays out the bills of an order in a table whose status cell depends on what the pilot may still
 * do with each bill. The rules come from the pilot-stage helpers, and the presses go back to the
 * caller with the stage they belong to.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { BillButton } from '@/features/order-fulfilment/bill-button';
import { BillStatus } from '@/features/order-fulfilment/bill-status';
import { BillTable } from '@/features/order-fulfilment/bill-table';
import type { OrderStage } from '@/services/api/drone-order';
import {
  canPilotAbandonStage,
  canPilotResubmitStage,
  getPilotStageStatusLabel,
} from './pilot-stage';

interface PilotBillSectionProps {
  stages: OrderStage[];
  onAbandonStage?: (stage: OrderStage) => void;
  onResubmitStage?: (stage: OrderStage) => void;
}

/** The bills of an order, with what the pilot can do with each. */
export function PilotBillSection({
  stages,
  onAbandonStage,
  onResubmitStage,
}: PilotBillSectionProps) {
  // One guard is shared by the buttons of all rows.
  const runOnce = useNavigationGuard();

  // A bill that waits for the user shows 废弃 above its status. A rejected one shows 废弃 and 重提, and
  // the second takes the place of the status label.
  function renderStatus(stage: OrderStage) {
    return (
      <View style={styles.cell}>
        {canPilotAbandonStage(stage) && (
          <BillButton
            label="废弃"
            onPress={() => runOnce(() => onAbandonStage?.(stage))}
            variant="outline"
          />
        )}
        {canPilotResubmitStage(stage) ? (
          <BillButton label="重提" onPress={() => runOnce(() => onResubmitStage?.(stage))} />
        ) : (
          <BillStatus label={getPilotStageStatusLabel(stage)} stage={stage} />
        )}
      </View>
    );
  }

  return (
    <BillTable emptyText="暂无账单，点击下方按钮提交" renderStatus={renderStatus} stages={stages} />
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: 8 },
});
