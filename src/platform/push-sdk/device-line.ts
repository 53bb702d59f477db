import { settings } from '@/core/settings';
import { openStore } from '@/platform/store';
import { emit } from './push-events';
import { openEvents, readLines, registerDevice } from './transport';

const TOKEN_KEY = 'device_token';
const FIRST_PAUSE_MS = 5_000;
const LONGEST_PAUSE_MS = 300_000;

const store = openStore('hyyt-push', settings.storeKey);
let connecting = false;
let resultKnown = false;
let pause = FIRST_PAUSE_MS;

export const getDeviceToken = () => store.getString(TOKEN_KEY);

/** Registers the device and keeps its line to the push service open for the rest of the run. */
export function keepDeviceConnected(appKey: string) {
  if (connecting) return;
  connecting = true;
  connect(appKey);
}

async function connect(appKey: string) {
  try {
    const deviceToken = await registerDevice(appKey, getDeviceToken());
    store.set(TOKEN_KEY, deviceToken);
    const events = await openEvents(deviceToken);
    resultKnown = true;
    pause = FIRST_PAUSE_MS;
    emit('register', { deviceToken });
    await readLines(events, takeEvent);
  } catch (error) {
    // The app hears of a first failure only; a later success reaches it as a registration.
    if (!resultKnown) emit('registerFailure', { errorCode: 'failed', errorDesc: String(error) });
    resultKnown = true;
  }
  setTimeout(connect, pause, appKey);
  pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
}

function takeEvent(line: string) {
  const { event, data } = JSON.parse(line);
  emit(event, data);
}
