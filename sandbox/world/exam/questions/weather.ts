/*
 * Theory questions on the air in which drones fly, topic 4, numbered from 4001.
 */
import type { QuestionText } from './question-text';

export const WEATHER: readonly QuestionText[] = [
  {
    stem: '在对流层内，气温一般怎样随高度变化？',
    right: '随高度增加而降低',
    wrong: ['随高度增加而升高', '不随高度变化'],
    why: '对流层的热量主要来自地面，平均每升高100米，气温约降低0.65摄氏度。',
  },
];
