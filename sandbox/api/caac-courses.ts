/*
 * Serves the course catalogue out of the constant COURSES: the chapters, the videos of one chapter
 * a page at a time, and a single video with its objectUrl. Both video routes go through toVideo,
 * so a listed row and an opened video have the same shape. Nothing here changes any state.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { IMAGES_PATH, type Origins } from '../http/origins';
import { COURSES } from '../world/exam/courses';
import { findById } from '../world/ids';
import { cutRows } from './caac-questions';

type Course = (typeof COURSES)[number];
type Video = Course['videos'][number];

export function registerCaacCourses(router: ApiRouter, urls: Origins<string>) {
  router.post('/api/v1/caac/course/chapters', () => ({ list: COURSES.map(toChapter) }));

  router.post('/api/v1/caac/course/videos', ({ body }) => {
    const course = findById(COURSES, body.chapterId);
    if (!course) throw new Refusal('教学科目不存在');
    return { chapter: toChapter(course), ...cutRows(course.videos, body, toVideo) };
  });

  router.post('/api/v1/caac/course/video', ({ body }) => {
    // The request names only the video, so its course is looked for first; the answer needs the
    // course too, for chapterName.
    const course = COURSES.find(({ videos }) => findById(videos, body.videoId));
    const video = course && findById(course.videos, body.videoId);
    if (!video) throw new Refusal('视频不存在或已下架');
    return {
      video: toVideo(video),
      objectUrl: urls.api + IMAGES_PATH + video.key,
      chapterName: course.name,
    };
  });
}

/**
 * The seconds are added up before they are rounded: videos of 70 and 80 seconds make 150, which is
 * 3 minutes, where rounding each would give 4.
 */
const toChapter = ({ id, name, videos }: Course) => ({
  id,
  name,
  videoCount: videos.length,
  /** In minutes, of which a short one counts too. */
  totalDuration: Math.ceil(videos.reduce((sum, { seconds }) => sum + seconds, 0) / 60),
});

const toVideo = ({ id, fileName, seconds }: Video) => ({ id, fileName, duration: seconds });
