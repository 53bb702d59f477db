import { request } from '@/core/http';
import { type Fields, toFields } from './fields';

interface AdBillboardApplication {
  name: string;
  phone: string;
  /** Where printed matter goes. */
  address?: string;
  /** The kind of partner in their own words, such as a farm supply store. */
  role: string;
}

/** Applies for putting up billboards as a partner. */
export async function saveAdBillboard(data: AdBillboardApplication): Promise<Fields> {
  const answer = await request('/api/v1/adBillboard/save', {
    method: 'POST',
    data,
    loadingText: '提交中...',
  });
  return toFields(answer);
}
