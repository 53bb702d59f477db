/** A timer that is so late was held up with the whole script, such as in the background of a phone. */
const HELD_UP_MS = 1000;

/** Calls `onStandstill` once nothing has moved for so long. Gives what tells of a move, and what ends it. */
export function watchStandstill(longestMs: number, onStandstill: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const end = () => clearTimeout(timer);
  function tellMove() {
    end();
    const endsAt = Date.now() + longestMs;
    timer = setTimeout(() => {
      // What has moved meanwhile is told only now.
      if (Date.now() > endsAt + HELD_UP_MS) tellMove();
      else onStandstill();
    }, longestMs);
  }
  tellMove();
  return { tellMove, end };
}
