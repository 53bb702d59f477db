/**
 * What a toast carries from its sender to the registered handler.
 */
export enum ToastVariant {
  Default = 'hyToastDefault',
  Accent = 'hyToastAccent',
}

export interface ToastMessage {
  title: string;
  message?: string;
  variant: ToastVariant;
  /** Milliseconds. */
  duration: number;
}
