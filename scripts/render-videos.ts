// Renders the short videos of the local world's chats, posts, courses and lessons: npx tsx scripts/render-videos.ts
// Names after it render those alone, such as "lifting river-bend". Needs ffmpeg (Debian's package of that name).
import { chromium } from '@playwright/test';
import { CHAT_VIDEOS } from '../sandbox/pictures/videos/chat-videos';
import { COURSE_VIDEOS } from '../sandbox/pictures/videos/course-videos';
import { LESSON_VIDEOS } from '../sandbox/pictures/videos/lesson-videos';
import { FILM, UPRIGHT, WIDE } from '../sandbox/pictures/videos/motion';
import { POST_VIDEOS } from '../sandbox/pictures/videos/post-videos';
import { findBrowser } from './lib/install.js';
import { recordVideo } from './lib/record-video';

const CHATS = 'sandbox/world/chats/files';
const POSTS = 'sandbox/world/posts/clips';
const COURSES = 'sandbox/world/goods/clips';
const LESSONS = 'sandbox/world/exam/clips';

const wanted = process.argv.slice(2);
const isWanted = ([name]: [string, unknown]) => wanted.length === 0 || wanted.includes(name);
const browser = await chromium.launch({ executablePath: findBrowser('chromium') });
for (const [name, video] of Object.entries(CHAT_VIDEOS).filter(isWanted)) {
  const shape = { ...video, cover: [video.cover, `${CHATS}/${name}.jpg`] as const };
  await recordVideo(await browser.newPage(), video, `${CHATS}/${name}.mp4`, shape);
}
// Their covers are drawn whenever somebody asks for them.
for (const [name, video] of Object.entries(POST_VIDEOS).filter(isWanted)) {
  const shape = { width: 540, shown: UPRIGHT };
  await recordVideo(await browser.newPage(), video, `${POSTS}/${name}.mp4`, shape);
}
for (const [name, video] of Object.entries(COURSE_VIDEOS).filter(isWanted)) {
  const shape = { width: 640, shown: WIDE };
  await recordVideo(await browser.newPage(), video, `${COURSES}/${name}.mp4`, shape);
}
// Plain drawings stay clear in small files, and there are many of them.
for (const [name, video] of Object.entries(LESSON_VIDEOS).filter(isWanted)) {
  const shape = { width: 640, shown: FILM, finest: 34 };
  await recordVideo(await browser.newPage(), video, `${LESSONS}/${name}.mp4`, shape);
}
await browser.close();
