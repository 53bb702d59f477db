/*
 * Keeps the payload of the latest order beside the diagnosis of an Alipay order string.
 * takePayload stores both for a new order, while diagnose can also run alone and then leaves the
 * payload as it was.
 */
import { useState } from 'react';
import { type AlipayDiagnostic, diagnoseAlipayOrderString } from '@/services/pay';
import type { PayChannelId } from './pay-channels';

export type Diagnosis = ReturnType<typeof useAlipayDiagnosis>;

/** The payload of the last order and what was found out about the last order string. */
export function useAlipayDiagnosis() {
  const [payload, setPayload] = useState<unknown>();
  const [diagnostic, setDiagnostic] = useState<AlipayDiagnostic>();

  // The result is returned as well as stored, because the state shows it only from the next render
  // on.
  function diagnose(source: unknown, rawOrderString?: string): AlipayDiagnostic {
    const found = diagnoseAlipayOrderString(source, { rawOrderString });
    setDiagnostic(found);
    return found;
  }

  function takePayload(created: unknown, channel: PayChannelId) {
    setPayload(created);
    // Another channel clears the old diagnosis, which would otherwise stand beside a payload it
    // does not belong to.
    if (channel === 'ali') diagnose(created);
    else setDiagnostic(undefined);
  }

  return { payload, diagnostic, diagnose, takePayload };
}
