/** When the work is to be done: on one day or within several. What doesn't apply is empty. */
export interface Appointment {
  appointmentType: 'fixed' | 'interval';
  fixedTime: string;
  startTime: string;
  endTime: string;
}

export const onDay = (fixedTime: string): Appointment => ({
  appointmentType: 'fixed',
  fixedTime,
  startTime: '',
  endTime: '',
});

export const withinDays = (firstDay: string, lastDay: string): Appointment => ({
  appointmentType: 'interval',
  fixedTime: '',
  startTime: `${firstDay} 00:00:00`,
  endTime: `${lastDay} 00:00:00`,
});
