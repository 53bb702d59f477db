import { ApiError, getErrorMessage, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { type MallAppointmentRequest, submitMallAppointment } from '@/services/api/appointment';
import type { AppointmentEntries } from './appointment-form';

export type Visit = Pick<MallAppointmentRequest, 'appointmentType' | 'merchantId' | 'productId'>;

/** By visit and entries. */
const underWay = new Map<string, Promise<void>>();

/**
 * Sends what an `AppointmentModal` has asked, and tells how it went. Fails when it did, so that the
 * form stays open. Whoever has left the page meanwhile, and sends the same again, waits for the first.
 */
export function bookVisit(visit: Visit, entries: AppointmentEntries): Promise<void> {
  const id = JSON.stringify([visit, entries]);
  const sending = underWay.get(id) ?? send(visit, entries).finally(() => underWay.delete(id));
  underWay.set(id, sending);
  return sending;
}

async function send(visit: Visit, { contactName, gender, phone }: AppointmentEntries) {
  try {
    await submitMallAppointment({
      ...visit,
      contactName,
      contactGender: gender === 'male' ? 1 : 2,
      contactPhone: phone,
    });
  } catch (error) {
    // Any other error was found before it was sent.
    const isSent = error instanceof ApiError || error instanceof SyntaxError;
    if (isSent && !isRefusal(error)) {
      tellFailure(error, '预约失败', '预约可能已经提交，请先留意门店的消息或来电');
    } else toast.error('预约失败', getErrorMessage(error));
    throw error;
  }
  toast.success('预约成功', '门店将尽快与您联系');
}
