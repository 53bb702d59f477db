import { ApiError, getErrorMessage, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { runOnceFor } from '@/hooks/run-once-for';
import { type MallAppointmentRequest, submitMallAppointment } from '@/services/api/appointment';
import type { AppointmentEntries } from './appointment-form';

type Visit = Pick<MallAppointmentRequest, 'appointmentType' | 'merchantId' | 'productId'>;

/**
 * Sends what an `AppointmentModal` has asked, and tells how it went. Fails when it did, so that the
 * form stays open, and while one for the same goods is under way, also from a page that was left.
 */
export async function bookVisit(visit: Visit, entries: AppointmentEntries) {
  const id = `visit ${visit.merchantId} ${visit.productId}`;
  if (!(await runOnceFor(id, () => send(visit, entries)))) throw new Error('Under way already');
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
  return true;
}
