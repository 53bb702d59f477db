import { ComingScreen } from '@/ui/coming-screen';

export function JobQuoteAddPage() {
  return <ComingScreen title="新增报价模板" />;
}
