/*
 * Opens the shared merchant list for flight schools.
 */
import { MerchantShopListPage } from './merchant-shop-list-page';

export const PilotSchoolPage = () => <MerchantShopListPage kind="flight_school" />;
