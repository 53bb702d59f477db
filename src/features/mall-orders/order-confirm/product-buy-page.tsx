/*
 * Shows the order confirmation page with agricultural goods as its default type.
 */
import { OrderConfirmPage } from './order-confirm-page';

export const ProductBuyPage = () => <OrderConfirmPage defaultProductType="agricultural" />;
