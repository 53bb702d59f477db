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

/** A timer that is so late was held up with the whole script, such as in the background of a phone. */
const HELD_UP_MS = 1000;

/** Sends a file. Gives every answer, whatever its status. */
export function sendBytes({ method, url, headers, bytes, stalledMs, onProgress }: ByteRequest) {
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const waitAgain = () => {
      clearTimeout(timer);
      const endsAt = Date.now() + stalledMs;
      timer = setTimeout(() => {
        // What has moved meanwhile is told only now.
        if (Date.now() > endsAt + HELD_UP_MS) return waitAgain();
        reject(new StalledError('The request stands still'));
        request.abort();
      }, stalledMs);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      waitAgain();
      if (total > 0) onProgress?.(loaded / total);
    };
    request.onloadend = () => {
      clearTimeout(timer);
      if (request.status > 0) resolve({ status: request.status, text: request.responseText });
      else reject(new Error('The request was cut off'));
    };
    request.open(method, url);
    // Else Firefox reads an empty answer as XML, and logs that as an error.
    request.responseType = 'text';
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    waitAgain();
    request.send(bytes);
  });
}
