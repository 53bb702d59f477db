/** What the pilot page answers; null in its place stands for no particular pilot. */
export interface FlyerSelection {
  id: string;
  /** May be empty. */
  name: string;
  /** As the pilot's card shows it. */
  distance: string;
  /** Object key or address. */
  avatarUrl?: string;
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/user/create-order/select-flyer': FlyerSelection | null;
  }
}
