import { isPassingTrouble, isRefusal } from '@/core/http';
import type { Account } from '@/core/storage';
import { fetchVodUploadStsToken } from '@/services/api/vod';
import type { OnProgress } from '@/services/uploads';
import { createUploadOnce, nameFile } from '@/services/uploads/upload-once';
import { type VodUploadResult, VolcUploader } from './volc-uploader';

const uploadOnce = createUploadOnce<VodUploadResult>();
/** By account and file. The file is there, and only the service's last word is missing. */
const unconfirmed = new Map<string, VolcUploader>();

/** Brings a video to the video service, and nothing of it twice. */
export function uploadVideo(uri: string, account: Account, onProgress: OnProgress) {
  const send = (tell: OnProgress) => sendVideo(uri, account, tell);
  return uploadOnce({ account, uri, send, onProgress });
}

async function sendVideo(uri: string, account: Account, onProgress: OnProgress) {
  const name = nameFile(account, uri);
  const earlier = unconfirmed.get(name);
  unconfirmed.delete(name);
  if (earlier?.isStored) {
    onProgress(1);
    try {
      return await finish(earlier, uri, name);
    } catch (error) {
      // The service has lost the file, or has already taken it over without our hearing of it.
      if (!isFinal(error)) throw error;
    }
  }
  const keys = await fetchVodUploadStsToken(account);
  return finish(new VolcUploader(keys, { onTosUpload: onProgress }), uri, name);
}

async function finish(uploader: VolcUploader, uri: string, name: string) {
  try {
    return await uploader.upload(uri);
  } catch (error) {
    if (uploader.isStored && !isFinal(error)) unconfirmed.set(name, uploader);
    throw error;
  }
}

const isFinal = (error: unknown) => isRefusal(error) && !isPassingTrouble(error);
