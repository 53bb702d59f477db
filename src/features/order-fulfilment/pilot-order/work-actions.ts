/*
 * Asks the pilot to confirm a step of the work on an order, makes the call and tells how it went.
 * The questions open through openUnlessRunning and their buttons lead to startWork or endWork,
 * which go through runOnceFor with the same order id. Starting and ending thus share one guard per
 * order. Both hand their call to runOrderAction, whose true or false decides whether the step is
 * tracked.
 */
import { getErrorText, isRefusal } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderStage } from '@/services/api/drone-order';
import { endPilotWork, startPilotWork } from '@/services/api/pilot-order';

export function confirmStartWork(orderId: string): void {
  openUnlessRunning(orderId, () =>
    showAlert('开始作业', '确认已到达现场并开始作业？', [
      { text: '取消', style: 'cancel' },
      { text: '开始作业', onPress: () => startWork(orderId) },
    ]),
  );
}

export function confirmEndWork(orderId: string): void {
  openUnlessRunning(orderId, () =>
    showAlert('结束作业', '确认作业周期已结束？', [
      { text: '取消', style: 'cancel' },
      { text: '结束作业', onPress: () => endWork(orderId) },
    ]),
  );
}

/** Offers to push the remaining bill first. An order without any bill ends only after one. */
export function confirmEndWorkWithBill(
  orderId: string,
  stages: OrderStage[] | undefined,
  onPushBill: () => void,
): void {
  // A missing list, an empty one and one with nothing but deleted bills all count as no bill: the
  // pilot goes straight to the bill, without a question.
  if (!stages?.some(({ deletedAt }) => !deletedAt)) {
    onPushBill();
    return;
  }
  openUnlessRunning(orderId, () =>
    showAlert('结束作业', '您确定结束该订单的所有作业，并推送剩余账单？', [
      { text: '取消', style: 'cancel' },
      { text: '不推送', onPress: () => endWork(orderId) },
      { text: '推送账单', onPress: onPushBill },
    ]),
  );
}

/** Bills are written on the order's page. */
export function confirmSubmitStage(orderId: string): void {
  // Sends nothing itself, it just leads to the page with the order's id as parameter.
  openPage({ pathname: PROFILE_ROUTES.orderDetail.path, params: { orderId } });
}

/** Part of the run that has stored the last bill. Whoever reads of a failure must not push it again. */
export async function endBilledWork(orderId: string): Promise<void> {
  try {
    await endPilotWork({ orderId });
  } catch (error) {
    // A refusal has a reason worth showing. After any other error the work may have ended all the
    // same, so the text names no failure and points to the order's status.
    if (isRefusal(error)) {
      toast.error('账单已提交，但结束作业失败', getErrorText(error, '请稍后重试'));
    } else {
      toast.error('账单已提交，但未收到结束作业的结果', '请查看订单的最新状态', { duration: 6000 });
    }
    // The error goes no further: the promise resolves in both cases, so a caller that awaits it
    // can't tell from it whether the work has ended.
    return;
  }
  toast.success('结束作业成功');
}

const startWork = (orderId: string) =>
  runOnceFor(orderId, async () => {
    // Tracked after success alone, so a failed or unanswered call leaves no event.
    if (await runOrderAction('开始作业', () => startPilotWork({ orderId }))) trackWork('start');
  });

const endWork = (orderId: string) =>
  runOnceFor(orderId, async () => {
    if (await runOrderAction('结束作业', () => endPilotWork({ orderId }))) trackWork('end');
  });

/** Tells how the call ended. */
async function runOrderAction(label: string, call: () => Promise<void>): Promise<boolean> {
  try {
    await call();
  } catch (error) {
    // The label fills both texts: "开始作业" gives "开始作业失败" as title and "可能已经开始作业…" for an outcome
    // that is unknown.
    tellFailure(error, `${label}失败`, `可能已经${label}，请查看订单的最新状态`);
    return false;
  }
  toast.success(`${label}成功`);
  return true;
}

const trackWork = (status: 'start' | 'end') =>
  trackEventData(AnalyticsEvent.HomeOrderHallWorkStatusUpdate, { status });
