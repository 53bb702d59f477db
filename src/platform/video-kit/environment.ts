import { prepareVideos } from '@/platform/video-engine';

interface Environment {
  /** The video service's base address. */
  serviceUrl: string;
}

let environment: Environment | undefined;

/** Has to succeed before anything else of the kit is used. */
export async function initEnvironment(settings: Environment): Promise<void> {
  await prepareVideos();
  environment = settings;
}

export function getServiceUrl(): string {
  if (!environment) throw new Error('The video kit is not initialised');
  return environment.serviceUrl;
}
