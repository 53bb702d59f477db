/** Ids are bigints here and leave as bare digits of 16 and more, as the real backend sends them. */
export function toJson(value: unknown): string {
  const marked = JSON.stringify(value, (_key, member) =>
    typeof member === 'bigint' ? `\u0000${member}` : member,
  );
  return marked.replace(/"\\u0000(\d+)"/g, '$1');
}
