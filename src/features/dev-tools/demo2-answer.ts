/** What demo 2 gives back to the page that opened it. */
export interface Demo2Answer {
  confirmed: boolean;
  value: string;
}
