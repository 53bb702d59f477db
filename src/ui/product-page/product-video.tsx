/*
 * Plays one product video with a single button of its own in place of the player's controls. A
 * press asks the player to play or pause, and the player reports back through onPlayingChange.
 * That reported state picks the icon and the next action, and drives the hook that hides the
 * button after a moment.
 */
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { toast } from '@/core/toast';
import { useInFront } from '@/hooks/use-in-front';
import { useSingleRun } from '@/hooks/use-single-run';
import { FreeTapArea } from '@/platform/free-taps';
import { Video, type VideoHandle } from '@/platform/video';
import { Icon } from '@/ui/icon';
import { LoadingGif } from '@/ui/loading/loading-gif';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { useBriefControls } from './use-brief-controls';

interface ProductVideoProps {
  /** Complete. */
  url: string;
  /** False while one of the pictures shows in its place. */
  isShown: boolean;
  style: StyleProp<ViewStyle>;
}

/** Plays once, and pauses as soon as something else shows in its place. */
export function ProductVideo({ url, isShown, style }: ProductVideoProps) {
  const player = useRef<VideoHandle>(null);
  const [isPlaying, setIsPlaying] = useState(false);
  const { busy: isStarting, run } = useSingleRun();
  const controls = useBriefControls(isPlaying);
  const turnOnce = useNavigationGuard(DOUBLE_PRESS_MS);

  // The hook stands first on purpose: after the and sign it would be skipped whenever isShown is
  // false, and React needs the same hooks on each render.
  const isInFront = useInFront() && isShown;
  // Works one way: losing the front pauses, while coming back starts nothing and leaves that to a
  // press.
  useEffect(() => {
    if (!isInFront) player.current?.pause();
  }, [isInFront]);

  function turn() {
    // Until it plays: on a slow line that takes longer, and somebody may leave before.
    controls.keep();
    // Pausing is done at once. Starting goes through the single run, whose busy flag shows the
    // loading picture while play is pending and keeps the button visible.
    if (isPlaying) player.current?.pause();
    else run(start);
  }

  async function start() {
    try {
      await player.current?.play();
    } catch {
      toast.error('视频播放失败');
      // A tap during the wait may have set the timer that hides the button. As isPlaying has not
      // changed, no effect would bring it back, so this does.
      controls.keep();
    }
  }

  return (
    <View style={style}>
      <FreeTapArea onTap={controls.showBriefly}>
        <Video
          contentFit="cover"
          hasControls={false}
          hasCover={false}
          onPlayingChange={setIsPlaying}
          ref={player}
          url={url}
        />
        <PressArea
          aria-label={isPlaying ? '暂停' : '播放'}
          onFocus={isPlaying ? controls.showBriefly : controls.keep}
          onPress={() => turnOnce(turn)}
          style={[styles.button, !controls.areShown && !isStarting && styles.hidden]}
        >
          {isStarting ? (
            <LoadingGif style={styles.waiting} />
          ) : (
            <Icon color={palette.white} filled icon={isPlaying ? Pause : Play} size={26} />
          )}
        </PressArea>
      </FreeTapArea>
    </View>
  );
}

/**
 * Half of it is the corner radius, which makes the button a circle.
 */
const BUTTON_SIZE = 56;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    margin: 'auto',
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  // Keys still reach it.
  hidden: { opacity: 0, pointerEvents: 'none' },
  waiting: { width: 28, height: 28 },
});
