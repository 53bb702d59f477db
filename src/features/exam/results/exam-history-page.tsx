import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const ExamHistoryPage = () => <ComingScreen title="未通过试卷" />;
