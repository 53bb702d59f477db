/*
 * Lists the trainer's pages with their titles and icons, and derives from that one table both the
 * type of a page's name and the check for it.
 */
import type { CaacIconName } from './caac-icons';

/** The trainer's pages. */
export const CAAC_FEATURES = {
  courses: { title: '视频教学', icon: 'play' },
  'course-videos': { title: '课程视频', icon: 'play' },
  'course-player': { title: '视频播放', icon: 'play' },
  sequential: { title: '顺序练习', icon: 'book' },
  comprehensive: { title: '综合问答', icon: 'book' },
  progress: { title: '练题进度', icon: 'chart' },
  topics: { title: '专项练习', icon: 'layers' },
  mistakes: { title: '错题库', icon: 'book' },
  difficult: { title: '易错题', icon: 'target' },
  'voice-packs': { title: '语音包', icon: 'sound' },
  mock: { title: '模拟考试', icon: 'clock' },
  'exam-history': { title: '未通过试卷', icon: 'book' },
  'exam-paper': { title: '试卷详情', icon: 'book' },
} as const satisfies Record<string, { title: string; icon: CaacIconName }>;

export type CaacFeature = keyof typeof CAAC_FEATURES;

/**
 * Looks at own keys only, so inherited names such as "toString" are refused. An absent key counts
 * as unknown.
 */
export const isCaacFeature = (key = ''): key is CaacFeature => Object.hasOwn(CAAC_FEATURES, key);
