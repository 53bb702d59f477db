/*
 * Opens the shared merchant search for repair shops.
 */
import { MerchantSearchPage } from './merchant-search-page';

export const MaintainSearchPage = () => <MerchantSearchPage kind="repair" />;
