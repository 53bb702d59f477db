/*
 * Takes a free-text reason in a dialog and hands it to the caller trimmed. The button and the
 * keyboard's submit key both run confirm, so the same rules hold for either way in. Closing is
 * left to the caller: confirming doesn't call onClose, which lets a failed request keep the dialog
 * open for another try.
 */
import { useState } from 'react';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { TextField } from '@/ui/form/text-field';

interface ReasonInputDialogProps {
  title?: string;
  onClose: () => void;
  /** Gets it without the blanks around it. */
  onConfirm: (reason: string) => void;
}

const ASK = '请输入原因';

export function ReasonInputDialog({ title = ASK, onClose, onConfirm }: ReasonInputDialogProps) {
  const [text, setText] = useState('');

  function confirm() {
    const reason = text.trim();
    // Blanks alone trim to '' and stop here, so no caller gets an empty reason.
    if (!reason) return;
    // Once this has rendered, another press finds an empty field and sends nothing.
    setText('');
    onConfirm(reason);
  }

  return (
    <DialogWindow label={title} onClose={onClose}>
      <DialogCard
        outlined
        primary={{ title: '确认', onPress: confirm }}
        secondary={{ title: '取消', onPress: onClose }}
        title={title}
      >
        <TextField
          label="原因"
          maxLength={200}
          onChangeText={setText}
          onSubmitEditing={confirm}
          placeholder={ASK}
          returnKeyType="done"
          value={text}
        />
      </DialogCard>
    </DialogWindow>
  );
}
