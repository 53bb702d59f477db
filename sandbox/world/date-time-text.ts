/** The form in which the backend writes every time, on Chinese clocks. */
export function dateTimeText(date: Date): string {
  return date.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' });
}
