/*
 * Asks for confirmation and then cancels the account of one role. A failure shows an alert and
 * leaves the dialog open for another try. After a success the other role's session is ended and
 * the parent is told through onCancelled, but both only while the session that started the call is
 * still the current one.
 */
import { useRef } from 'react';
import { Text } from 'react-native';
import { getErrorText } from '@/core/http';
import { type AppRole, getSessionEpoch } from '@/core/storage';
import { toast } from '@/core/toast';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { cancelAccount, isAccountGone } from '@/services/api/login';
import { endOtherRoleOf } from '@/session';
import { ConfirmModal, type ConfirmModalHandle } from './confirm-modal';
import { dialogStyles } from './dialog-styles';

interface CancellationDialogProps {
  role: AppRole;
  onCancelled: () => void;
  onClosed: () => void;
}

/** Its answers stand the other way round than elsewhere: the left one destroys the account. */
export function CancellationDialog({ role, onCancelled, onClosed }: CancellationDialogProps) {
  const modal = useRef<ConfirmModalHandle>(null);
  const { busy, run } = useSingleRun();
  const cancelOnce = useOneTimeCall();

  async function cancel() {
    // Taken before the call, to be compared after it: if it was 5 and is 6 by then, the session
    // has changed and must be left alone.
    const epoch = getSessionEpoch(role);
    try {
      // Gets the cancelling call together with a check of whether the account is gone.
      await cancelOnce(
        () => cancelAccount(role),
        () => isAccountGone(role),
      );
    } catch (error) {
      showAlert('注销失败', getErrorText(error, '注销失败，请稍后重试'));
      return;
    }
    toast.success('账户已注销');
    // Somebody else may log in meanwhile.
    const isStillHere = () => getSessionEpoch(role) === epoch;
    if (isStillHere()) endOtherRoleOf(role);
    // Asks again, because closing the dialog takes time in which the session may change.
    const leave = () => {
      if (isStillHere()) onCancelled();
    };
    // The dialog may have been closed while the call ran.
    if (modal.current) modal.current.close(leave);
    else leave();
  }

  return (
    <ConfirmModal
      left={{ title: '继续注销', onPress: () => run(cancel), busy }}
      onClosed={onClosed}
      ref={modal}
      right={{ title: '取消', onPress: () => modal.current?.close() }}
      title="注销账户"
    >
      <Text style={dialogStyles.text}>{'注销后账户数据将无法恢复，\n确认继续？'}</Text>
    </ConfirmModal>
  );
}
