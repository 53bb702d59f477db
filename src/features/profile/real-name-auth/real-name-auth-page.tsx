import { ComingScreen } from '@/ui/coming-screen';

export function RealNameAuthPage() {
  return <ComingScreen title="实名认证" />;
}
