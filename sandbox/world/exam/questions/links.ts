/*
 * Theory questions on radio links and planning, topic 5, with ids from 5001.
 */
import type { QuestionText } from './question-text';

export const LINKS: readonly QuestionText[] = [
  {
    stem: '无人机的下行链路主要用来传送什么？',
    right: '无人机的状态和图像',
    wrong: ['地面站发出的控制指令', '充电站的电量信息'],
    why: '上行链路传送控制指令，下行链路把无人机的遥测数据和图像传回地面。',
  },
];
