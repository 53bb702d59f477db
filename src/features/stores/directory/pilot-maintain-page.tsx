/*
 * Opens the shared merchant list for repair shops.
 */
import { MerchantShopListPage } from './merchant-shop-list-page';

export const PilotMaintainPage = () => <MerchantShopListPage kind="repair" />;
