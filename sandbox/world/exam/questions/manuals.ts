/*
 * Theory questions on what the papers of a drone settle, topic 7, from 7001.
 */
import type { QuestionText } from './question-text';

export const MANUALS: readonly QuestionText[] = [
  {
    stem: '确定一架无人机的最大起飞重量，应当查阅什么？',
    right: '该型号的飞行手册',
    wrong: ['同级别其他型号的手册', '其他操控员的飞行记录'],
    why: '重量限制是型号的使用限制，以该型号飞行手册中的数据为准。',
  },
];
