import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const ProgressPage = () => <ComingScreen title="练题进度" />;
