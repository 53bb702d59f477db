/*
 * Keeps the app key from `init` for `start`, which sets the device's connection going without
 * waiting for it. Alias changes go straight to the push service.
 */
import { getDeviceToken, keepDeviceConnected } from './device-line';
import { addListener } from './push-events';
import { changeAlias } from './transport';

export type { NotificationData, PushEvents } from './push-events';

interface PushOptions {
  appKey: string;
  channel: string;
  [option: string]: string | boolean;
}

let appKey = '';

/** The result of the registration, and every notification, arrive as events. */
export const UmengPush = {
  addListener,

  async init(options: PushOptions): Promise<void> {
    if (!options.appKey) throw new Error('Push needs an app key');
    appKey = options.appKey;
  },

  async start(): Promise<void> {
    if (!appKey) throw new Error('Push was not initialised');
    keepDeviceConnected(appKey);
  },

  // The token is read at each call; before the first registration it is undefined, and JSON leaves
  // it out.
  setAlias: (alias: string, type: string) =>
    changeAlias('set', { deviceToken: getDeviceToken(), alias, type }),
  removeAlias: (alias: string, type: string) =>
    changeAlias('remove', { deviceToken: getDeviceToken(), alias, type }),
};
