import type { CloseToolbox } from '../chat-state-fields';

interface MessageToolboxProps {
  isVisible: boolean;
  /** 0 while a picker lies over the open sheet. */
  opacity: 0 | 1;
  closeToolbox: CloseToolbox;
}

export function MessageToolbox(_props: MessageToolboxProps) {
  return null;
}
