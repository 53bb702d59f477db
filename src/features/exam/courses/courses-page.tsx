import { Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '../caac-route';
import { CaacScreen } from '../kit/caac-screen';
import { s } from '../kit/caac-styles';
import { RemoteState } from '../kit/remote-state';
import { useCaacApi } from '../use-caac-api';
import { useCaacResource } from '../use-caac-resource';
import { CourseRow } from './course-row';
import { countVideos } from './video-texts';

/** The chapters of the video course. */
export function CoursesPage() {
  const { courseChapters } = useCaacApi();
  const { data, refresh, ...state } = useCaacResource(courseChapters);
  const open = useOpenOnce();
  const chapters = data?.list ?? [];
  const total = chapters.reduce((sum, { videoCount }) => sum + videoCount, 0);

  return (
    <CaacScreen title="视频教学">
      <RemoteState {...state} loadingText="正在加载教学科目…" retry={refresh} />
      {data && chapters.length === 0 && (
        <View style={s.empty}>
          <Text style={s.muted}>暂无教学科目</Text>
        </View>
      )}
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
