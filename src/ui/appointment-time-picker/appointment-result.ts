/** A chosen day or range of days, each written as year-month-day. */
export interface AppointmentResult {
  /** As it is shown. */
  display: string;
  /** The day, or the first one. */
  date: string;
  /** Both days, joined by "~"; empty for one day. */
  timeRange: string;
  appointmentType: 'fixed' | 'interval';
  /** The day with a time, for one day. */
  fixedTime?: string;
  /** The two days of a range. */
  startTime?: string;
  endTime?: string;
}
