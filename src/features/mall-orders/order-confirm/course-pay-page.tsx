/*
 * Confirms a purchase with school as the fallback product type.
 */
import { OrderConfirmPage } from './order-confirm-page';

export const CoursePayPage = () => <OrderConfirmPage defaultProductType="school" />;
