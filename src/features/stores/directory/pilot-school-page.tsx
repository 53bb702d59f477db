import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const PilotSchoolPage = () => <ComingScreen title="飞校" />;
