/** What a notification carries for the app. */
export type NotificationData = Record<string, unknown>;

export interface PushEvents {
  register: { deviceToken?: string; error?: string; custom?: NotificationData };
  registerFailure: { errorCode: string; errorDesc: string };
  /** A notification that the system showed, or that the user tapped. */
  remoteNotification: { clicked: boolean; presented: boolean; custom?: NotificationData };
  /** Data for the app alone, which the system doesn't show. */
  message: { custom?: NotificationData };
}

type Listeners = { [Name in keyof PushEvents]: ((event: PushEvents[Name]) => void)[] };

const listeners: Listeners = {
  register: [],
  registerFailure: [],
  remoteNotification: [],
  message: [],
};

export function addListener<Name extends keyof PushEvents>(
  name: Name,
  listener: (event: PushEvents[Name]) => void,
) {
  listeners[name].push(listener);
}

export function emit<Name extends keyof PushEvents>(name: Name, event: PushEvents[Name]) {
  // A listener that fails must not break the line that brought the event.
  for (const listener of listeners[name]) queueMicrotask(() => listener(event));
}
