import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { ComingScreen } from '@/features/app-shell/coming-screen';

export default function RealNameAuth() {
  return <ComingScreen title={PROFILE_ROUTES.realNameAuth.title} />;
}
