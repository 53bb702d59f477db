/*
 * Shows the shared coming-soon screen under this page's title.
 */
import { ComingScreen } from '@/ui/coming-screen';

export function FlyerCertPage() {
  return <ComingScreen title="飞手认证" />;
}
