/*
 * Opens the shared merchant list for farm supply shops.
 */
import { MerchantShopListPage } from './merchant-shop-list-page';

export const FarmResourcePage = () => <MerchantShopListPage kind="agri" />;
