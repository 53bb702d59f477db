import { useRef } from 'react';
import { isValidNumericId } from '@/core/http';
import { toast } from '@/core/toast';
import type { SmartModalHandle } from '@/ui/smart-modal';
import type { AppointmentEntries } from './appointment-form';
import { bookVisit, type Visit } from './book-visit';

/** Opens an `AppointmentModal` and books what it asks, as soon as shop and product are known. */
export function useVisit(visit: Visit) {
  const form = useRef<SmartModalHandle>(null);

  function isKnown() {
    const known = isValidNumericId(visit.merchantId) && isValidNumericId(visit.productId);
    if (!known) toast.error('预约信息加载中，请稍后再试');
    return known;
  }

  async function book(entries: AppointmentEntries) {
    // A pull that ends below the open form may have taken the product away.
    if (!isKnown()) throw new Error('No shop to visit');
    await bookVisit(visit, entries);
  }

  return { form, book, open: () => isKnown() && form.current?.open() };
}
