export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether the back action or a touch outside closes the alert without pressing a button. */
  cancelable?: boolean;
}

/** What an alert without buttons of its own offers. */
export const CONFIRM_BUTTON: AlertButton = { text: '确定' };
