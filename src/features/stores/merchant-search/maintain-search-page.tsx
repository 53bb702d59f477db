import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const MaintainSearchPage = () => <ComingScreen title="维修网点搜索" />;
