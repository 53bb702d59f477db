/*
 * Ties a request to one entry of the loading overlay. The start hook writes the id of the entry
 * into the request's own metadata, and the end hook needs that same metadata object to find and
 * close it.
 */
import { type LoadingVariant, loading } from './loading-store';

export interface RequestLoadingConfig {
  /** Hold the loading overlay open during the call; texts without it show nothing. */
  showLoading?: boolean;
  loadingText?: string;
  loadingVariant?: LoadingVariant;
  metadata?: { loadingId?: string };
}

export function shouldShowRequestLoading(config: RequestLoadingConfig): boolean {
  return config.showLoading === true;
}

export function onRequestLoadingStart(config: RequestLoadingConfig): void {
  const { metadata } = config;
  // Without metadata the id would have no place, and the entry could not be closed by the end
  // hook. An id that is already there means that the entry is still open.
  if (!shouldShowRequestLoading(config) || !metadata || metadata.loadingId) return;
  metadata.loadingId = loading.start({
    loadingText: config.loadingText,
    variant: config.loadingVariant,
  }).id;
}

export function onRequestLoadingEnd(config?: RequestLoadingConfig): void {
  const metadata = config?.metadata;
  if (!metadata?.loadingId) return;
  loading.finish(metadata.loadingId);
  delete metadata.loadingId;
}

/**
 * Closes every open entry, also those that no request has opened.
 */
export function resetRequestLoading(): void {
  loading.dismissAll();
}
