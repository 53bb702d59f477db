import { useNavigation } from 'expo-router';
import { openPage } from './open-page';
import type { AskedPath, Page, RouteAnswers } from './route-params';
import { createRouteResult } from './route-result';

type PageAt<Path> = Extract<Page, { pathname: AskedPath }> & { pathname: Path };

/** Gives a function that opens a page and waits for its answer: nothing when it is left without one. */
export function useAskPage() {
  const navigation = useNavigation();

  return async <Path extends AskedPath>(page: PageAt<Path>) => {
    // The second press of a double press comes while the page is already on its way.
    if (!navigation.isFocused()) return undefined;
    const { id, completion } = createRouteResult<RouteAnswers[Path]>();
    openPage({ ...page, params: { ...page.params, resultId: id } } as Page);
    return completion.catch(() => undefined);
  };
}
