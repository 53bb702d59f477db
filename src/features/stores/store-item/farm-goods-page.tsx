/*
 * Shows a shop's item as farm goods unless the address names another kind.
 */
import { StoreItemDetailPage } from './store-item-detail-page';

export const FarmGoodsPage = () => <StoreItemDetailPage defaultItemType="agricultural" />;
