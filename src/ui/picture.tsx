import { useEffect, useRef, useState } from 'react';
import { Image, type ImageProps } from '@/platform/image';
import { onNetworkReturn } from '@/platform/network-return';

/** A weak network fails without ever being gone, and nobody tells when it is better. */
const TRY_AFTER_MS = [3000, 10_000, 30_000];

/**
 * A picture that screen readers pass over, unless it has an `accessibilityLabel`. One that the network
 * has failed is loaded again when the network may be back.
 */
export function Picture({ onError, onLoad, ...props }: ImageProps) {
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const tries = useRef(0);

  useEffect(() => {
    if (!failed) return;
    function tryAgain(triesSoFar: number) {
      tries.current = triesSoFar;
      setFailed(false);
      setAttempt((last) => last + 1);
    }
    const delay = TRY_AFTER_MS[tries.current];
    const timer = delay && setTimeout(() => tryAgain(tries.current + 1), delay);
    const stopListening = onNetworkReturn(() => tryAgain(0));
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [failed]);

  return (
    <Image
      {...props}
      key={attempt}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
      onLoad={(event) => {
        tries.current = 0;
        setFailed(false);
        onLoad?.(event);
      }}
    />
  );
}
