/** The system's own question about notifications. */
export interface NotificationRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';
