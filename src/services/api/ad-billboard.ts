import { request } from '@/core/http';

interface AdBillboardApplication {
  name: string;
  phone: string;
  /** Where printed matter goes. */
  address?: string;
  /** The kind of partner in their own words, such as a farm supply store. */
  role: string;
}

/** Applies for putting up billboards as a partner. */
export function saveAdBillboard(data: AdBillboardApplication): Promise<unknown> {
  return request('/api/v1/adBillboard/save', {
    method: 'POST',
    data,
    loadingText: '提交中...',
  });
}
