/** An uploaded file. */
export interface StoredObject {
  type: string;
  bytes: Buffer;
}

/** What the backend gives out for an upload. */
export interface StorageKeys {
  tmpSecretId: string;
  tmpSecretKey: string;
  sessionToken: string;
  /** In seconds. */
  expiredTime: number;
}
