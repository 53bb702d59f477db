import { BANK_NAMES } from '@/features/exam/bank-names';
import type { PlanQuery } from '@/services/api/caac';
import { ComingScreen } from '@/ui/page-frame/coming-screen';

interface PracticePageProps extends PlanQuery {
  /** Where to start. */
  questionId?: string;
}

export const PracticePage = ({ bank }: PracticePageProps) => (
  <ComingScreen title={BANK_NAMES[bank]} />
);
