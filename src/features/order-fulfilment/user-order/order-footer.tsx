/*
 * Turns the order's state and handlers into the actions of the footer bar, passing only the inset
 * through.
 */
import { FooterBar } from '@/ui/order-page/footer-bar';
import { type FooterButtonOptions, getFooterButtons } from './footer-buttons';

interface OrderFooterProps extends FooterButtonOptions {
  bottomInset: number;
}

export function OrderFooter({ bottomInset, ...options }: OrderFooterProps) {
  return <FooterBar actions={getFooterButtons(options)} bottomInset={bottomInset} />;
}
