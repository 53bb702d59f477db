/*
 * Takes the app's analytics calls and sends them to a service over HTTP. Sign-ins, pages, events
 * and errors go through `report`, which doesn't wait for the answer, gathers the calls of one step
 * in one request and sends them again after a failure.
 */
import { exitApp } from '@/platform/app-exit';
import { getDeviceBrand } from '@/platform/device';
import { report } from './reports';
import { callAnalyticsService } from './transport';

const CHANNEL = 'official';

interface UmengAnalyticsModule {
  CHANNEL: string;
  init(): Promise<void>;
  signIn(accountId: string, provider: string): void;
  signOut(): void;
  enterPage(page: string): void;
  leavePage(page: string): void;
  sendEvent(eventId: string): void;
  sendEventLabel(eventId: string, label: string): void;
  sendEventData(eventId: string, data: Record<string, string>): void;
  sendEventCounter(eventId: string, data: Record<string, string>, counter: number): void;
  /** Not every version of the kit has it. */
  sendError?(text: string): void;
  getDeviceInfo(): Promise<{ brand: string }>;
  getUserAgent(): Promise<string>;
  getPhoneNumber(): Promise<string>;
  exitApp(): void;
}

export const RNTUmengAnalytics: UmengAnalyticsModule = {
  CHANNEL,
  // Goes to the service directly, so the promise rejects when the call fails, and nothing here
  // tries it again.
  init: () => callAnalyticsService('start', { channel: CHANNEL }),
  signIn: (accountId, provider) => report('signIn', { accountId, provider }),
  signOut: () => report('signOut'),
  enterPage: (page) => report('enterPage', { page }),
  leavePage: (page) => report('leavePage', { page }),
  // The four event calls share one kind and differ only in the details that come along.
  sendEvent: (eventId) => report('event', { eventId }),
  sendEventLabel: (eventId, label) => report('event', { eventId, label }),
  // The data stays under a key of its own, where its names can't overwrite the report's `kind` or
  // `time`.
  sendEventData: (eventId, data) => report('event', { eventId, data }),
  sendEventCounter: (eventId, data, counter) => report('event', { eventId, data, counter }),
  sendError: (text) => report('error', { text }),
  getDeviceInfo: async () => ({ brand: getDeviceBrand() }),
  getUserAgent: async () => navigator.userAgent ?? '',
  // The system tells it only with a permission that this app never asks for.
  getPhoneNumber: async () => '',
  exitApp,
};
