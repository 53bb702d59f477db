/*
 * Chooses between the pages of a new and a used machine by the address's `source`, and hands both
 * values on. A missing id becomes an empty one.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { isSecondHandSource } from '@/features/mall/product-source';
import { NewMachinePage } from './new-machine-page';
import { UsedMachinePage } from './used-machine-page';

export function ProductDetailPage() {
  const { productId = '', source } = useRouteParams<'/mall/product-detail'>();
  const Page = isSecondHandSource(source) ? UsedMachinePage : NewMachinePage;
  return <Page productId={productId} source={source} />;
}
