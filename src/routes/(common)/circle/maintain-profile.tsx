/*
 * Names `StoreDetailPage` of the group `stores` for the lazy screen helper.
 */
import { lazyScreen } from '@/features/app-shell/lazy-screens/lazy-screen';

export default lazyScreen('stores', 'StoreDetailPage');
