export const ANSWER_FEEDBACK_DURATION_MS = 500;

/** The time for which a right answer stays in view. Whoever waits looks again whether to go on. */
export const waitForAnswerFeedback = () =>
  new Promise<void>((resolve) => setTimeout(resolve, ANSWER_FEEDBACK_DURATION_MS));
