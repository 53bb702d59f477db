import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const CourseDetailPage = () => <ComingScreen title="商品详情" />;
