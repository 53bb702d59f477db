import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const PilotMaintainPage = () => <ComingScreen title="维修网点" />;
