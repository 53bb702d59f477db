import type { Account, AppRole } from '@/core/storage';

export interface UploadAsset {
  /** Address of a local file, or a data address with base64 content. */
  uri: string;
  fileName?: string;
  mimeType?: string;
}

export interface UploadResult {
  /** The object's key after a direct upload; the server's address of the file otherwise. */
  url: string;
  key?: string;
}

/** Gets the share of the bytes that have arrived. */
export type OnProgress = (share: number) => void;

export interface UploadOptions {
  /** Hold the loading overlay open until the whole batch is done. */
  showLoading?: boolean;
  loadingText?: string;
  onProgress?: OnProgress;
  /** Most files on their way at once. */
  concurrency?: number;
  role?: AppRole;
  /** In whose name the files go up, in place of a role. */
  account?: Account;
  /** How many milliseconds each file's request may stand still. */
  timeout?: number;
  /** First segment of the object keys; direct uploads only. */
  keyPrefix?: string;
}
