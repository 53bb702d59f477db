import { getServiceUrl } from './environment';
import type { VideoSource } from './sources';

const TIMEOUT_MS = 10_000;

/** They stay good while the app runs, unlike the tokens for which the service gives them. */
const addresses = new Map<string, Promise<string>>();

/** Asks the service once for each video, and again only after a failure. */
export function findAddress({ key, place }: VideoSource): Promise<string> {
  if ('url' in place) return Promise.resolve(place.url);
  const known = addresses.get(key);
  if (known) return known;
  const address = askForAddress(place);
  addresses.set(key, address);
  address.catch(() => addresses.delete(key));
  return address;
}

async function askForAddress(place: { vid: string; playAuthToken: string }): Promise<string> {
  // Every later player of the video would wait for the same lost answer.
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(`${getServiceUrl()}/vod/play`, {
      method: 'POST',
      body: JSON.stringify(place),
      signal: waiting.signal,
    });
    if (!response.ok) throw new RefusedVideo(response.status);
    const { url } = await response.json();
    return url;
  } finally {
    clearTimeout(timer);
  }
}

/** The service gives no address for this token. */
export class RefusedVideo extends Error {
  constructor(readonly status: number) {
    super(`The video service answered ${status}`);
  }
}

/** For one that doesn't work any more. */
export function forgetAddress({ key }: VideoSource): void {
  addresses.delete(key);
}
