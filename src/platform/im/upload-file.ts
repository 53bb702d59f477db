import { sendRequest } from '@/platform/send-request';
import { relay } from './relay';
import { RelayRefusal } from './relay-connection';

const STALLED_MS = 20_000;

let running = 0;

/** It can fill the line, and then even a text takes long. */
export const isUploading = () => running > 0;

/** Gives the address that the file has for everybody. The patience is for the service's first answer. */
export async function uploadFile(
  bytes: Blob,
  name: string,
  type: string,
  patience?: number,
): Promise<string> {
  const { uploadUrl, url } = await relay.call('createUpload', { name }, patience);
  running += 1;
  const { status, isDone } = await sendRequest({
    method: 'PUT',
    url: uploadUrl,
    headers: type ? { 'Content-Type': type } : {},
    body: bytes,
    stalledMs: STALLED_MS,
  }).finally(() => {
    running -= 1;
  });
  if (status >= 400 && status < 500) throw new RelayRefusal('The service takes no such file');
  if (!isDone) throw new Error('The service is out of order');
  return url;
}
