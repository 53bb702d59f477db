/*
 * Situations for the comprehensive bank alone, numbered from 9001, apart from the theory topics.
 */
import type { QuestionText } from './question-text';

export const COMPREHENSIVE: readonly QuestionText[] = [
  {
    stem: '飞行前检查时发现一片桨叶有裂纹，你会怎么处理？',
    right: '更换桨叶并试转正常后再飞',
    wrong: ['用胶带缠住裂纹后再飞', '降低速度，飞完这一架次再换'],
    why: '有裂纹的桨叶在高速旋转时可能断裂，必须更换，更换后还要试转确认没有异常振动。',
  },
];
