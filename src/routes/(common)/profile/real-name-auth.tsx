/*
 * Shows the coming screen under the title from the route table.
 */
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { ComingScreen } from '@/ui/coming-screen';

export default function RealNameAuth() {
  return <ComingScreen title={PROFILE_ROUTES.realNameAuth.title} />;
}
