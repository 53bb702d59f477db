import { callAnalyticsService } from './transport';

interface Report {
  kind: string;
  time: number;
  [detail: string]: unknown;
}

const MOST_WAITING = 200;
const PAUSE_AFTER_FAILURE_MS = 60_000;

let waiting: Report[] = [];
let sendPlanned = false;

/** Sends together what one step of the app reports, and keeps it while the service is away. */
export function report(kind: string, details: object = {}) {
  waiting.push({ kind, time: Date.now(), ...details });
  if (sendPlanned) return;
  sendPlanned = true;
  queueMicrotask(sendWaiting);
}

async function sendWaiting() {
  const reports = waiting;
  waiting = [];
  sendPlanned = false;
  try {
    await callAnalyticsService('reports', { reports });
  } catch {
    waiting = [...reports, ...waiting].slice(-MOST_WAITING);
    sendPlanned = true;
    setTimeout(sendWaiting, PAUSE_AFTER_FAILURE_MS);
  }
}
