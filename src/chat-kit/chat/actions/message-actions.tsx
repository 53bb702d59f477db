import type { MessageModel } from '@/platform/im';

/** The bubble's place in the window. */
export interface MessagePosition {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface MessageActionsProps {
  visible: boolean;
  message: MessageModel;
  messagePosition: MessagePosition | undefined;
  onCloseMessageAction: () => void;
}

export function MessageActions(_props: MessageActionsProps) {
  return null;
}
