import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { ErrorText } from '@/features/exam/kit/error-text';
import { useInFront } from '@/hooks/use-in-front';
import { Video, type VideoHandle, type VideoStatus } from '@/platform/video';
import { palette, radii, spacing } from '@/ui/theme';

const PATIENCE_MS = 15_000;

/** Plays a video once, and says so when that fails. Each further try has a player of its own. */
export function CourseVideoPlayer({ uri }: { uri: string }) {
  const [tries, setTries] = useState(0);
  return <Playback key={tries} onRetry={() => setTries(tries + 1)} uri={uri} />;
}

interface PlaybackProps {
  uri: string;
  onRetry: () => void;
}

function Playback({ uri, onRetry }: PlaybackProps) {
  const player = useRef<VideoHandle>(null);
  const [status, setStatus] = useState<VideoStatus>(uri ? 'loading' : 'failed');

  // Where the line is cut, browsers wait for minutes or for ever. What still comes plays all the same.
  useEffect(() => {
    if (status !== 'loading') return;
    const timer = setTimeout(() => setStatus('failed'), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [status]);

  const isInFront = useInFront();
  const start = useEffectEvent(() => {
    // The status tells of failures. A browser may also wait for a press on its controls.
    if (isInFront) player.current?.play().catch(() => {});
  });
  useEffect(() => start(), []);
  useEffect(() => {
    if (!isInFront) player.current?.pause();
  }, [isInFront]);

  return (
    <View style={styles.block}>
      <View style={styles.picture}>
        <Video
          contentFit="contain"
          // Some browsers show there that they still load, also after a failure.
          hasControls={status !== 'failed'}
          hasCover={false}
          onStatusChange={setStatus}
          ref={player}
          staysInPage
          url={uri}
        />
        {status === 'loading' && (
          <View style={styles.waiting}>
            <View style={styles.plate}>
              <ActivityIndicator color={palette.white} />
              <Text style={styles.waitingText}>视频加载中…</Text>
            </View>
          </View>
        )}
      </View>
      {status === 'failed' && (
        <>
          <ErrorText error="视频暂时无法播放，请检查网络后重试" />
          <CaacButton label="重新播放" onPress={onRetry} secondary />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.md },
  picture: { aspectRatio: 16 / 9, backgroundColor: palette.black },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // Over the picture, and over what the browser's controls show of their own.
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minWidth: 104,
    minHeight: 104,
    padding: spacing.xs,
    borderRadius: radii.md,
    backgroundColor: palette.black,
  },
  waitingText: { color: palette.white, fontSize: 13 },
});
