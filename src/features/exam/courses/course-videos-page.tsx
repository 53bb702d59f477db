import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const CourseVideosPage = (_props: { chapterId: string }) => (
  <ComingScreen title="课程视频" />
);
