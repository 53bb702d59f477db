/*
 * Answers the app's video calls: a page of published posts with a video, a token to play one, and
 * keys to upload.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readText } from '../http/fields';
import { issueStorageKeys } from '../vendors/storage';
import { VIDEO_SPACE } from '../vendors/vod-open-api';
import type { World } from '../world/world';

export function registerVod(router: ApiRouter, world: World) {
  router.get('/api/v1/video/page', ({ body: { page, pageSize } }) => {
    // Posts that lack a video or are not published yet are dropped before cutting, so the total
    // leaves them out too.
    const videos = world.posts.filter(({ vodVid, publishedAt }) => vodVid && publishedAt);
    // This call says page where cutPage reads pageNum.
    const { list, total } = cutPage(videos, { pageNum: page, pageSize });
    return { list: list.map(({ vodVid, title }) => ({ vid: vodVid, title })), total };
  });

  router.post('/api/v1/vod/play/token', ({ body }) => {
    const vid = readText(body.vid);
    // Checked first, so that no token is issued for an unknown video.
    if (!world.videos.videos.has(vid)) throw new Refusal('视频不存在或已删除');
    return world.videos.issuePlayToken(vid);
  });

  router.post('/api/v1/vod/upload/token', () => {
    // The expiry comes in seconds and Date takes milliseconds, hence the factor of 1000 below.
    const { tmpSecretId, tmpSecretKey, sessionToken, expiredTime } = issueStorageKeys(world);
    return {
      AccessKeyId: tmpSecretId,
      SecretAccessKey: tmpSecretKey,
      SessionToken: sessionToken,
      CurrentTime: new Date().toISOString(),
      ExpiredTime: new Date(expiredTime * 1000).toISOString(),
      spaceName: VIDEO_SPACE,
      appId: 'heyi-yuntu',
    };
  });
}
