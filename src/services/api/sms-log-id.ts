import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { settings } from '@/core/settings';

/** The server checks this digest before it sends a code. */
export function computeSmsLogId(mobile: string): string {
  return bytesToHex(md5(utf8ToBytes(mobile + settings.smsLogSalt)));
}
