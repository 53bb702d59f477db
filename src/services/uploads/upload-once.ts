import type { Account } from '@/core/storage';
import type { OnProgress } from './types';

interface Upload<Result> {
  result: Promise<Result>;
  share: number;
  listeners: Set<OnProgress>;
}

interface SentFile<Result> {
  account: Account;
  uri: string;
  send: (onProgress: OnProgress) => Promise<Result>;
  onProgress: OnProgress;
}

/** Nobody has a part in what another account has sent. */
export const nameFile = ({ role, sessionEpoch }: Account, uri: string) =>
  `${role} ${sessionEpoch} ${uri}`;

/** Far more than one form holds. */
const MOST_UPLOADS = 100;
/** All bytes may have left long before the other side has them. */
const UNCONFIRMED_SHARE = 0.99;

/**
 * Gives a function that sends a file unless it is there already or on its way: another try then sends
 * only what is missing.
 */
export function createUploadOnce<Result>() {
  const uploads = new Map<string | symbol, Upload<Result>>();

  function start(name: string | symbol, send: SentFile<Result>['send']): Upload<Result> {
    const progress = { share: 0, listeners: new Set<OnProgress>() };
    const tell = (share: number) => {
      progress.share = share;
      for (const listener of progress.listeners) listener(share);
    };
    const result = send((share) => tell(Math.min(share, UNCONFIRMED_SHARE)));
    const upload = Object.assign(progress, { result });
    uploads.set(name, upload);
    result.then(
      () => tell(1),
      () => uploads.delete(name),
    );
    const [oldest] = uploads.keys();
    if (uploads.size > MOST_UPLOADS) uploads.delete(oldest);
    return upload;
  }

  function follow({ result, share, listeners }: Upload<Result>, onProgress: OnProgress) {
    listeners.add(onProgress);
    onProgress(share);
    return result;
  }

  return async ({ account, uri, send, onProgress }: SentFile<Result>): Promise<Result> => {
    // A drawing brings its own content, and two equal ones are still two signatures.
    const isDrawing = uri.startsWith('data:');
    const name = isDrawing ? Symbol() : nameFile(account, uri);
    const earlier = uploads.get(name);
    if (earlier) {
      try {
        return await follow(earlier, onProgress);
      } catch {
        // It hung on a line that is gone, while this try may have a new one.
      }
    }
    return follow(uploads.get(name) ?? start(name, send), onProgress);
  };
}
