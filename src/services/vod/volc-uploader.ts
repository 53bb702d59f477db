/*
 * Uploads a video in three steps: a signed call asks for an address, the file goes to the storage
 * named there, and a second signed call commits it. The method upload() runs them in order and
 * keeps the address once the file has arrived, so a retry on the same instance only commits. An
 * instance therefore belongs to one file: once that is stored, the fileUri of a later call is not
 * read. Failures reach the caller as an UploadError that names a step.
 */
import { getErrorText } from '@/core/http';
import { settings } from '@/core/settings';
import { releaseBytes, toArray } from '@/platform/files';
import { LateError, sendRequest } from '@/platform/send-request';
import { type Fields, parseFields, toFields, toText } from '@/services/api/fields';
import type { VodStsToken } from '@/services/api/vod';
import { uriToBlob } from '@/services/uploads';
import { buildAuthorization, toQueryText } from './build-authorization';
import { crc32Hex } from './crc32';
import { findUploadTarget, toUploadAddress, type UploadAddress } from './upload-address';
import { UploadError } from './upload-error';

const VERSION = '2022-01-01';
const LONGEST_STANDSTILL_MS = 120_000;
const CALL_TIMEOUT_MS = 15_000;
const CHECK_NETWORK = '请检查网络后重试';

interface UploadCallbacks {
  onApply?: (address: UploadAddress) => void;
  /** Gets the share of the file that has left, and 1 once the storage has answered. */
  onTosUpload?: (fraction: number) => void;
  onCommit?: (data: Fields) => void;
  onError?: (error: UploadError) => void;
}

export interface VodUploadResult {
  vid: string;
  mid: string;
  /** Empty when the service made no picture of the video. */
  coverUrl: string;
  tosKey?: string;
}

/** Brings one video to the video service: asks for a place, puts the file there, and says so. */
export class VolcUploader {
  /** Where the file lies that the service hasn't taken over yet. */
  private storedAt?: UploadAddress;

  constructor(
    private readonly stsToken: VodStsToken,
    private readonly callbacks: UploadCallbacks = {},
  ) {}

  /** Whether only the service's last word is missing, and these keys can still ask for it. */
  get isStored(): boolean {
    // An expiry that can't be parsed gives NaN, which makes the comparison false: the upload then
    // counts as not stored, and sendVideo starts over with new keys.
    return this.storedAt !== undefined && Date.now() < Date.parse(this.stsToken.ExpiredTime);
  }

  /** Another call for the same file goes on where the last one has ended. */
  async upload(fileUri: string): Promise<VodUploadResult> {
    try {
      const address = this.storedAt ?? (await this.applyUpload());
      if (!this.storedAt) await this.uploadToTos(address, fileUri);
      // Set before the commit, so that a failed commit leaves it in place and the next call skips
      // the first two steps. A failed transfer never gets here, and the next call asks for a new
      // address.
      this.storedAt = address;
      const data = await this.commitUpload(address);
      return {
        vid: toText(data.Vid),
        mid: toText(data.Mid),
        coverUrl: toText(data.PosterUri),
        tosKey: address.StoreInfos[0]?.StoreUri,
      };
    } catch (failure) {
      const error =
        failure instanceof UploadError
          ? failure
          : new UploadError(getErrorText(failure, CHECK_NETWORK), 'apply');
      this.callbacks.onError?.(error);
      throw error;
    }
  }

  private async applyUpload(): Promise<UploadAddress> {
    const { data, text } = await this.call('apply', 'ApplyUploadInfo', {
      FileName: `publish/video_${Date.now()}`,
      FileExtension: '.mp4',
    });
    if (!data.UploadAddress) {
      const message = 'ApplyUploadInfo 响应缺少 UploadAddress';
      throw new UploadError(message, 'apply', undefined, text);
    }
    const address = toUploadAddress(data.UploadAddress);
    this.callbacks.onApply?.(address);
    return address;
  }

