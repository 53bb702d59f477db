/** Ids are bigints here and leave as bare digits of 16 and more, as the real backend sends them. */
export function toJson(value: unknown, indent: number): string {
  const mark = (_key: string, member: unknown) =>
    typeof member === 'bigint' ? `\u0000${member}` : member;
  const marked = JSON.stringify(value, mark, indent);
  return marked.replace(/"\\u0000(\d+)"/g, '$1');
}
