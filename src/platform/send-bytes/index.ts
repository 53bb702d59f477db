import { watchStandstill } from './watch-standstill';

interface ByteRequest {
  method: 'POST' | 'PUT';
  url: string;
  headers: Record<string, string>;
  bytes: Blob;
  /** A slow line takes long, so only one that stands still ends the request. */
  stalledMs: number;
  /** Gets the share of the bytes that have left. */
  onProgress?: (share: number) => void;
}

/** The request stood still for too long. */
export class StalledError extends Error {}

/** Sends a file. Gives every answer, whatever its status. */
export function sendBytes({ method, url, headers, bytes, stalledMs, onProgress }: ByteRequest) {
  return new Promise<{ status: number; isDone: boolean; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    // Else Firefox reads an empty answer as XML, and logs that as an error.
    request.responseType = 'text';
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    const { tellMove, end } = watchStandstill(stalledMs, () => {
      reject(new StalledError('The request stands still'));
      request.abort();
    });
    request.upload.onprogress = ({ loaded, total }) => {
      tellMove();
      if (total > 0) onProgress?.(loaded / total);
    };
    request.onloadend = () => {
      end();
      const { status, responseText: text } = request;
      if (status > 0) resolve({ status, isDone: status >= 200 && status < 300, text });
      else reject(new Error('The request was cut off'));
    };
    request.send(bytes);
  });
}
