import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const StoreDetailPage = () => <ComingScreen title="店铺主页" />;
