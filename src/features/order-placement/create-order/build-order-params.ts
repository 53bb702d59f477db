import { type CreateOrderParams, validateCreateOrderParams } from '@/services/api/drone-order';
import type { CreateOrderFormState } from './order-form-state';

/** Gives what the create call takes, or the first thing that keeps the order, as a sentence to show. */
export function buildOrderParams(
  form: CreateOrderFormState,
  channel: CreateOrderParams['channel'],
  kaId: string,
): CreateOrderParams | string {
  const { timeResult, operationData } = form;
  if (!timeResult) return '请选择作业时间';
  const hasBid = form.pricingMode === 'user' && form.userPrice !== '';
  const amount = hasBid ? toFen(form.userPrice) : undefined;
  if (amount === null) return '请输入有效的出价金额';

  const params: CreateOrderParams = {
    addressId: form.addressId,
    serviceItemId: form.serviceItemId,
    channel,
    kaId: filled(kaId),
    userSignature: form.userSignature,
    appointmentType: timeResult.appointmentType,
    fixedTime: timeResult.fixedTime ?? '',
    startTime: timeResult.startTime ?? '',
    endTime: timeResult.endTime ?? '',
    pilotId: filled(form.flyerId),
    customSpecsSnap: form.selectedSpecs,
    accompanying: toFlag(operationData?.groundCrew),
    meal: toFlag(operationData?.meal),
    stay: toFlag(operationData?.accommodation),
    remark: filled(operationData?.description),
    workSceneImages: filled(operationData?.sceneImages),
    staySceneImages: filled(operationData?.accommodationImages),
    amount,
  };
  return validateCreateOrderParams(params) ?? params;
}

/** Nothing else may stand beside the number: "2.5万" or "100-200" is no bid of its first digits. */
const YUAN = /^\s*(\d+\.?\d*|\.\d+)\s*元?\s*$/;

/** Null when the text is no sum of yuan, or nothing to pay with. */
function toFen(text: string): string | null {
  const fen = Math.round(Number(YUAN.exec(text)?.[1]) * 100);
  // A large number would write itself as "1e+25".
  return Number.isFinite(fen) && fen > 0 ? BigInt(fen).toString() : null;
}

/** What has no value stays out of the request. */
function filled<Value extends string | string[]>(value?: Value): Value | undefined {
  return value?.length ? value : undefined;
}

function toFlag(answer?: boolean | null): 0 | 1 | undefined {
  if (answer == null) return undefined;
  return answer ? 1 : 0;
}
