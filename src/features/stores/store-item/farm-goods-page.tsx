import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const FarmGoodsPage = () => <ComingScreen title="商品详情" />;
