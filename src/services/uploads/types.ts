import type { AppRole } from '@/core/storage';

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

export interface UploadOptions {
  /** Hold the loading overlay open until the whole batch is done. */
  showLoading?: boolean;
  loadingText?: string;
  /** Gets the share of finished files after each one. */
  onProgress?: (share: number) => void;
  /** Most files on their way at once. */
  concurrency?: number;
  role?: AppRole;
  /** Limit of each file's request in milliseconds. */
  timeout?: number;
  /** First segment of the object keys; direct uploads only. */
  keyPrefix?: string;
}
