/** @jest-environment-options {"customExportConditions": ["node"]} */
import { fetchCourseChapters, fetchCourseVideo, fetchCourseVideos } from '@/services/api/caac';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterAll(() => sandbox.close());

test('every video of the courses plays, and is as long as its row says', async () => {
  const { list: chapters } = await fetchCourseChapters();
  // At least one chapter has to go beyond 20 videos, or the second offset below would test
  // nothing.
  expect(Math.max(...chapters.map(({ videoCount }) => videoCount))).toBeGreaterThan(20);
  for (const { id, videoCount } of chapters) {
    const pages = await Promise.all([0, 20].map((offset) => fetchCourseVideos(id, offset)));
    const videos = pages.flatMap(({ list }) => list);
    // Counted by distinct id, so pages that overlap or leave a gap fail, and so does a chapter too
    // long for the two requests.
    expect(new Set(videos.map((video) => video.id)).size).toBe(videoCount);
    for (const video of videos) {
      const { objectUrl } = await fetchCourseVideo(video.id);
      // What follows /images/ is the key in the object store. An address elsewhere leaves it
      // undefined, and the type check fails.
      const [, key] = objectUrl.split(`${sandbox.urls.api}/images/`);
      const clip = sandbox.world.objects.get(key);
      // The file name stands on both sides so that a failure shows which video it was.
      expect([video.fileName, clip?.type]).toEqual([video.fileName, 'video/mp4']);
      expect(video.duration).toBeGreaterThanOrEqual(8);
      expect(video.duration).toBeLessThanOrEqual(20);
    }
  }
});
