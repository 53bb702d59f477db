/*
 * Passes alerts on to the system, which draws them itself, and offers the same names as the
 * browser's entry, so callers needn't know where they run.
 */
import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { type AlertButton, type AlertOptions, CONFIRM_BUTTON } from './alert-button';

export type { AlertButton } from './alert-button';

export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [],
  { cancelable = false }: AlertOptions = {},
) {
  Alert.alert(title, message, buttons.length > 0 ? buttons : [CONFIRM_BUTTON], { cancelable });
}

/** The system draws the alerts of a phone. */
export function AlertHost(_props: { children?: ReactNode }) {
  return null;
}
