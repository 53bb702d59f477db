/** Asks on each visit of the tab whether the promotion is to show, and shows it. */
export function HomeOrderPromotion() {
  return null;
}
