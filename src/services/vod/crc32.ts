/** The checksum that zlib computes, in eight hex digits. */
export function crc32Hex(bytes: Uint8Array): string {
  const table = Uint32Array.from({ length: 256 }, (_, byte) => {
    let value = byte;
    for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1;
    return value;
  });
  // Starting from zero, leading zero bytes would leave the checksum unchanged.
  let checksum = 0xffffffff;
  for (const byte of bytes) checksum = (checksum >>> 8) ^ table[(checksum ^ byte) & 0xff];
  // XOR gives a signed number; the shift makes it unsigned before it is printed.
  return ((checksum ^ 0xffffffff) >>> 0).toString(16).padStart(8, '0');
}
