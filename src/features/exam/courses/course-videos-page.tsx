import { useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '../caac-route';
import { CaacScreen } from '../kit/caac-screen';
import { s } from '../kit/caac-styles';
import { ListPager } from '../kit/list-pager';
import { RemoteState } from '../kit/remote-state';
import { useCaacApi } from '../use-caac-api';
import { useCaacResource } from '../use-caac-resource';
import { CourseHeading } from './course-heading';
import { CourseRow } from './course-row';
import { countVideos, toDurationText, toVideoTitle } from './video-texts';

/** The videos of one chapter. */
export function CourseVideosPage({ chapterId }: { chapterId: string }) {
  const [offset, setOffset] = useState(0);
  const { courseVideos } = useCaacApi();
  const load = useCallback(
    () => courseVideos(chapterId, offset),
    [courseVideos, chapterId, offset],
  );
  const { data, refresh, ...state } = useCaacResource(load);
  const open = useOpenOnce();

  return (
    <CaacScreen scrollKey={`${chapterId}:${offset}`} title="课程视频">
      <RemoteState {...state} loadingText="正在加载课程视频…" retry={refresh} />
      {data && (
        <>
          <CourseHeading
            detail={countVideos(data.total, data.chapter.totalDuration)}
            title={data.chapter.name}
          />
          {data.total === 0 && (
            <View style={s.empty}>
              <Text style={s.muted}>本章暂无视频</Text>
            </View>
          )}
          {data.list.map(({ id, fileName, duration }, index) => {
            const title = toVideoTitle(fileName);
            return (
              <CourseRow
                detail={toDurationText(duration)}
                icon="play"
                key={id}
                label={`播放 ${title}`}
                number={offset + index + 1}
                onPress={() => open(caacRoute('course-player', { videoId: id }))}
                title={title}
              />
            );
          })}
          <ListPager offset={offset} onChange={setOffset} total={data.total} />
        </>
      )}
    </CaacScreen>
  );
}
