import { listOf, optional, recordOf, toFields, toText } from '@/services/api/fields';

const toStoreInfo = recordOf({
  /** The object's path on the storage node, and what allows to put it there. */
  StoreUri: toText,
  Auth: toText,
});

/** Where the video service takes a file. */
export const toUploadAddress = recordOf({
  /** Given back once the file is there. */
  SessionKey: toText,
  StoreInfos: listOf(toStoreInfo),
  UploadHosts: listOf(toText),
  UploadHeader: listOf(recordOf({ Key: toText, Value: toText })),
  /** A complete address, which counts before the others. */
  VpcTosUploadAddress: optional(recordOf({ PutUrl: toText, PutUrlHeaders: toHeaders })),
});

export type UploadAddress = ReturnType<typeof toUploadAddress>;

function toHeaders(value: unknown): Record<string, string> {
  const headers = Object.entries(toFields(value));
  return Object.fromEntries(headers.map(([name, content]) => [name, toText(content)]));
}

interface UploadTarget {
  url: string;
  headers: Record<string, string>;
}

/** Gives nothing when the address lacks something. */
export function findUploadTarget(address: UploadAddress): UploadTarget | undefined {
  const { VpcTosUploadAddress: whole, UploadHosts, StoreInfos, UploadHeader } = address;
  if (whole?.PutUrl) return { url: whole.PutUrl, headers: whole.PutUrlHeaders };
  const [host] = UploadHosts;
  const [store] = StoreInfos;
  if (!host || !store?.StoreUri || !store.Auth) return undefined;
  const more = UploadHeader.map(({ Key, Value }) => [Key, Value]);
  return {
    url: `https://${host}/${store.StoreUri}`,
    headers: { Authorization: store.Auth, ...Object.fromEntries(more) },
  };
}
