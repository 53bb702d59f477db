import type { ExamResult } from '@/services/api/caac';
import { ComingScreen } from '@/ui/page-frame/coming-screen';

interface ExamResultsProps {
  result: ExamResult;
  onBack: () => void;
}

export const ExamResults = (_props: ExamResultsProps) => <ComingScreen title="模拟考试结果" />;
