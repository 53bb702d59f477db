import { ComingScreen } from '@/ui/coming-screen';

export function JobQuoteEditPage() {
  return <ComingScreen title="编辑报价模板" />;
}
