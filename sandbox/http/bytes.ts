/*
 * Sends bytes held in memory, whole with 200 or as one range with 206.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

/** The whole file, or the part that was asked for: iPhones play no video without that. */
export function sendBytes(
  request: IncomingMessage,
  response: ServerResponse,
  type: string,
  bytes: Buffer,
) {
  response.setHeader('Content-Type', type).setHeader('Accept-Ranges', 'bytes');
  const [, from, to] = request.headers.range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  // A header with several ranges does not match the pattern and gets the whole file.
  if (!from && !to) {
    return response.writeHead(200, { 'Content-Length': bytes.length }).end(bytes);
  }

  const last = bytes.length - 1;
  // Of 1000 bytes, `bytes=-200` gives 800 to 999, and `bytes=900-5000` is cut to 900 to 999.
  const start = from ? Number(from) : Math.max(0, bytes.length - Number(to));
  const end = from && to ? Math.min(Number(to), last) : last;
  if (start > end) {
    return response.writeHead(416, { 'Content-Range': `bytes */${bytes.length}` }).end();
  }
  const headers = {
    'Content-Length': end + 1 - start,
    'Content-Range': `bytes ${start}-${end}/${bytes.length}`,
  };
  return response.writeHead(206, headers).end(bytes.subarray(start, end + 1));
}
