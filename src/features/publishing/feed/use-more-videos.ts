import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSingleRun } from '@/hooks/use-single-run';
import { onNetworkReturn } from '@/platform/network-return';

/** Pages can be without any video that can be played, and some of them are passed over unasked. */
const PAGES_IN_A_GO = 5;

/**
 * Asks for more videos once an end of the list is reached. `load` tells whether it got an answer.
 * `askAgain` is for whoever is still at the end then, and tries to go on.
 */
export function useMoreVideos(isAtEnd: boolean, load: () => Promise<boolean>) {
  const { busy: loading, run } = useSingleRun();
  const [answers, setAnswers] = useState(0);
  const pagesLeft = useRef(PAGES_IN_A_GO);

  async function ask() {
    let isAnswered = false;
    await run(async () => {
      pagesLeft.current -= 1;
      isAnswered = await load();
    });
    if (isAnswered) setAnswers((count) => count + 1);
  }

  function askAgain() {
    if (!isAtEnd) return;
    pagesLeft.current = PAGES_IN_A_GO;
    ask();
  }

  const goOn = useEffectEvent(() => {
    if (!isAtEnd) pagesLeft.current = PAGES_IN_A_GO;
    else if (pagesLeft.current > 0) ask();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer may have left the end where it was.
  useEffect(() => {
    goOn();
  }, [isAtEnd, answers]);

  const heedNetwork = useEffectEvent(askAgain);
  useEffect(() => onNetworkReturn(() => heedNetwork()), []);

  return { loading, askAgain };
}
