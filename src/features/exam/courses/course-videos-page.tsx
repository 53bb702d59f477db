/*
 * Lists the videos of a chapter page by page and opens the player for the one pressed. The offset
 * is the shared state: it decides what is fetched, how the rows are numbered and where the pager
 * stands. The scroll key joins chapter and offset, so it differs for each page of each chapter.
 */
import { useCallback } from 'react';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { ListPager } from '@/features/exam/kit/list-pager';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacPages } from '@/features/exam/use-caac-pages';
import { ListEmptyState } from '@/ui/list-empty-state';
import { CourseHeading } from './course-heading';
import { CourseRow } from './course-row';
import { countVideos, toDurationText, toVideoTitle } from './video-texts';

/** The videos of one chapter. */
export function CourseVideosPage({ chapterId }: { chapterId: string }) {
  const { courseVideos } = useCaacApi();
  // The offset counts videos, not pages. The function changes with the chapter, so it never asks
  // for the videos of an earlier one.
  const fetchPage = useCallback(
    (offset: number) => courseVideos(chapterId, offset),
    [courseVideos, chapterId],
  );
  // What is left in `state` goes to `RemoteState`, which shows it and gets `refresh` as its retry.
  const { page, offset, setOffset, refresh, ...state } = useCaacPages(fetchPage);
  const open = useOpenOnce();

  return (
    <CaacScreen loading={state.loading} scrollKey={`${chapterId}:${offset}`} title="课程视频">
      <RemoteState {...state} loadingText="正在加载课程视频…" retry={refresh} />
      {page && (
        <>
          <CourseHeading
            detail={countVideos(page.total, page.chapter.totalDuration)}
            title={page.chapter.name}
          />
          {page.total === 0 && <ListEmptyState emptyText="本章暂无视频" />}
          {page.list.map(({ id, fileName, duration }, index) => {
            // The title serves both the row and its spoken label. Numbers run on across pages: at
            // offset 20 the first row, index 0, is number 21.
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
          <ListPager offset={offset} onChange={setOffset} total={page.total} />
        </>
      )}
    </CaacScreen>
  );
}
