/** Nobody tells on phones, but whoever comes back to the app often has another network by then. */
export { onForeground as onNetworkReturn } from '@/platform/foreground';
