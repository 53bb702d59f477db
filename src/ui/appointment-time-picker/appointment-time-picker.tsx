/*
 * Owns the choice and the modal around the sheet. The ref's `open` clears the choice before it
 * shows the modal, the sheet replaces the choice with each press, and confirming turns it into a
 * result for the caller and closes.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import type { AppointmentResult } from './appointment-result';
import { AppointmentSheet } from './appointment-sheet';
import { calcMinDate, type DayChoice, toAppointmentResult } from './day-choice';

interface AppointmentTimePickerProps {
  ref?: Ref<SmartModalHandle>;
  title?: string;
  onConfirm?: (result: AppointmentResult) => void;
}

const NOTHING_CHOSEN: DayChoice = { mode: 'point', start: '', end: '' };

/** A sheet to pick a day or a range of days. */
export function AppointmentTimePicker(props: AppointmentTimePickerProps) {
  const { ref, title = '请选择时间', onConfirm } = props;
  const modal = useRef<SmartModalHandle>(null);
  const [choice, setChoice] = useState(NOTHING_CHOSEN);
  // Worked out once, at the first drawing, and kept over later openings; the sheet itself makes up
  // for days that have passed since.
  const [minDate] = useState(calcMinDate);
  const close = () => modal.current?.close();

  useImperativeHandle(ref, () => ({
    open() {
      setChoice(NOTHING_CHOSEN);
      modal.current?.open();
    },
    close,
  }));

  function confirm() {
    // Relies on the sheet's button being blocked until both ends are set.
    onConfirm?.(toAppointmentResult(choice));
    close();
  }

  return (
    <SmartModal label={title} mode="bottom" ref={modal}>
      <AppointmentSheet
        choice={choice}
        minDate={minDate}
        onChange={setChoice}
        onClose={close}
        onConfirm={confirm}
        title={title}
      />
    </SmartModal>
  );
}
