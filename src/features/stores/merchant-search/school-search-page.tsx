import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const SchoolSearchPage = () => <ComingScreen title="飞校搜索" />;
