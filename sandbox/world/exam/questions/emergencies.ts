/*
 * Theory questions on what to do when something fails, topic 8, numbered from 8001.
 */
import type { QuestionText } from './question-text';

export const EMERGENCIES: readonly QuestionText[] = [
  {
    stem: '飞行中发现动力电池电压快速下降，首先应当怎么做？',
    right: '尽快选择安全的地点降落',
    wrong: ['继续完成剩余的作业', '爬升到更高的高度'],
    why: '电压快速下降说明电池可能很快无法供电，应当立即结束任务，在安全地点降落。',
  },
];
