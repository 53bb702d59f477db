import type { ApiRouter } from '../http/api-router';
import type { Account } from '../world/people';
import type { World } from '../world/world';

interface QuestionSet {
  bank: 'theory' | 'special' | 'comprehensive';
  name: string;
  total: number;
}

/** Into these the special bank falls, each with so many questions. */
const TOPICS = Object.entries({
  民航法规与空域: 96,
  无人机系统组成: 72,
  空气动力学与飞行原理: 84,
  气象与飞行环境: 80,
  通信链路与任务规划: 56,
  起降与操作: 64,
  飞行手册与文件: 40,
  应急处置: 48,
}).map(([name, total]): QuestionSet => ({ bank: 'special', name, total }));
const THEORY: QuestionSet = { bank: 'theory', name: '顺序练习', total: 600 };
const COMPREHENSIVE: QuestionSet = { bank: 'comprehensive', name: '综合问答', total: 120 };

/** How many questions of each set somebody has practised, and how many were right at last. */
type Practice = Record<string, [answered: number, right: number]>;

/** Those of the ready accounts; nobody else has begun. */
const USER_PRACTICE: Practice = {
  顺序练习: [150, 129],
  民航法规与空域: [96, 88],
  无人机系统组成: [40, 33],
  气象与飞行环境: [24, 17],
  综合问答: [36, 29],
};
const PILOT_PRACTICE: Practice = {
  顺序练习: [600, 573],
  民航法规与空域: [96, 93],
  无人机系统组成: [72, 70],
  空气动力学与飞行原理: [84, 77],
  气象与飞行环境: [80, 74],
  通信链路与任务规划: [31, 30],
  起降与操作: [64, 64],
  综合问答: [84, 76],
};

export function registerCaac(router: ApiRouter, { ready }: World) {
  const practices = new Map<Account, Practice>([
    [ready.user, USER_PRACTICE],
    [ready.pilot, PILOT_PRACTICE],
  ]);

  router.post('/api/v1/caac/dashboard', ({ account }) => {
    const practice = practices.get(account) ?? {};
    const theory = toProgress(practice, [THEORY]);
    return {
      estimate: toEstimate(theory),
      banks: [theory, toProgress(practice, TOPICS), toProgress(practice, [COMPREHENSIVE])],
      categories: TOPICS.map((topic, place) => ({
        ...toProgress(practice, [topic]),
        categoryId: place + 1,
        categoryName: topic.name,
      })),
    };
  });
}

function toProgress(practice: Practice, sets: QuestionSet[]) {
  const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);
  const total = sum(sets.map((set) => set.total));
  const answered = sum(sets.map(({ name }) => practice[name]?.[0] ?? 0));
  const right = sum(sets.map(({ name }) => practice[name]?.[1] ?? 0));
  return {
    bank: sets[0].bank,
    answered,
    total,
    coverage: toPercent(answered / total),
    accuracy: answered && toPercent(right / answered),
    wrongTotal: answered - right,
  };
}

/** Fewer theory questions say too little about the exam. */
const MIN_SAMPLE = 100;

const toEstimate = ({ answered, coverage, accuracy }: ReturnType<typeof toProgress>) => ({
  probability: answered < MIN_SAMPLE ? null : Math.round(0.8 * accuracy + 0.2 * coverage),
  sampleSize: answered,
  minSample: MIN_SAMPLE,
  description: '按顺序练习的覆盖率和最近作答的正确率估算，仅供参考，不代表实际考试结果。',
});

const toPercent = (share: number) => Math.round(share * 1000) / 10;
