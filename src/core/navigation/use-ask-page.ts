import { useNavigation } from 'expo-router';
import { openPage } from './open-page';
import type { AskedPath, Page } from './route-params';
import { createRouteResult } from './route-result';

type AskedPage = Extract<Page, { pathname: AskedPath }>;

/** Gives a function that opens a page and waits for its answer: nothing when it is left without one. */
export function useAskPage() {
  const navigation = useNavigation();

  return async <Answer>({ pathname, params }: AskedPage): Promise<Answer | undefined> => {
    // The second press of a double press comes while the page is already on its way.
    if (!navigation.isFocused()) return undefined;
    const { id, completion } = createRouteResult<Answer>();
    openPage({ pathname, params: { ...params, resultId: id } } as Page);
    return completion.catch(() => undefined);
  };
}
