import { ComingScreen } from '@/ui/coming-screen';

export function FeedbackPage() {
  return <ComingScreen title="意见反馈" />;
}
