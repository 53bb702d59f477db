export {
  DEFAULT_LOADING_TEXT,
  type LoadingEntry,
  type LoadingHandle,
  type LoadingSnapshot,
  type LoadingVariant,
  loading,
} from './loading-store';
export {
  onRequestLoadingEnd,
  onRequestLoadingStart,
  type RequestLoadingConfig,
  resetRequestLoading,
  shouldShowRequestLoading,
} from './request-loading';
