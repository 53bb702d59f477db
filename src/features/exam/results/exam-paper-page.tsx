import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const ExamPaperPage = (_props: { examId: string }) => <ComingScreen title="试卷详情" />;
