import { relay } from './relay';
import { RelayRefusal } from './relay-connection';

/** Long uploads are welcome, but not one that stands still. */
const STALLED_MS = 20_000;

/** Gives the address that the file has for everybody. */
export async function uploadFile(bytes: Blob, name: string, type: string): Promise<string> {
  const { uploadUrl, url } = await relay.call('createUpload', { name });
  await put(uploadUrl, type, bytes);
  return url;
}

function put(url: string, type: string, bytes: Blob) {
  return new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const waitAgain = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), STALLED_MS);
    };
    request.upload.onprogress = waitAgain;
    request.onloadend = () => {
      clearTimeout(timer);
      const { status } = request;
      if (status >= 200 && status < 300) resolve();
      else if (status >= 400 && status < 500) {
        reject(new RelayRefusal('The service takes no such file'));
      } else reject(new Error('The upload was cut off, or the service is out of order'));
    };
    request.open('PUT', url);
    if (type) request.setRequestHeader('Content-Type', type);
    waitAgain();
    request.send(bytes);
  });
}
