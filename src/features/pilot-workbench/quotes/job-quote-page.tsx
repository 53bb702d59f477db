import { ComingScreen } from '@/ui/coming-screen';

export function JobQuotePage() {
  return <ComingScreen title="作业报价" />;
}
