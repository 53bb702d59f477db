import { StyleSheet, Text } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { BillTable } from '@/features/order-fulfilment/bill-table';
import { summarizeStage } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';

interface BillSectionProps {
  stages: OrderStage[];
  onOpenConfirmStage: (stage: OrderStage) => void;
  onPayStage: (stage: OrderStage) => void;
}

export function BillSection({ stages, onOpenConfirmStage, onPayStage }: BillSectionProps) {
  const runOnce = useNavigationGuard();

  const renderStatus = (stage: OrderStage) => {
    const { status, actionLabel, isAction } = summarizeStage(stage);
    if (!isAction) return <Text style={styles.label}>{actionLabel}</Text>;
    const act = status === 'user_confirmed' ? onPayStage : onOpenConfirmStage;
    return (
      <PressArea hitSlop={6} onPress={() => runOnce(() => act(stage))} style={styles.button}>
        <Text style={styles.buttonLabel}>{actionLabel}</Text>
      </PressArea>
    );
  };

  return (
    <BillTable
      emptyText="暂无账单，飞手推送后将在此展示"
      renderStatus={renderStatus}
      stages={stages}
    />
  );
}

const styles = StyleSheet.create({
  label: { ...pageText.caption, textAlign: 'center' },
  button: {
    minWidth: 52,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: o.control,
  },
  buttonLabel: { ...pageText.caption, color: o.controlText, fontWeight: '600' },
});
