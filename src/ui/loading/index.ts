export { DEFAULT_LOADING_TEXT } from '@/core/loading';
export { FullLoading } from './full-loading';
export { InlineLoading } from './inline-loading';
export { useLoading, useLoadingState } from './loading-context';
export { LoadingProvider } from './loading-provider';
export { LoadingVeil } from './loading-veil';
export { PageLoading } from './page-loading';
export { SectionLoading } from './section-loading';
