import { request } from '@/core/http';
import { listOf, optional, type Reader, recordOf, toBoolean, toNumber, toText } from './fields';
import { pageOf } from './paging';
import { readShown } from './read-shown';

/** Sequential practice, practice by topic, and questions as the examiner asks them. */
export type Bank = 'theory' | 'special' | 'comprehensive';
/** All questions, those that the person got wrong, or those that everybody gets wrong. */
export type PracticeMode = 'normal' | 'wrong' | 'difficult';
export type LicenseLevel = 'vlos' | 'bvlos' | 'instructor';

// What the tables don't name shows as nothing.
const toBank = toText as Reader<Bank>;
const toLevel = toText as Reader<LicenseLevel>;

const toQuestion = recordOf({
  questionId: toText,
  stem: toText,
  /** In the order in which they show; the label is the answer. */
  options: listOf(recordOf({ label: toText, text: toText })),
  categoryName: optional(toText),
  /** The person has practised it before. */
  answered: toBoolean,
  inWrongBook: toBoolean,
  /** These three are of all people; the rate is in percent. */
  wrongCount: toNumber,
  attemptCount: toNumber,
  wrongRate: toNumber,
  userWrongCount: optional(toNumber),
});

export type CaacQuestion = ReturnType<typeof toQuestion>;

const toAnswerResult = recordOf({
  correct: toBoolean,
  answerLabel: toText,
  /** Empty when nothing was chosen. */
  selectedLabel: toText,
  explanation: toText,
  inWrongBook: toBoolean,
});

export type AnswerResult = ReturnType<typeof toAnswerResult>;

const toPracticePlan = recordOf({ ids: listOf(toText), startIndex: optional(toNumber) });

/** One run of practice. */
export type PracticePlan = ReturnType<typeof toPracticePlan>;

export interface PlanQuery {
  bank: Bank;
  /** A topic of the bank "special". */
  categoryId?: string;
  mode: PracticeMode;
}

export interface PracticeAnswer {
  bank: Bank;
  questionId: string;
  selectedLabel: string;
  /** Sent again with the same one, an answer counts once. */
  requestId: string;
}

export type QuestionQuery =
  | { bank: Bank; questionId: string; limit: 1 }
  | { bank: Bank; mode: PracticeMode; offset: number; limit: typeof PAGE_SIZE };

const toExamRule = recordOf({
  level: toLevel,
  name: toText,
  theoryCount: toNumber,
  theorySeconds: toNumber,
  theoryPassScore: toNumber,
  theoryPassCount: toNumber,
  /** 0 when the exam has no second stage. */
  comprehensiveCount: toNumber,
  comprehensiveSeconds: toNumber,
  comprehensivePassCount: toNumber,
});

export type ExamRule = ReturnType<typeof toExamRule>;

const toExamStage = recordOf({
  examId: toText,
  bank: toBank,
  ticket: toText,
  questions: listOf(toQuestion),
  rule: toExamRule,
  /** Both by the server's clock, in milliseconds. */
  deadline: toNumber,
  serverTime: toNumber,
});

export type ExamStage = ReturnType<typeof toExamStage>;

export interface ExamSubmission {
  ticket: string;
  /** Those that were given, in the order of the paper. */
  answers: { questionId: string; selectedLabel: string }[];
}

const toExamStageResult = recordOf({
  bank: toBank,
  score: toNumber,
  maxScore: toNumber,
  passed: toBoolean,
  correct: toNumber,
  unanswered: toNumber,
  questions: listOf(recordOf({ question: toQuestion, answer: toAnswerResult })),
});

export type ExamStageResult = ReturnType<typeof toExamStageResult>;

const toExamResult = recordOf({
  rule: toExamRule,
  completedAt: toText,
  passed: toBoolean,
  /** The server keeps the paper, and its wrong questions stand in the book. */
  saved: toBoolean,
  stages: listOf(toExamStageResult),
});

export type ExamResult = ReturnType<typeof toExamResult>;

const toFailedExamItem = recordOf({
  examId: toText,
  licenseLevel: toLevel,
  theoryScore: toNumber,
  comprehensiveScore: optional(toNumber),
  completedAt: toText,
  /** Together with those that weren't answered. */
  wrongCount: toNumber,
});

