/*
 * Binds `MerchantSearchPage` to `flight_school`, leaving a page without props.
 */
import { MerchantSearchPage } from './merchant-search-page';

export const SchoolSearchPage = () => <MerchantSearchPage kind="flight_school" />;
