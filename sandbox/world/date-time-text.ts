/** The form in which the backend writes every time, on Chinese clocks. */
export function dateTimeText(date: Date): string {
  return date.toLocaleString('sv-SE', { timeZone: 'Asia/Shanghai' });
}

/** "2026-03-08" */
export const dayText = (date: Date) => dateTimeText(date).slice(0, 'yyyy-mm-dd'.length);
