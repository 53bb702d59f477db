import { useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { getCurrentRole } from '@/core/storage';
import { SetViewPage } from './editor/set-view-page';
import { GetViewPage } from './get-view-page';

/** A pilot's homepage as visitors see it, and the own one as its editor. */
export function ProfileIntroPage() {
  const { id = '', view } = useRouteParams<'/profile/intro'>();
  const [role] = useState(getCurrentRole);
  const isEditor = role === 'pilot' && view !== 'public' && !id;
  return isEditor ? <SetViewPage /> : <GetViewPage id={id} />;
}
