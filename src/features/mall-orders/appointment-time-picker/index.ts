export type { AppointmentResult } from './appointment-result';
export {
  AppointmentTimePicker,
  type AppointmentTimePickerHandle,
} from './appointment-time-picker';
