/*
 * Theory questions on how drones fly, topic 3: the first gets id 3001.
 */
import type { QuestionText } from './question-text';

export const AERODYNAMICS: readonly QuestionText[] = [
  {
    stem: '机翼的迎角超过临界迎角后，升力会怎样变化？',
    right: '明显减小',
    wrong: ['继续增大', '保持不变'],
    why: '超过临界迎角后，上翼面的气流大面积分离，升力骤减，机翼失速。',
  },
];
