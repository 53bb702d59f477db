import axios, { isAxiosError } from 'axios';

interface VendorRequest {
  method: 'GET' | 'POST' | 'PUT';
  url: string;
  headers: Record<string, string>;
  data?: Blob;
  timeout?: number;
}

/**
 * Calls a service of another company: none of the app's headers go there. Gives every answer, whatever
 * its status, as its text.
 */
export async function vendorRequest({ data, ...request }: VendorRequest) {
  const answer = await axios.request<string>({
    ...request,
    // Without any, the headers would lose the type, which may be signed.
    data: data ?? null,
    transitional: { clarifyTimeoutError: true },
    // The bytes of phones would be taken for a record, and an answer in digits for a number.
    transformRequest: [],
    transformResponse: [],
    validateStatus: null,
  });
  const { status } = answer;
  return { status, isDone: status >= 200 && status < 300, text: answer.data };
}

/** Whether a call failed because no answer came in time. */
export const isTimeout = (error: unknown) => isAxiosError(error) && error.code === 'ETIMEDOUT';
