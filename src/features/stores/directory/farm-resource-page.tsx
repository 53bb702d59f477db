import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const FarmResourcePage = () => <ComingScreen title="农资" />;
