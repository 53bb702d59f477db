/**
 * The bytes behind an address, local ones included, or nothing when the answer is a refusal. Phones
 * keep them outside the script's memory; their `fetch` would copy them through it.
 */
export function readFile(uri: string): Promise<Blob | undefined> {
  return new Promise((resolve, reject) => {
    const loader = new XMLHttpRequest();
    loader.open('GET', uri);
    loader.responseType = 'blob';
    loader.onload = () => {
      const isRead = loader.status >= 200 && loader.status < 300;
      resolve(isRead ? loader.response : undefined);
    };
    loader.onerror = () => reject(new Error('The file can not be read'));
    loader.send();
  });
}

/** Frees the bytes at once; phones would keep them until the script's own memory is cleaned up. */
export function releaseBytes(bytes: Blob): void {
  if ('close' in bytes && typeof bytes.close === 'function') bytes.close();
}

/** Brings the bytes into the script's memory. Phones know no shorter way. */
export function toArray(bytes: Blob): Promise<Uint8Array> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(new Uint8Array(reader.result as ArrayBuffer));
    reader.onerror = () => reject(reader.error);
    reader.readAsArrayBuffer(bytes);
  });
}
