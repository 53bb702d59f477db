/*
 * Keeps the alerts in the order in which they were shown and offers the first one as the open one.
 * Showing and closing put a new array in place of the old one and then tell the listeners, who ask
 * for the open alert again.
 */
import { Listeners } from '@/platform/listeners';
import { type AlertButton, type AlertOptions, CONFIRM_BUTTON } from './alert-button';

export interface QueuedAlert {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
  cancelable: boolean;
}

let queue: QueuedAlert[] = [];
let lastId = 0;
const listeners = new Listeners();

export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [],
  { cancelable = false }: AlertOptions = {},
) {
  lastId += 1;
  const offered = buttons.length > 0 ? buttons : [CONFIRM_BUTTON];
  changeQueue([...queue, { id: lastId, title, message, buttons: offered, cancelable }]);
}

/** Closes the alert, then does what the pressed button says. A second press finds it closed. */
export function closeAlert(alert: QueuedAlert, pressed?: AlertButton) {
  if (!queue.includes(alert)) return;
  // Comes before the button's action: even one that throws leaves the alert closed.
  changeQueue(queue.filter((other) => other !== alert));
  pressed?.onPress?.();
}

export function getOpenAlert(): QueuedAlert | undefined {
  return queue[0];
}

export const subscribeToAlerts = listeners.subscribe;

function changeQueue(next: QueuedAlert[]) {
  queue = next;
  listeners.tell();
}
