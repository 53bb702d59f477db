/** What demo 2 gives back to the page that opened it. */
export interface Demo2Answer {
  confirmed: boolean;
  value: string;
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/demo2': Demo2Answer;
  }
}
