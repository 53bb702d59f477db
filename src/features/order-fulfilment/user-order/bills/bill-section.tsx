/*
 * Lists an order's bills and gives each a status text or a button. The decision is made in
 * renderStatus, which BillTable receives together with the stages; a press goes through the
 * navigation guard to one of the two callbacks.
 */
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { BillButton } from '@/features/order-fulfilment/bill-button';
import { BillStatus } from '@/features/order-fulfilment/bill-status';
import { BillTable } from '@/features/order-fulfilment/bill-table';
import { summarizeStage } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';

interface BillSectionProps {
  stages: OrderStage[];
  /** Those that something is being done with. */
  busyStages: OrderStage[];
  onOpenConfirmStage: (stage: OrderStage) => void;
  onPayStage: (stage: OrderStage) => void;
}

export function BillSection({
  stages,
  busyStages,
  onOpenConfirmStage,
  onPayStage,
}: BillSectionProps) {
  const runOnce = useNavigationGuard();
  const busyIds = busyStages.map(({ stageId }) => stageId);

  const renderStatus = (stage: OrderStage) => {
    const { status, actionLabel, isAction } = summarizeStage(stage);
    // Comes first, so a bill in progress offers no button whatever its status.
    if (busyIds.includes(stage.stageId)) return <BillStatus label="处理中" stage={stage} />;
    if (!isAction) return <BillStatus label={actionLabel} stage={stage} />;
    // An action has one of two statuses: user_confirmed leads to payment, so what remains is
    // pilot_submitted, which opens the confirmation.
    const act = status === 'user_confirmed' ? onPayStage : onOpenConfirmStage;
    return <BillButton label={actionLabel} onPress={() => runOnce(() => act(stage))} />;
  };

  return (
    <BillTable
      emptyText="暂无账单，飞手推送后将在此展示"
      renderStatus={renderStatus}
      stages={stages}
    />
  );
}
