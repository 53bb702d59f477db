import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const CoursesPage = () => <ComingScreen title="视频教学" />;
