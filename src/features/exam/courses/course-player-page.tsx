import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const CoursePlayerPage = (_props: { videoId: string }) => <ComingScreen title="视频播放" />;
