import { ApiError } from '@/core/http';
import { toFormFile } from '@/platform/files';
import { isFields } from '@/services/api/fields';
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

/** The server names a stored file in several ways. */
export function normalizeUploadResult(answer: unknown, baseUrl?: string): UploadResult {
  if (typeof answer === 'string' && answer) return { url: answer };
  if (isFields(answer)) {
    const url = answer.url ?? answer.fullUrl ?? answer.fileUrl;
    const key = answer.key ?? answer.path ?? answer.filePath;
    const hasKey = typeof key === 'string' && key !== '';
    if (typeof url === 'string' && url) return hasKey ? { url, key } : { url };
    if (hasKey && baseUrl) return { url: buildCosObjectUrl(baseUrl, key), key };
  }
  throw new ApiError(0, '上传响应格式异常', answer);
}
