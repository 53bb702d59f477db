import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const StoreItemDetailPage = () => <ComingScreen title="商品详情" />;
