/** A question as it is written down. Which letter is right comes by chance. */
export interface QuestionText {
  stem: string;
  right: string;
  wrong: readonly [string, string];
  /** The reason, without any letter. */
  why: string;
}
