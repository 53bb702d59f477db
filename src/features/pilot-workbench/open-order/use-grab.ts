import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { changesShown } from '@/core/changes';
import { getErrorText, isRefusal } from '@/core/http';
import { replacePage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { toast } from '@/core/toast';
import { useRealNameCheck } from '@/features/profile/real-name-auth/use-real-name-check';
import { useNewest } from '@/hooks/use-newest';
import { useOnReturn } from '@/hooks/use-on-return';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSingleRun } from '@/hooks/use-single-run';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { grabOrder } from '@/services/api/open-order';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import type { SmartModalHandle } from '@/ui/smart-modal';

/** Takes an order in steps: the pilot's real name, the contract, the user's code, the order itself. */
export function useGrab(orderId: string, canStart: boolean) {
  const navigation = useNavigation();
  const checkRealName = useRealNameCheck('抢单');
  const { busy: starting, run } = useSingleRun();
  const contract = useRef<SmartModalHandle>(null);
  const codeSheet = useRef<SmartModalHandle>(null);
  const isContractOpen = useRef(false);
  const [signature, setSignature] = useState('');
  const isGrabbed = useRef(false);
  const grabOnce = useOneTimeCall();
  const isOpen = useNewest(canStart);
  /** Nobody knows yet whether the last try took the order. */
  const [isUnanswered, setUnanswered] = useState(false);

  /** Drops the step once the page has closed or another one covers it. */
  const takeLater = (step: () => void, ms: number) =>
    setTimeout(() => navigation.isFocused() && step(), ms);

  async function openContract() {
    if (isGrabbed.current || !(await checkRealName())) return;
    isContractOpen.current = true;
    // Opens with the signature of the last try, which doesn't count for this one.
    contract.current?.open();
    setSignature('');
  }

  function keepSignature(key: string) {
    setSignature(key);
    // The upload may end after the pilot has left the contract.
    if (!isContractOpen.current) return;
    // At once: on a slow phone the closing may outlast the step below.
    isContractOpen.current = false;
    contract.current?.close();
    takeLater(() => !isContractOpen.current && codeSheet.current?.open(), CONTRACT_CLOSE_MS);
  }

  /** Gives what went wrong, if anything. */
  async function grab(verificationCode: string): Promise<string | undefined> {
    if (!signature) return '缺少签名，请重新操作';
    setUnanswered(false);
    try {
      await grabOnce(
        () => grabOrder({ orderId, verificationCode, pilotSignature: signature }),
        () => isOwnOrder(orderId),
      );
    } catch (error) {
      const text = getErrorText(error, '抢单失败，请重试');
      if (!isRefusal(error)) {
        setUnanswered(true);
        return text;
      }
      await changesShown();
      if (isOpen.current) return text;
      // No other code helps once the order is gone.
      codeSheet.current?.close();
      toast.error(text);
      return undefined;
    }
    finish();
    return undefined;
  }

  function finish() {
    if (isGrabbed.current) return;
    isGrabbed.current = true;
    trackEventData(AnalyticsEvent.HomeOrderHallGrabSuccess, { order_id: orderId });
    codeSheet.current?.close();
    toast.success('抢单成功');
    takeLater(openOwnOrders, SHEET_CLOSE_MS);
  }

  const finishOwn = useEffectEvent(async () => {
    if (await isOwnOrder(orderId).catch(() => false)) finish();
  });
  useEffect(() => {
    // Else the pilot would read that the order went to somebody.
    if (isUnanswered && !canStart) finishOwn();
  }, [isUnanswered, canStart]);

  // Another page may have covered this one when the order was taken.
  useOnReturn(() => isGrabbed.current && openOwnOrders());

  return {
    bar: { isSigned: signature !== '', busy: starting, onPress: () => run(openContract) },
    contract: {
      ref: contract,
      initialSignature: signature || undefined,
      onUploaded: keepSignature,
      onClose() {
        isContractOpen.current = false;
      },
    },
    codeSheet: { ref: codeSheet, onConfirm: grab },
  };
}

async function isOwnOrder(orderId: string): Promise<boolean> {
  try {
    await fetchPilotOrderDetail({ orderId });
    return true;
  } catch (error) {
    if (isRefusal(error)) return false;
    throw error;
  }
}

function openOwnOrders() {
  replacePage({ pathname: PROFILE_ROUTES.myOrders.path, params: { status: 'accepted' } });
}

/** What slides away is gone by then: phones open one window at a time. */
const CONTRACT_CLOSE_MS = 400;
const SHEET_CLOSE_MS = 300;
