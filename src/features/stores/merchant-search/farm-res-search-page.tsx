/*
 * Opens the shared merchant search for farm supply shops.
 */
import { MerchantSearchPage } from './merchant-search-page';

export const FarmResSearchPage = () => <MerchantSearchPage kind="agri" />;
