import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { toast } from '@/core/toast';

/** Leads to another order of the same product. */
export function buyAgain(productId: string, productType = ''): void {
  if (productId) {
    openPage({ pathname: MALL_ROUTES.orderConfirm.path, params: { productId, productType } });
  } else {
    toast.info('暂时无法再次下单');
  }
}
