/*
 * Declares the handle and the props of an appointment picker; the component itself renders nothing
 * and reads none of its props.
 */
import type { Ref } from 'react';
import type { AppointmentResult } from './appointment-result';

export interface AppointmentTimePickerHandle {
  open(): void;
  close(): void;
}

interface AppointmentTimePickerProps {
  ref?: Ref<AppointmentTimePickerHandle>;
  title?: string;
  onConfirm?: (result: AppointmentResult) => void;
}

export function AppointmentTimePicker(_props: AppointmentTimePickerProps) {
  return null;
}
