import { findById } from '../ids';
import { chanceOf } from './chance';
import { AERODYNAMICS } from './questions/aerodynamics';
import { COMPREHENSIVE } from './questions/comprehensive';
import { EMERGENCIES } from './questions/emergencies';
import { HANDLING } from './questions/handling';
import { LINKS } from './questions/links';
import { MANUALS } from './questions/manuals';
import type { QuestionText } from './questions/question-text';
import { RULES } from './questions/rules';
import { SYSTEMS } from './questions/systems';
import { WEATHER } from './questions/weather';

export type Bank = 'theory' | 'special' | 'comprehensive';

export interface Question {
  bank: Bank;
  /** The same for the two banks in which a theory question stands. */
  id: string;
  categoryId: number;
  categoryName: string;
  stem: string;
  /** In the order in which they show. */
  options: { label: string; text: string }[];
  answerLabel: string;
  explanation: string;
}

/** The topics of the theory exam, in their order. A new question goes to the end of its topic: ids follow the place. */
export const TOPICS = [
  { id: 1, name: '民航法规与空域', texts: RULES },
  { id: 2, name: '无人机系统组成', texts: SYSTEMS },
  { id: 3, name: '空气动力学与飞行原理', texts: AERODYNAMICS },
  { id: 4, name: '气象与飞行环境', texts: WEATHER },
  { id: 5, name: '通信链路与任务规划', texts: LINKS },
  { id: 6, name: '起降与操作', texts: HANDLING },
  { id: 7, name: '飞行手册与文件', texts: MANUALS },
  { id: 8, name: '应急处置', texts: EMERGENCIES },
];

type Topic = (typeof TOPICS)[number];

const LABELS = ['A', 'B', 'C'];

/** Where the right option and the two wrong ones stand. */
const ORDERS = [
  [0, 1, 2],
  [0, 2, 1],
  [1, 0, 2],
  [1, 2, 0],
  [2, 0, 1],
  [2, 1, 0],
];

const COMPREHENSIVE_TOPIC: Topic = { id: 9, name: '综合问答', texts: COMPREHENSIVE };

const THEORY_QUESTIONS = TOPICS.flatMap((topic) => toQuestions('theory', topic));

export const QUESTIONS: Record<Bank, readonly Question[]> = {
  theory: THEORY_QUESTIONS,
  // The same questions, but practised apart.
  special: THEORY_QUESTIONS.map((question) => ({ ...question, bank: 'special' })),
  comprehensive: toQuestions('comprehensive', COMPREHENSIVE_TOPIC),
};

export const findQuestion = (bank: Bank, id: unknown) => findById(QUESTIONS[bank], id);

function toQuestions(bank: Bank, { id, name, texts }: Topic): Question[] {
  return texts.map((text, place) => ({
    bank,
    id: String(id * 1000 + place + 1),
    categoryId: id,
    categoryName: name,
    ...mixOptions(text),
  }));
}

function mixOptions({ stem, right, wrong, why }: QuestionText) {
  const texts = [right, ...wrong];
  const order = ORDERS[Math.floor(chanceOf(stem) * ORDERS.length)];
  return {
    stem,
    options: LABELS.map((label, place) => ({ label, text: texts[order[place]] })),
    answerLabel: LABELS[order.indexOf(0)],
    explanation: why,
  };
}
