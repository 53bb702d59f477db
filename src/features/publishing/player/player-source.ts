import { createDirectUrlSource, createVidSource } from '@/platform/video-kit';

export type VodPlayerSource =
  | { mode: 'url'; url: string; cacheKey: string }
  | { mode: 'vid'; vid: string; playAuthToken: string };

export const toVideoSource = (source: VodPlayerSource) =>
  source.mode === 'url' ? createDirectUrlSource(source) : createVidSource(source);
