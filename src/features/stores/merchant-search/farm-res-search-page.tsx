import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const FarmResSearchPage = () => <ComingScreen title="农资搜索" />;
