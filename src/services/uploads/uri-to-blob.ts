/*
 * Reads the bytes of a local file or of a base64 data address; the latter is first written to a
 * temporary file, which is deleted afterwards.
 */
import { ApiError } from '@/core/http';
import { takeUnusedMillisecond } from '@/core/unused-millisecond';
import { cacheFile, deleteFile, readFile, writeBase64 } from '@/platform/files';

/**
 * The parts are type, base64 mark and content. Further parameters, such as a charset, don't match.
 */
const DATA_URI = /^data:([^;,]*)(;base64)?,([\s\S]*)$/;
const EXTENSIONS = new Map([
  ['image/jpeg', 'jpg'],
  ['image/webp', 'webp'],
  ['image/gif', 'gif'],
]);

/** The bytes of a file. Give them to `releaseBytes` when they are done with. */
export function uriToBlob(uri: string): Promise<Blob> {
  return uri.startsWith('data:') ? readDataUri(uri) : read(uri, '读取本地图片失败');
}

/** Phones build bytes from a file only. */
async function readDataUri(uri: string): Promise<Blob> {
  const match = uri.match(DATA_URI);
  if (!match) throw new ApiError(0, '无效的 data URI 格式');
  const [, type, isBase64, content] = match;
  if (!isBase64) throw new ApiError(0, '暂不支持非 base64 编码的 data URI');

  const extension = EXTENSIONS.get(type) ?? 'png';
  let file = cacheFile(`upload_${takeUnusedMillisecond()}.${extension}`);
  try {
    // The written file may have another address, and that is the one to read and delete.
    file = await writeBase64(file, content.replace(/\s/g, ''));
    // `await` keeps the file until it has been read.
    return await read(file, '读取临时签名文件失败');
  } finally {
    await deleteFile(file);
  }
}

async function read(uri: string, failure: string): Promise<Blob> {
  const bytes = await readFile(uri);
  if (!bytes) throw new ApiError(0, failure);
  return bytes;
}
