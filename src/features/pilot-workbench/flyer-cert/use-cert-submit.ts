/*
 * Checks and sends the certification form. `submit` turns the form into a request, has
 * `findMistake` look for what is missing, and sends only if nothing is. A mistake or an error ends
 * in a toast, and `onSent` isn't called.
 */
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSingleRun } from '@/hooks/use-single-run';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  AuditStatus,
  type PilotAuditSubmitParams,
  pilotAuditSubmit,
  pilotPreCheck,
  validateAuditSubmitParams,
} from '@/services/api/pilot-audit';
import { pilotModel } from '@/session';
import { type CertFormState, toAuditParams } from './cert-form-state';
import { countQuotes } from './use-quote-count';

interface CertSubmitOptions {
  form: CertFormState;
  quoteCount?: number;
  onSent: (params: PilotAuditSubmitParams) => void;
}

export function useCertSubmit({ form, quoteCount, onSent }: CertSubmitOptions) {
  const { busy: submitting, run } = useSingleRun();
  const sendOnce = useOneTimeCall();

  // Gives the first problem as a text to show, or null. The order decides which one is named when
  // there are several. If `countQuotes` fails, the error passes through to the `catch` in
  // `submit`.
  async function findMistake(params: PilotAuditSubmitParams): Promise<string | null> {
    if (!pilotModel.realPerson) return '请先完成实名认证，再提交飞手认证';
    // The last count may have failed, or be older than the first template.
    if (!(quoteCount || (await countQuotes()))) return '请先添加至少一条作业报价';
    if (!form.agreed) return '请先阅读并同意《飞手入驻协议》';
    if (!params.droneType) return '请选择无人机机型';
    return validateAuditSubmitParams(params);
  }

  const submit = () =>
    run(async () => {
      const params = toAuditParams(form);
      try {
        const mistake = await findMistake(params);
        if (mistake) {
          toast.info(mistake);
          return;
        }
        await sendOnce(() => pilotAuditSubmit(params), isInReview);
      } catch (error) {
        toast.error('提交失败', getErrorText(error, '请稍后重试'));
        return;
      }
      // Reached only after a successful sending, as both other ways out return above; a refused
      // form is therefore not counted.
      trackEventData(AnalyticsEvent.MyFlyerCertSubmit, { cert_type: String(params.droneType) });
      onSent(params);
    });

  return { submitting, submit };
}

/**
 * Asks the server whether an application is pending. `submit` hands this to `sendOnce` beside the
 * request itself.
 */
async function isInReview(): Promise<boolean> {
  return (await pilotPreCheck()).auditStatus === AuditStatus.PENDING;
}
