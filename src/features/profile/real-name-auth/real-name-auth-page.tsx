/*
 * Picks which stage of the identity check is on screen and carries the token from one stage to the
 * next. The form's entries start a liveness check, whose address opens the check page; the token
 * it comes back with, or one in the route, goes to the recheck. The entries live here and not in
 * the form, so they are still there after a cancelled or failed check.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOwnRecord } from '@/features/profile/use-own-record';
import { showAlert } from '@/platform/alert';
import { LivenessPage } from './liveness-page';
import { RealNameForm } from './real-name-form';
import { ResultPage } from './result-page';
import { readAuthToken } from './return-address';
import { useLivenessStart } from './use-liveness-start';
import { useRecheck } from './use-recheck';
import { VerifiedPage } from './verified-page';
import { VerifyingPage } from './verifying-page';

/** Verifies who somebody is, by identity card and face. */
export function RealNameAuthPage() {
  const { authToken } = useRouteParams<'/profile/real-name-auth'>();
  const { person, refresh } = useOwnRecord();
  const [identity, setIdentity] = useState({ cardName: '', cardNo: '' });
  const [livenessUri, setLivenessUri] = useState<string>();
  const { starting, start } = useLivenessStart(setLivenessUri);
  const { verifying, result, recheck, clearResult } = useRecheck(async () => {
    await refresh();
    return person.realPerson;
  });

  function finishCheck(token: string) {
    // Dropping the address takes the check page off the screen however the check ended; otherwise
    // a cancelled check would stay there instead of giving way to the form.
    setLivenessUri(undefined);
    if (token) recheck(token);
    else showAlert('提示', '人脸识别已取消，可重新提交');
  }

  const finishByLink = useEffectEvent(finishCheck);
  // Before anything shows: the form would flash up.
  useLayoutEffect(() => {
    if (authToken) finishByLink(authToken);
  }, [authToken]);

  // The order decides what wins: a running recheck hides everything else, and a fresh result comes
  // before the verified page, as a passed check can make `person.realPerson` true while its result
  // is still being read.
  if (verifying) return <VerifyingPage />;
  if (result) return <ResultPage onRetry={clearResult} result={result} />;
  if (person.realPerson) return <VerifiedPage cardName={person.cardName} cardNo={person.cardNo} />;
  if (livenessUri) {
    return (
      <LivenessPage
        onBack={() => setLivenessUri(undefined)}
        onReturn={(address) => finishCheck(readAuthToken(address))}
        uri={livenessUri}
      />
    );
  }
  return (
    <RealNameForm
      identity={identity}
      onChange={(changes) => setIdentity((current) => ({ ...current, ...changes }))}
      onSubmit={() => start(identity)}
      starting={starting}
    />
  );
}
