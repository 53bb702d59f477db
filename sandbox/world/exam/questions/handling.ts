/*
 * Theory questions on taking off, landing and steering, numbered from 6001 as topic 6.
 */
import type { QuestionText } from './question-text';

export const HANDLING: readonly QuestionText[] = [
  {
    stem: '多旋翼无人机一般应当怎样降落？',
    right: '逆风缓慢下降',
    wrong: ['顺风快速下降', '侧风快速下降'],
    why: '逆风降落时，无人机相对地面的速度较小，姿态更容易控制。',
  },
];
