import type { CaacApi } from '@/features/exam/create-caac-api';
import { errorMessage } from '@/features/exam/error-message';
import { waitForAnswerFeedback } from '@/features/exam/question/wait-for-answer-feedback';
import { waitForPressEnd } from '@/features/exam/question/wait-for-press-end';
import { onForeground } from '@/platform/foreground';
import { Listeners } from '@/platform/listeners';
import type {
  AnswerResult,
  ExamResult,
  ExamStage,
  ExamSubmission,
  LicenseLevel,
} from '@/services/api/caac';

export interface ExamView {
  /** The paper that is answered. Without one, and without a result, a licence is chosen. */
  stage?: ExamStage;
  /** By this device's clock, in milliseconds since 1970. */
  endsAt: number;
  /** The first choice of each question, by the question's id. */
  choices: ReadonlyMap<string, string>;
  verdicts: ReadonlyMap<string, AnswerResult>;
  /** Of the question that shows. */
  index: number;
  isSheetOpen: boolean;
  /** Whether to hand the stage in. The question goes with its stage, and once the clock has decided. */
  isAsking: boolean;
  /** There once the stage is being handed in. Whatever fails, it is sent again as it is. */
  submission?: ExamSubmission;
  result?: ExamResult;
  /** An exam starts, or a stage is being handed in. */
  isBusy: boolean;
  /** An answer is being judged, or was found right and the next question has only just come. */
  isChecking: boolean;
  stageError: string;
  checkError: string;
}

const NO_EXAM: ExamView = {
  endsAt: 0,
  choices: new Map(),
  verdicts: new Map(),
  index: 0,
  isSheetOpen: false,
  isAsking: false,
  isBusy: false,
  isChecking: false,
  stageError: '',
  checkError: '',
};

/** For the parts of the page on which the paper is answered. */
export interface PaperProps {
  run: ExamRun;
  stage: ExamStage;
  view: ExamView;
}

/** Another stage follows this one. */
export const leadsOn = ({ bank, rule }: ExamStage) =>
  bank === 'theory' && rule.comprehensiveCount > 0;

/** Nothing can be chosen now. */
export const isLocked = ({ isBusy, isChecking, submission, endsAt }: ExamView) =>
  isBusy || isChecking || submission !== undefined || Date.now() >= endsAt;

/**
 * A mock exam, from its start to its result. Finger, clock and server act on it in any order, so each
 * step goes by the newest view and not by what was drawn last.
 */
export class ExamRun {
  private view = NO_EXAM;
  private isOpen = false;
  /** Raised when the exam is given up: the calls made before then count no more. */
  private visit = 0;
  /** Raised by whatever makes the judging of an earlier answer worthless. */
  private check = 0;
  private stopClock = () => {};
  private readonly listeners = new Listeners();

  constructor(
    private readonly calls: Pick<
      CaacApi,
      'startExam' | 'checkExamAnswer' | 'advanceExam' | 'submitExam'
    >,
  ) {}

  readonly subscribe = this.listeners.subscribe;
  readonly getView = () => this.view;

  private show(view: ExamView) {
    this.view = view;
    this.listeners.tell();
  }

  private change(change: Partial<ExamView>) {
    this.show({ ...this.view, ...change });
  }

  /** Its screen has come to the front. Gives what is to be done when that goes. */
  readonly open = () => {
    this.isOpen = true;
    return this.abandon;
  };

  /** Nobody hears of it: an exam that was left isn't recorded. */
  readonly abandon = () => {
    this.isOpen = false;
    this.visit += 1;
    this.check += 1;
    this.stopClock();
    this.show(NO_EXAM);
  };

  async start(level: LicenseLevel) {
    if (!this.isOpen || this.view.isBusy) return;
    await this.send(() => this.calls.startExam(level), this.showStage);
  }

  readonly ask = () => {
    const { isBusy, isChecking } = this.view;
    if (!isBusy && !isChecking) this.change({ isAsking: true });
  };

  readonly goOn = () => this.change({ isAsking: false });

