/**
 * Puts together the rules of the mock exams from shared parts, and derives a brief variant from
 * any of them. A `comprehensiveCount` of 0 stands for an exam without a second stage, and
 * `shorten` keeps it at 0.
 */
export interface ExamRule {
  level: string;
  name: string;
  theoryCount: number;
  theorySeconds: number;
  theoryPassScore: number;
  theoryPassCount: number;
  comprehensiveCount: number;
  comprehensiveSeconds: number;
  comprehensivePassCount: number;
}

const THEORY = { theoryCount: 100, theorySeconds: 120 * 60 };
const COMPREHENSIVE = {
  comprehensiveCount: 20,
  comprehensiveSeconds: 20 * 60,
  comprehensivePassCount: 16,
};
const NO_COMPREHENSIVE = {
  comprehensiveCount: 0,
  comprehensiveSeconds: 0,
  comprehensivePassCount: 0,
};
/**
 * One number serves as score and as count only because the theory paper has 100 questions.
 */
const passAt = (score: number) => ({ theoryPassScore: score, theoryPassCount: score });

export const EXAM_RULES: readonly ExamRule[] = [
  { level: 'vlos', name: '视距内驾驶员', ...THEORY, ...passAt(70), ...NO_COMPREHENSIVE },
  { level: 'bvlos', name: '超视距驾驶员', ...THEORY, ...passAt(80), ...COMPREHENSIVE },
  { level: 'instructor', name: '教员', ...THEORY, ...passAt(90), ...COMPREHENSIVE },
];

const SHORT_COUNT = 5;
const SHORT_SECONDS = 30;

/** The same exam, but over in a moment. */
export function shorten(rule: ExamRule): ExamRule {
  const hasSecondStage = rule.comprehensiveCount > 0;
  // The pass mark is rounded up: of five questions, 70 asks for 3.5 and so 4, 80 for 4, and 90 for
  // 4.5 and so 5.
  return {
    ...rule,
    theoryCount: SHORT_COUNT,
    theorySeconds: SHORT_SECONDS,
    theoryPassCount: Math.ceil((SHORT_COUNT * rule.theoryPassScore) / 100),
    comprehensiveCount: hasSecondStage ? SHORT_COUNT : 0,
    comprehensiveSeconds: hasSecondStage ? SHORT_SECONDS : 0,
    comprehensivePassCount: hasSecondStage ? SHORT_COUNT - 1 : 0,
  };
}
