import { useRef } from 'react';
import { Text } from 'react-native';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { ConfirmModal } from './confirm-modal';
import { dialogStyles } from './dialog-styles';

interface LogoutDialogProps {
  /** Comes once the dialog is gone, also when the page is left meanwhile. */
  onConfirmed: () => void;
  onClosed: () => void;
}

export function LogoutDialog({ onConfirmed, onClosed }: LogoutDialogProps) {
  const modal = useRef<SmartModalHandle>(null);
  const confirmed = useRef(false);

  function confirm() {
    confirmed.current = true;
    modal.current?.close();
  }

  function finish() {
    onClosed();
    // Later than its window is taken away: iOS opens no other one before.
    if (confirmed.current) setTimeout(onConfirmed);
  }

  return (
    <ConfirmModal
      left={{ title: '取消', onPress: () => modal.current?.close() }}
      onClosed={finish}
      ref={modal}
      right={{ title: '确认', onPress: confirm }}
      title="提示"
    >
      <Text style={dialogStyles.text}>是否确认退出登录？</Text>
    </ConfirmModal>
  );
}
