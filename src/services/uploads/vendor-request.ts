import axios from 'axios';

interface VendorRequest {
  url: string;
  headers: Record<string, string>;
}

const TIMEOUT_MS = 15_000;

/**
 * Asks a service of another company: none of the app's headers go there. Gives every answer, whatever
 * its status, as its text.
 */
export async function vendorRequest({ url, headers }: VendorRequest) {
  const { status, data: text } = await axios.get<string>(url, {
    headers,
    timeout: TIMEOUT_MS,
    // Without any, the headers would lose the type, which is signed.
    data: null,
    transformRequest: [],
    // An answer in digits would become a number.
    transformResponse: [],
    validateStatus: null,
  });
  return { status, isDone: status >= 200 && status < 300, text };
}
