import { useRef } from 'react';
import { OrderBillDialog } from '@/features/order-fulfilment/bill-dialog/order-bill-dialog';
import { ContractRow } from '@/features/order-fulfilment/detail-cards/contract-row';
import { OrderCardList } from '@/features/order-fulfilment/order-card-list';
import { OrderContract } from '@/features/order-fulfilment/order-contract';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import { showAlert } from '@/platform/alert';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { useOrderPageInsets } from '@/ui/order-page-insets';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { confirmAbandonStage } from './confirm-abandon-stage';
import { PilotBillSection } from './pilot-bill-section';
import { PilotOrderFooter } from './pilot-order-footer';
import { PilotOrderSections } from './pilot-order-sections';
import { signContract } from './sign-contract';
import type { useBillForm } from './use-bill-form';
import { confirmEndWorkWithBill, confirmStartWork } from './work-actions';

interface PilotOrderContentProps {
  orderId: string;
  order: DroneOrderDetail;
  billForm: ReturnType<typeof useBillForm>;
  /** Keeps the order in sight. Both complete with `false` when they fail. */
  refresh: () => Promise<boolean>;
  reload: () => Promise<boolean>;
}

export function PilotOrderContent({
  orderId,
  order,
  billForm,
  refresh,
  reload,
}: PilotOrderContentProps) {
  const contract = useRef<SmartModalHandle>(null);
  const { safeBottom } = useOrderPageInsets();
  const { bill } = billForm;
  const { stage: stages, pilotSignature } = order;
  const uiStatus = normalizeOrderStatus(order.status);
  const maySign = uiStatus === 'accepted' && !pilotSignature;
  const openContract = () => contract.current?.open();

  function startWork() {
    if (pilotSignature) {
      confirmStartWork(orderId, reload);
      return;
    }
    showAlert('温馨提示', '请先签署合同后再开始作业', [
      { text: '取消', style: 'cancel' },
      { text: '去签署', onPress: openContract },
    ]);
  }

  function sign(key: string) {
    signContract(orderId, key, () => {
      contract.current?.close();
      return reload();
    });
  }

  return (
    <>
      <OrderCardList onRefresh={refresh}>
        <PilotOrderSections
          bills={
            <PilotBillSection
              onAbandonStage={(stage) => confirmAbandonStage(stage, reload)}
              onResubmitStage={billForm.openAgain}
              stages={stages ?? []}
            />
          }
          order={order}
        />
        <ContractRow
          label={maySign ? '签署合同' : undefined}
          onPress={openContract}
          state={pilotSignature ? '已签订' : maySign ? '去签署' : '未签署'}
        />
      </OrderCardList>
      <PilotOrderFooter
        bottomInset={safeBottom}
        onEndWork={() => confirmEndWorkWithBill(orderId, stages, reload, billForm.openLast)}
        onStartWork={startWork}
        onSubmitStage={billForm.openNew}
        uiStatus={uiStatus}
      />
      <OrderBillDialog
        amountYuan={bill?.amountYuan ?? ''}
        dateText={bill?.dateText ?? ''}
        onAmountChange={(amountYuan) => billForm.change({ amountYuan })}
        onClose={billForm.close}
        onPrimary={billForm.store}
        onSecondary={billForm.close}
        onWorkloadChange={(workLog) => billForm.change({ workLog })}
        visible={bill !== undefined}
        workload={bill?.workLog ?? ''}
      />
      <OrderContract
        detail={order}
        onSign={maySign ? sign : undefined}
        ref={contract}
        role="pilot"
      />
    </>
  );
}
