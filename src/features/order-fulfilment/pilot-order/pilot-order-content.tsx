/*
 * Puts the whole page of a loaded order together: cards, contract row, footer, bill dialog and
 * contract. The status key worked out from the order and its bills decides which buttons and
 * sections show, while the bill form holds what is being typed and whether it is being sent.
 * Starting work, signing, billing and ending all go through helpers keyed by the order or the
 * bill. Nothing here changes the order itself, so a new state arrives only with a new `order`.
 */
import { useRef } from 'react';
import { OrderBillDialog } from '@/features/order-fulfilment/bill-dialog/order-bill-dialog';
import { ContractRow } from '@/features/order-fulfilment/detail-cards/contract-row';
import { PilotUserCard } from '@/features/order-fulfilment/detail-cards/pilot-user-card';
import { OrderCards } from '@/features/order-fulfilment/order-cards';
import { OrderContract } from '@/features/order-fulfilment/order-contract';
import { getPilotOrderStatusConfig } from '@/features/order-fulfilment/order-status';
import * as pilotSections from '@/features/order-fulfilment/pilot-sections';
import { showAlert } from '@/platform/alert';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { confirmAbandonStage } from './confirm-abandon-stage';
import { PilotBillSection } from './pilot-bill-section';
import { PilotOrderFooter } from './pilot-order-footer';
import { signContract } from './sign-contract';
import { useBillForm } from './use-bill-form';
import { confirmEndWorkWithBill, confirmStartWork } from './work-actions';

interface PilotOrderContentProps {
  orderId: string;
  order: DroneOrderDetail;
  /** Completes with `false` when it fails. */
  refresh: () => Promise<boolean>;
}

export function PilotOrderContent({ orderId, order, refresh }: PilotOrderContentProps) {
  // Filled by OrderContract below; until then, opening and closing do nothing.
  const contract = useRef<SmartModalHandle>(null);
  const { safeBottom } = useOrderPageInsets();
  const { user, stage: stages, pilotSignature } = order;
  // The bills count here too, so the key can't be told from `order.status` alone.
  const statusConfig = getPilotOrderStatusConfig(order.status, stages);
  const uiStatus = statusConfig.key;
  // An empty signature counts as unsigned. Past `accepted` the contract can still be opened, but
  // `onSign` is left out and the row reads 未签署.
  const maySign = uiStatus === 'accepted' && !pilotSignature;
  const openContract = () => contract.current?.open();
  const billForm = useBillForm(orderId, stages);
  // Undefined while no bill is being typed, which is also what keeps the dialog hidden.
  const { bill } = billForm;

  function startWork() {
    // The signature is checked at the press and not by hiding the button, so that an unsigned
    // pilot is led to the contract instead of finding no way on.
    if (pilotSignature) {
      confirmStartWork(orderId);
      return;
    }
    showAlert('温馨提示', '请先签署合同后再开始作业', [
      { text: '取消', style: 'cancel' },
      { text: '去签署', onPress: openContract },
    ]);
  }

  // The contract closes only after the signature was stored; on a failure it stays open for
  // another try.
  const sign = (key: string) => signContract(orderId, key, () => contract.current?.close());

  return (
    <>
      <OrderScrollView onRefresh={refresh}>
        <OrderCards
          bills={
            <PilotBillSection
              onAbandonStage={confirmAbandonStage}
              onResubmitStage={billForm.openAgain}
              stages={stages ?? []}
            />
          }
          contactPerson={
            pilotSections.shouldShowUser(uiStatus) && user && <PilotUserCard user={user} />
          }
          detail={pilotSections.toSharedOrderDetail(order)}
          sections={pilotSections}
          statusConfig={statusConfig}
        />
        <ContractRow
          label={maySign ? '签署合同' : undefined}
          onPress={openContract}
          state={pilotSignature ? '已签订' : maySign ? '去签署' : '未签署'}
        />
      </OrderScrollView>
      <PilotOrderFooter
        bottomInset={safeBottom}
        onEndWork={() => confirmEndWorkWithBill(orderId, stages, billForm.openLast)}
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
        submitting={billForm.sending}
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
