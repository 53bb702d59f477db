import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';
import { goBack } from './go-back';
import type { AskedPath, RouteAnswers } from './route-params';
import { rejectRouteResult, resolveRouteResult } from './route-result';
import { useNavigationGuard } from './use-navigation-guard';
import { useRouteParams } from './use-route-params';

/**
 * Answers the page that asked this one, which gives its own path: without it no answer compiles. Leaving
 * without an answer tells the other page that nothing was picked.
 */
export function useRouteAnswer<Path extends AskedPath = never>() {
  const { resultId } = useRouteParams<AskedPath>();
  const navigation = useNavigation();
  const leaveOnce = useNavigationGuard();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!resultId) return;
    clearTimeout(leaving.current);
    return () => {
      // In development React also runs this on screens that stay, and then the effect once more.
      leaving.current = setTimeout(() => rejectRouteResult(resultId, new Error('cancelled')));
    };
  }, [resultId]);

  function giveAnswer(answer: RouteAnswers[Path]) {
    if (resultId) resolveRouteResult(resultId, answer);
  }

  return {
    isAsked: Boolean(resultId),
    giveAnswer,
    /** Without an answer it only leaves. */
    answerAndLeave: (answer?: RouteAnswers[Path]) =>
      leaveOnce(() => {
        if (answer !== undefined) giveAnswer(answer);
        // Somebody may have left while the answer was made: the page below must not go too.
        if (navigation.isFocused()) goBack();
      }),
  };
}