  private async uploadToTos(address: UploadAddress, fileUri: string): Promise<void> {
    const target = findUploadTarget(address);
    if (!target) {
      throw new UploadError('UploadAddress 缺少必要字段 (UploadHosts / StoreInfos)', 'tos');
    }
    const file = await uriToBlob(fileUri).catch((error: unknown) => {
      throw new UploadError(`读取文件失败: ${getErrorText(error, '请重新选择视频')}`, 'tos');
    });
    try {
      // The second handler catches only a failed read. An error thrown by crc32Hex itself would
      // pass it by and be wrapped in upload().
      const checksum = await toArray(file).then(crc32Hex, () => {
        throw new UploadError('文件转 ArrayBuffer 失败: blobToArrayBuffer failed', 'tos');
      });
      // The address's own headers come last, so they win over these two where the names are
      // spelled alike.
      const headers = {
        'Content-Type': 'application/octet-stream',
        'content-crc32': checksum,
        ...target.headers,
      };
      await this.putFile(target.url, file, headers);
    } finally {
      // Runs after a failed transfer too; a retry reads the file again from its uri.
      releaseBytes(file);
    }
  }

  private async putFile(url: string, bytes: Blob, headers: Record<string, string>) {
    const { status, isDone, text } = await sendRequest({
      method: 'POST',
      url,
      headers,
      body: bytes,
      stalledMs: LONGEST_STANDSTILL_MS,
      // A share of 1 is held back here, because the storage may still refuse the file after its
      // last byte has left.
      onProgress: (share) => share < 1 && this.callbacks.onTosUpload?.(share),
    }).catch((error: unknown) => {
      // The 120s in the text repeats LONGEST_STANDSTILL_MS, so the two have to change together.
      const isLate = error instanceof LateError;
      const message = isLate ? 'TOS 上传超时（120s）' : `TOS 上传网络错误: ${CHECK_NETWORK}`;
      throw new UploadError(message, 'tos');
    });
    this.callbacks.onTosUpload?.(1);
    if (!isDone) throw new UploadError(`TOS 上传失败 (${status}): ${text}`, 'tos', status, text);
  }

  private async commitUpload({ SessionKey, StoreInfos }: UploadAddress): Promise<Fields> {
    // The file went to one place, but the commit names every store, by position: the first gives
    // StoreInfos[0].StoreUri and StoreInfos[0].Auth.
    const stores = StoreInfos.flatMap(({ StoreUri, Auth }, index) => [
      [`StoreInfos[${index}].StoreUri`, StoreUri],
      [`StoreInfos[${index}].Auth`, Auth],
    ]);
    const query = { SessionKey, ...Object.fromEntries(stores) };
    const { data, text } = await this.call('commit', 'CommitUploadInfo', query);
    if (!data.Vid) {
      throw new UploadError('CommitUploadInfo 响应缺少 Vid', 'commit', undefined, text);
    }
    this.callbacks.onCommit?.(data);
    return data;
  }

  /** A signed call of the service. Gives the answer's data, and the answer as it came. */
  private async call(
    step: 'apply' | 'commit',
    Action: string,
    parameters: Record<string, string>,
  ): Promise<{ data: Fields; text: string }> {
    const { AccessKeyId, SecretAccessKey, SessionToken, spaceName } = this.stsToken;
    const query = { Action, Version: VERSION, SpaceName: spaceName, ...parameters };
    const credentials = {
      accessKeyId: AccessKeyId,
      secretAccessKey: SecretAccessKey,
      sessionToken: SessionToken,
    };
    // The same query goes into the address and the signature. Its order may differ, since
    // buildAuthorization sorts its own copy. A method, path or body added to this call must be
    // passed there too, where the defaults are GET, / and an empty text.
    const answer = await sendRequest({
      url: `${settings.vodServiceUrl}/?${toQueryText(Object.entries(query))}`,
      headers: buildAuthorization(credentials, { query }),
      timeout: CALL_TIMEOUT_MS,
    }).catch(() => {
      throw new UploadError(`网络请求失败: ${CHECK_NETWORK}`, step);
    });
    const { status, isDone, text } = answer;
    const fields = parseFields(text);
    // Comes before the check for unreadable text, so that a refusal without a readable body still
    // reports its status, as in ApplyUploadInfo 失败 (502).
    if (!isDone) {
      const { Error: fault } = toFields(fields?.ResponseMetadata);
      const message = toText(toFields(fault).Message) || `${Action} 失败 (${status})`;
      throw new UploadError(message, step, status, text);
    }
    if (!fields) throw new UploadError(`${Action} 响应解析失败`, step);
    return { data: toFields(toFields(fields.Result).Data), text };
  }
}
