import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNewest } from '@/hooks/use-newest';
import { useSingleRun } from '@/hooks/use-single-run';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { type AppointmentEntries, AppointmentForm } from './appointment-form';

interface AppointmentModalProps {
  /** Each opening starts with an empty form. */
  ref: Ref<SmartModalHandle>;
  storeName: string;
  /** Tells the person how it went, and fails when the form is to stay open. */
  onSubmit: (entries: AppointmentEntries) => Promise<unknown>;
}

/** Asks who wants to visit a shop. What was sent goes on when the form is closed or opened anew. */
export function AppointmentModal({ ref, storeName, onSubmit }: AppointmentModalProps) {
  const modal = useRef<SmartModalHandle>(null);
  const [form, setForm] = useState(0);
  const newestForm = useNewest(form);
  const sentForm = useRef(0);
  const { busy, run } = useSingleRun();
  const close = () => modal.current?.close();

  useImperativeHandle(ref, () => ({
    open() {
      setForm((last) => last + 1);
      modal.current?.open();
    },
    close,
  }));

  const submit = (entries: AppointmentEntries) =>
    run(async () => {
      // It can still be pressed while it closes.
      if (sentForm.current === form) return;
      const isSent = await onSubmit(entries).then(
        () => true,
        () => false,
      );
      if (!isSent) return;
      sentForm.current = form;
      if (newestForm.current === form) close();
    });

  return (
    <SmartModal
      label="预约信息"
      onMaskPress={Keyboard.dismiss}
      onRequestClose={withoutKeyboard(close)}
      ref={modal}
    >
      <AppointmentForm
        key={form}
        onClose={close}
        onSubmit={submit}
        sending={busy}
        storeName={storeName}
      />
    </SmartModal>
  );
}
