/*
 * Compares crc32Hex with Node's own zlib for empty, one-byte and multi-byte text.
 */
import { crc32 } from 'node:zlib';
import { crc32Hex } from './crc32';

test.each(['', 'a', '视频'.repeat(1000)])('agrees with zlib', (text) => {
  const bytes = Buffer.from(text);
  expect(crc32Hex(bytes)).toBe(crc32(bytes).toString(16).padStart(8, '0'));
});
