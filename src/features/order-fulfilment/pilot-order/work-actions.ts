import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { openUnlessRunning, runOnceFor } from '@/features/order-fulfilment/run-once-for';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderStage } from '@/services/api/drone-order';
import { endPilotWork, startPilotWork } from '@/services/api/pilot-order';
import { noteMovedOrder } from './moved-orders';

/** Follows an action that succeeded. Who gives the promise of a refresh has the next press wait for it. */
type Done = () => unknown;

export function confirmStartWork(orderId: string, onDone?: Done): void {
  openUnlessRunning(orderId, () =>
    showAlert('开始作业', '确认已到达现场并开始作业？', [
      { text: '取消', style: 'cancel' },
      { text: '开始作业', onPress: () => startWork(orderId, onDone) },
    ]),
  );
}

export function confirmEndWork(orderId: string, onDone?: Done): void {
  openUnlessRunning(orderId, () =>
    showAlert('结束作业', '确认作业周期已结束？', [
      { text: '取消', style: 'cancel' },
      { text: '结束作业', onPress: () => endWorkAndTrack(orderId, onDone) },
    ]),
  );
}

/** Offers to push the remaining bill first. An order without any bill ends only after one. */
export function confirmEndWorkWithBill(
  orderId: string,
  stages: OrderStage[] | undefined,
  onDone?: Done,
  onPushBill?: () => void,
): void {
  if (!onPushBill) {
    confirmEndWork(orderId, onDone);
  } else if (!stages?.some(({ deletedAt }) => !deletedAt)) {
    onPushBill();
  } else {
    openUnlessRunning(orderId, () =>
      showAlert('结束作业', '您确定结束该订单的所有作业，并推送剩余账单？', [
        { text: '取消', style: 'cancel' },
        { text: '不推送', onPress: () => endWorkAndTrack(orderId, onDone) },
        { text: '推送账单', onPress: onPushBill },
      ]),
    );
  }
}

/** Bills are written on the order's page. */
export function confirmSubmitStage(orderId: string, onBefore?: () => void): void {
  onBefore?.();
  openPage({ pathname: PROFILE_ROUTES.orderDetail.path, params: { orderId } });
}

/** Part of a run for the order, which drops a second press. */
export function endWork(orderId: string, onSuccess?: Done): Promise<void> {
  return runOrderAction('结束作业', () => endPilotWork({ orderId }), onSuccess);
}

function endWorkAndTrack(orderId: string, onDone?: Done) {
  return runOnceFor(orderId, () => endWork(orderId, () => trackWorkStatus('end', onDone)));
}

function startWork(orderId: string, onDone?: Done) {
  return runOnceFor(orderId, () =>
    runOrderAction(
      '开始作业',
      () => startPilotWork({ orderId }),
      () => trackWorkStatus('start', onDone),
    ),
  );
}

async function runOrderAction(label: string, call: () => Promise<void>, onSuccess?: Done) {
  try {
    await call();
  } catch (error) {
    tellFailure(error, `${label}失败`, `可能已经${label}，请先下拉更新订单查看`);
    return;
  }
  noteMovedOrder();
  toast.success(`${label}成功`);
  await onSuccess?.();
}

function trackWorkStatus(status: 'start' | 'end', onDone?: Done) {
  trackEventData(AnalyticsEvent.HomeOrderHallWorkStatusUpdate, { status });
  return onDone?.();
}
