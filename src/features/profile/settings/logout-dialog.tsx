/*
 * Asks whether to log out, and hands the logout to ConfirmModal as the next step of its `close`.
 * That step runs as the dialog unmounts, hence also when the whole page goes; cancelling passes no
 * step.
 */
import { useRef } from 'react';
import { Text } from 'react-native';
import { ConfirmModal, type ConfirmModalHandle } from './confirm-modal';
import { dialogStyles } from './dialog-styles';

interface LogoutDialogProps {
  /** Comes once the dialog is gone, also when the page is left meanwhile. */
  onConfirmed: () => void;
  onClosed: () => void;
}

export function LogoutDialog({ onConfirmed, onClosed }: LogoutDialogProps) {
  const modal = useRef<ConfirmModalHandle>(null);
  return (
    <ConfirmModal
      left={{ title: '取消', onPress: () => modal.current?.close() }}
      onClosed={onClosed}
      ref={modal}
      right={{ title: '确认', onPress: () => modal.current?.close(onConfirmed) }}
      title="提示"
    >
      <Text style={dialogStyles.text}>是否确认退出登录？</Text>
    </ConfirmModal>
  );
}
