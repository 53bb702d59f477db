import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { useNetworkReturn } from '@/platform/network-return';

/**
 * A picture that screen readers pass over, unless it has a label of its own. One that the network has
 * failed is loaded again when the network may be back.
 */
export function Picture({ onError, onLoad, ...props }: ImageProps) {
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useNetworkReturn(failed, () => {
    setFailed(false);
    setAttempt(attempt + 1);
  });
  return (
    <Image
      // In the browser this becomes the picture's "alt"; the property of that name is ignored there.
      accessibilityLabel=""
      {...props}
      key={attempt}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
      onLoad={(event) => {
        setFailed(false);
        onLoad?.(event);
      }}
    />
  );
}
