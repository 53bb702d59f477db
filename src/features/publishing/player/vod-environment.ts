import { settings } from '@/core/settings';
import { initEnvironment } from '@/platform/video-kit';

let initialised: Promise<void> | undefined;

/** Whoever comes while it runs waits for the same; after a failure the next one tries again. */
export function ensureVodEnvInitialized(): Promise<void> {
  initialised ??= initEnvironment({ serviceUrl: settings.vodServiceUrl }).catch((error) => {
    initialised = undefined;
    throw error;
  });
  return initialised;
}
