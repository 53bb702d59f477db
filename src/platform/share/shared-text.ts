export interface SharedText {
  /** For apps that have a place for one, such as the subject of a mail. */
  title: string;
  message: string;
}

export type ShareOutcome = 'shared' | 'copied';
