/** Mounted by the composer; `mentionText` opens it. */
export function Mention() {
  return null;
}