  /** What was chosen up to now counts, judged or not. */
  async handIn() {
    const { stage, choices, isBusy } = this.view;
    if (!stage || isBusy) return;
    const submission = this.view.submission ?? toSubmission(stage, choices);
    this.check += 1;
    this.change({ submission, isAsking: false, isChecking: false, checkError: '' });
    if (leadsOn(stage)) {
      await this.send(() => this.calls.advanceExam(submission), this.showStage);
    } else {
      await this.send(() => this.calls.submitExam(submission), this.showResult);
    }
  }

  /** One at a time. */
  private async send<Answer>(call: () => Promise<Answer>, accept: (answer: Answer) => void) {
    const { visit } = this;
    this.change({ isBusy: true, stageError: '' });
    try {
      const answer = await call();
      if (visit === this.visit) accept(answer);
    } catch (error) {
      if (visit === this.visit) this.change({ isBusy: false, stageError: errorMessage(error) });
    }
  }

  private readonly showStage = (stage: ExamStage) => {
    this.stopClock();
    // The server's clock may differ from this one, but the time that is left doesn't.
    const endsAt = Date.now() + stage.deadline - stage.serverTime;
    this.show({ ...NO_EXAM, stage, endsAt });
    this.startClock();
  };

  private readonly showResult = (result: ExamResult) => {
    this.stopClock();
    this.show({ ...NO_EXAM, result });
  };

  /** Hands the stage in when its time is up, but only once: after a failure the person does. */
  private startClock() {
    const tick = () => {
      if (Date.now() < this.view.endsAt) return;
      this.stopClock();
      this.handIn();
    };
    const timer = setInterval(tick, 1000);
    const stopListening = onForeground(tick);
    this.stopClock = () => {
      clearInterval(timer);
      stopListening();
    };
  }

  /** Has the question that shows judged, always by its first choice. `tell` hears the verdict. */
  async choose(label: string, tell: (correct: boolean) => void) {
    const { stage, index, choices, verdicts } = this.view;
    const id = stage?.questions[index]?.questionId;
    if (!stage || !id || isLocked(this.view) || verdicts.has(id)) return;

    const selectedLabel = choices.get(id) ?? label;
    this.check += 1;
    const { check } = this;
    this.change({
      choices: new Map(choices).set(id, selectedLabel),
      isChecking: true,
      checkError: '',
    });
    try {
      const verdict = await this.calls.checkExamAnswer(stage.ticket, id, selectedLabel);
      if (check !== this.check) return;
      const { correct } = verdict;
      this.change({ verdicts: new Map(verdicts).set(id, verdict), isChecking: correct });
      tell(correct);
      if (!correct) return;
      await waitForAnswerFeedback();
      if (check !== this.check) return;
      if (Date.now() < this.view.endsAt) this.change(followingOn(stage, index));
      await waitForPressEnd();
      if (check === this.check) this.change({ isChecking: false });
    } catch (error) {
      if (check === this.check) this.change({ isChecking: false, checkError: errorMessage(error) });
    }
  }

  /** Also after the end, to look through the paper. */
  showQuestion(index: number, isSheetOpen = this.view.isSheetOpen) {
    const { isBusy, isChecking } = this.view;
    if (!isBusy && !isChecking) this.change({ index, isSheetOpen, checkError: '' });
  }

  readonly pickQuestion = (index: number) => this.showQuestion(index, false);

  readonly toggleSheet = () => this.change({ isSheetOpen: !this.view.isSheetOpen });
}

/** The next question, or after the last one the sheet. */
const followingOn = ({ questions }: ExamStage, index: number): Partial<ExamView> =>
  index + 1 < questions.length ? { index: index + 1 } : { isSheetOpen: true };

const toSubmission = (
  { ticket, questions }: ExamStage,
  choices: ExamView['choices'],
): ExamSubmission => ({
  ticket,
  answers: questions.flatMap(({ questionId }) => {
    const selectedLabel = choices.get(questionId);
    return selectedLabel === undefined ? [] : { questionId, selectedLabel };
  }),
});