export type FailedExamItem = ReturnType<typeof toFailedExamItem>;

/** How far somebody has come in a bank of questions, or in a topic of the bank "special". */
const toProgressItem = recordOf({
  bank: toBank,
  /** Only topics have these two. */
  categoryId: optional(toText),
  categoryName: optional(toText),
  /** Different questions practised. */
  answered: toNumber,
  total: toNumber,
  /** Percent of the questions practised, and of these the percent that was right at the last try. */
  coverage: toNumber,
  accuracy: toNumber,
  /** Questions in the person's book of wrong ones; only banks have it. */
  wrongTotal: toNumber,
});

export type ProgressItem = ReturnType<typeof toProgressItem>;

const toCaacDashboard = recordOf({
  /** Of passing the theory exam. */
  estimate: recordOf({
    /** Percent; none before enough questions are practised. */
    probability: optional(toNumber),
    sampleSize: toNumber,
    minSample: toNumber,
    description: toText,
  }),
  banks: listOf(toProgressItem),
  categories: listOf(toProgressItem),
});

export type CaacDashboard = ReturnType<typeof toCaacDashboard>;

const toCourseChapter = recordOf({
  id: toText,
  name: toText,
  videoCount: toNumber,
  /** In minutes. */
  totalDuration: toNumber,
});

export type CourseChapter = ReturnType<typeof toCourseChapter>;

const toCourseVideo = recordOf({
  id: toText,
  fileName: toText,
  /** In seconds. */
  duration: toNumber,
});

export type CourseVideo = ReturnType<typeof toCourseVideo>;

/** Of every list of the trainer that comes in pages. */
export const PAGE_SIZE = 20;

export const fetchCourseChapters = () =>
  read('course/chapters', {}, recordOf({ list: listOf(toCourseChapter) }));

export const fetchCourseVideos = (chapterId: string, offset = 0) =>
  read(
    'course/videos',
    { chapterId, offset, limit: PAGE_SIZE },
    recordOf({ chapter: toCourseChapter, total: toNumber, list: listOf(toCourseVideo) }),
  );

export const fetchCourseVideo = (videoId: string) =>
  read(
    'course/video',
    { videoId },
    recordOf({ video: toCourseVideo, objectUrl: toText, chapterName: toText }),
  );

export const fetchExamRules = () => read('exam/rules', {}, recordOf({ rules: listOf(toExamRule) }));

export const startExam = (level: LicenseLevel) => read('exam/start', { level }, toExamStage);

export const checkExamAnswer = (ticket: string, questionId: string, selectedLabel: string) =>
  read('exam/answer', { ticket, questionId, selectedLabel }, toAnswerResult);

/** Hands the first stage in, and gives the second one. */
export const advanceExam = (submission: ExamSubmission) =>
  read('exam/advance', submission, toExamStage);

export const submitExam = (submission: ExamSubmission) =>
  read('exam/submit', submission, toExamResult, 'learning');

export const fetchFailedExams = (offset = 0) =>
  read('exam/failed', { offset, limit: PAGE_SIZE }, pageOf(toFailedExamItem));

export const fetchExamDetail = (examId: string) => read('exam/detail', { examId }, toExamResult);

export const fetchCaacDashboard = () => read('dashboard', {}, toCaacDashboard);

export const fetchQuestions = (query: QuestionQuery) =>
  read('questions', query, pageOf(toQuestion));

/** With `resume` it starts where the person has left off. */
export const fetchPracticePlan = (query: PlanQuery, resume = true) =>
  read('plan', { ...query, resume }, toPracticePlan);

export const sendPracticeAnswers = (answers: PracticeAnswer[]) =>
  read('answers', { answers }, recordOf({ results: listOf(toAnswerResult) }), 'learning');

export const removeWrongQuestion = (bank: Bank, questionId: string) =>
  send('wrong/remove', { bank, questionId }, 'learning');

const send = (call: string, data: object, changes?: 'learning') =>
  request(`/api/v1/caac/${call}`, { method: 'POST', data, showLoading: false, changes });

const read = async <Value>(
  call: string,
  data: object,
  reader: Reader<Value>,
  changes?: 'learning',
) => readShown(await send(call, data, changes), reader, '加载失败，请重试');
