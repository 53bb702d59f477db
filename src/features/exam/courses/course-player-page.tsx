/*
 * Loads one video by its id and shows the player with a heading below it. The player is keyed by
 * video id and address, so a change in either gives a fresh player. An absent chapter name or
 * length is dropped from the detail line along with its separator.
 */
import { useCallback } from 'react';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacResource } from '@/features/exam/use-caac-resource';
import { CourseHeading } from './course-heading';
import { CourseVideoPlayer } from './course-video-player';
import { toDurationText, toVideoTitle } from './video-texts';

/** One video of the course. */
export function CoursePlayerPage({ videoId }: { videoId: string }) {
  const { courseVideo } = useCaacApi();
  // Stays the same function until the video or the API function changes, instead of being new on
  // each render.
  const load = useCallback(() => courseVideo(videoId), [courseVideo, videoId]);
  const { data, refresh, ...state } = useCaacResource(load);

  return (
    <CaacScreen title="视频播放">
      <RemoteState {...state} loadingText="正在加载视频…" retry={refresh} />
      {data && (
        <>
          <CourseVideoPlayer key={`${data.video.id}:${data.objectUrl}`} uri={data.objectUrl} />
          <CourseHeading
            detail={[data.chapterName, toDurationText(data.video.duration)]
              .filter(Boolean)
              .join(' · ')}
            title={toVideoTitle(data.video.fileName)}
          />
        </>
      )}
    </CaacScreen>
  );
}
