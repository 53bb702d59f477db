import { settings } from '@/core/settings';

const TIMEOUT_MS = 10_000;

/** Registers the device under the token that it has already, or gets it a first one. */
export async function registerDevice(appKey: string, deviceToken?: string): Promise<string> {
  const response = await call('register', { appKey, deviceToken });
  const { data } = await response.json();
  return data.deviceToken;
}

export async function changeAlias(
  change: 'set' | 'remove',
  alias: { deviceToken: string | undefined; alias: string; type: string },
): Promise<void> {
  await call(`alias/${change}`, alias);
}

/** An answer that never ends by itself: each of its lines is an event. */
export function openEvents(deviceToken: string): Promise<Response> {
  return call(`events/${deviceToken}`);
}

/** Hands over each line of an answer as it arrives; completes when the answer ends. */
export async function readLines(response: Response, onLine: (line: string) => void) {
  const reader = response.body?.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  for (;;) {
    const chunk = await reader?.read();
    if (!chunk || chunk.done) return;
    const lines = (unfinished + decoder.decode(chunk.value, { stream: true })).split('\n');
    unfinished = lines.pop() ?? '';
    lines.forEach(onLine);
  }
}

async function call(path: string, content?: object): Promise<Response> {
  // Only the wait for an answer has a limit, because the events' answer stays open.
  const unanswered = new AbortController();
  const timer = setTimeout(() => unanswered.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(`${settings.pushServiceUrl}/${path}`, {
      method: content ? 'POST' : 'GET',
      body: content && JSON.stringify(content),
      signal: unanswered.signal,
    });
    if (!response.ok) throw new Error(`Push service answered ${response.status}`);
    return response;
  } finally {
    clearTimeout(timer);
  }
}
