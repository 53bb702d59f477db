import { ComingScreen } from '@/ui/coming-screen';

export function ContentReportPage() {
  return <ComingScreen title="举报" />;
}
