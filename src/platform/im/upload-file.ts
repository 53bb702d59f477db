import { sendBytes } from '@/platform/send-bytes';
import { relay } from './relay';
import { RelayRefusal } from './relay-connection';

const STALLED_MS = 20_000;

/** Gives the address that the file has for everybody. */
export async function uploadFile(bytes: Blob, name: string, type: string): Promise<string> {
  const { uploadUrl, url } = await relay.call('createUpload', { name });
  const { status } = await sendBytes({
    method: 'PUT',
    url: uploadUrl,
    headers: type ? { 'Content-Type': type } : {},
    bytes,
    stalledMs: STALLED_MS,
  });
  if (status >= 400 && status < 500) throw new RelayRefusal('The service takes no such file');
  if (status < 200 || status >= 300) throw new Error('The service is out of order');
  return url;
}
