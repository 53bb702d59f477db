/*
 * Theory questions on the parts of a drone, topic 2, numbered from 2001.
 */
import type { QuestionText } from './question-text';

export const SYSTEMS: readonly QuestionText[] = [
  {
    stem: '多旋翼无人机的电子调速器（电调）的主要作用是什么？',
    right: '控制电机的转速',
    wrong: ['测量飞行高度', '接收遥控信号'],
    why: '电调接收飞控的信号，调节送往电机的电流，从而控制电机转速。',
  },
];
