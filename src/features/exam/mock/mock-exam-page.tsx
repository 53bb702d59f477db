import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const MockExamPage = () => <ComingScreen title="模拟考试" />;
