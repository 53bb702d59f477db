import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const TopicsPage = () => <ComingScreen title="专项练习" />;
