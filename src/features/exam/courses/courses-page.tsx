/*
 * Lists the chapters of the course in the order received and opens the videos of the one pressed.
 * Above them stands a line with the number of chapters and of all their videos, which is left out
 * when there are none.
 */
import { Text } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacResource } from '@/features/exam/use-caac-resource';
import { ListEmptyState } from '@/ui/list-empty-state';
import { CourseRow } from './course-row';
import { countVideos } from './video-texts';

/** The chapters of the video course. */
export function CoursesPage() {
  const { courseChapters } = useCaacApi();
  const { data, refresh, ...state } = useCaacResource(courseChapters);
  const open = useOpenOnce();
  // Empty also while nothing has loaded. The note about an empty course therefore asks for `data`
  // as well, or it would show during loading.
  const chapters = data?.list ?? [];
  // Chapters with 3 and 5 videos give 8. The total is shown without a length, unlike the rows.
  const total = chapters.reduce((sum, { videoCount }) => sum + videoCount, 0);

  return (
    <CaacScreen loading={state.loading} title="视频教学">
      <RemoteState {...state} loadingText="正在加载教学科目…" retry={refresh} />
      {data && chapters.length === 0 && <ListEmptyState emptyText="暂无教学科目" />}
      {chapters.length > 0 && (
        <Text style={s.muted}>{`${chapters.length} 个科目 · ${countVideos(total)}`}</Text>
      )}
      {chapters.map(({ id, name, videoCount, totalDuration }, index) => (
        <CourseRow
          detail={countVideos(videoCount, totalDuration)}
          icon="arrow"
          key={id}
          number={index + 1}
          onPress={() => open(caacRoute('course-videos', { chapterId: id }))}
          title={name}
        />
      ))}
    </CaacScreen>
  );
}
