/*
 * Lets the user edit their nickname in a ConfirmModal and sends it to the server. `save` runs
 * through `run`, so a second press during a save starts nothing, and `renameOnce` gets `isKnown`
 * to find out whether a call without an answer arrived after all.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getErrorText } from '@/core/http';
import { getAccount } from '@/core/storage';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { updateNickname } from '@/services/api/profile';
import { changeUserInfo } from '@/session';
import { TextField } from '@/ui/form/text-field';
import { ConfirmModal, type ConfirmModalHandle } from './confirm-modal';
import { isKnown } from './is-known';

interface NicknameDialogProps {
  nickname: string;
  onChanged: () => void;
  onClosed: () => void;
}

export function NicknameDialog({ nickname, onChanged, onClosed }: NicknameDialogProps) {
  const modal = useRef<ConfirmModalHandle>(null);
  const [text, setText] = useState(nickname);
  const { busy, run } = useSingleRun();
  const renameOnce = useOneTimeCall();
  const close = () => modal.current?.close();

  async function save() {
    // A name of blanks alone ends here, with the dialog still open and no message.
    const name = text.trim();
    if (!name) return;
    // Read before the first await, so that a role change during the save can't turn it to another
    // account.
    const account = getAccount();
    try {
      await renameOnce(
        () => changeUserInfo(() => updateNickname(name, account), account),
        () => isKnown({ nickname: name }, account),
      );
      // A rejection skips both calls, so a refused name stays in the field to be corrected.
      onChanged();
      close();
    } catch (error) {
      showAlert('修改失败', getErrorText(error, '请稍后重试'));
    }
  }

  return (
    <ConfirmModal
      left={{ title: '取消', onPress: close }}
      onClosed={onClosed}
      ref={modal}
      right={{ title: '确认', onPress: () => run(save), busy }}
      title="修改昵称"
    >
      <TextField
        autoFocus
        label="昵称"
        onChangeText={setText}
        placeholder="请输入昵称"
        style={styles.field}
        value={text}
      />
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({ field: { textAlign: 'center' } });
