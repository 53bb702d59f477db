/*
 * Builds the form that carries one file to the backend, and turns the backend's differing answers
 * into one `UploadResult`.
 */
import { ApiError } from '@/core/http';
import { toFormFile } from '@/platform/files';
import type { StoredFile } from '@/services/api/cos';
import { buildCosObjectUrl } from './cos-object';
import { resolveFileName, resolveMimeType } from './file-type';
import type { UploadAsset, UploadResult } from './types';

export async function buildUploadFormData(asset: UploadAsset): Promise<FormData> {
  const name = resolveFileName(asset);
  const type = resolveMimeType(asset.uri, name, asset.mimeType);
  const form = new FormData();
  form.append('file', await toFormFile({ uri: asset.uri, name, type }));
  return form;
}

export function normalizeUploadResult(answer: StoredFile, baseUrl?: string): UploadResult {
  const file = typeof answer === 'string' ? { url: answer } : answer;
  // `??` passes over null and undefined only, so an empty `url` is taken as it is and then counts
  // as no address.
  const url = file.url ?? file.fullUrl ?? file.fileUrl;
  const key = file.key ?? file.path ?? file.filePath;
  if (url) return key ? { url, key } : { url };
  // A key alone is enough only if the caller gives a base address.
  if (key && baseUrl) return { url: buildCosObjectUrl(baseUrl, key), key };
  throw new ApiError(0, '上传响应格式异常', answer);
}
