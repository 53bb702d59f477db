/** The day that a pilot's new bill shows, by the phone's calendar. */
export function formatBillDialogDate(date = new Date()): string {
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('.');
}
