/*
 * Reports a view once the same post has stayed for 800 ms, and passes the new count on.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { incrementPostView } from '@/services/api/publish';

const WATCHED_MS = 800;

/** Counts each post that was watched for a moment, once a visit. */
export function useCountView(
  postId: string | undefined,
  onCounted: (postId: string, viewCount: number) => void,
) {
  const counted = useRef(new Set<string>()).current;
  const tell = useEffectEvent(onCounted);

  useEffect(() => {
    if (!postId || counted.has(postId)) return;
    const timer = setTimeout(() => {
      // Noted before the answer, so a quick return sends nothing twice; a failure takes it out for
      // a later try.
      counted.add(postId);
      incrementPostView(postId).then(
        ({ viewCount }) => viewCount !== undefined && tell(postId, viewCount),
        () => counted.delete(postId),
      );
    }, WATCHED_MS);
    return () => clearTimeout(timer);
  }, [postId, counted]);
}
