/*
 * Lays the controls, the waiting sign and the failure over the picture of the player that
 * useVodPlayer runs. The picture's load starts that player, and the hook's status and error decide
 * what lies on top: the waiting sign while there is a status, the controls once neither is left. A
 * failure is written here only if nobody listens through onError.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FillModeType, PlayerViewComponent } from '@/platform/video-kit';
import { colors, palette, radii, spacing, typography } from '@/ui/theme';
import { PlayerControls } from './player-controls';
import { useVodPlayer, type VodPlayerOptions } from './use-vod-player';
import { VideoWaiting } from './video-waiting';

/**
 * Partial makes the player's options optional; the source is required again, for it has no
 * default.
 */
interface VodPlayerViewProps extends Partial<VodPlayerOptions> {
  source: VodPlayerOptions['source'];
  style?: StyleProp<ViewStyle>;
  /** Of the picture alone, which is else as wide as the view, at 16:9. */
  playerStyle?: StyleProp<ViewStyle>;
  showControls?: boolean;
  onDoubleTap?: () => void;
}

/** One video with its loading and its failure. Another video takes another view. */
export function VodPlayerView({
  style,
  playerStyle,
  showControls = false,
  onDoubleTap,
  active = true,
  isCovered = false,
  autoPlay = true,
  loop = false,
  fillMode = FillModeType.FillModeAspectFit,
  ...options
}: VodPlayerViewProps) {
  // The defaults have to be filled in before this call, as the hook has none of its own. The rest
  // holds the source and both callbacks.
  const player = useVodPlayer({ ...options, active, isCovered, autoPlay, loop, fillMode });
  const { status, error } = player;
  return (
    <View style={[styles.box, style]}>
      <PlayerViewComponent
        onLoad={player.start}
        style={playerStyle ?? styles.wide}
        viewId={player.viewId}
      />
      {showControls && !status && !error && (
        <PlayerControls
          active={active}
          isPaused={player.isPaused}
          onDoubleTap={onDoubleTap}
          onTogglePause={player.togglePause}
          playback={player.playback}
        />
      )}
      {status && <VideoWaiting label={status} />}
      {error !== '' && !options.onError && (
        <View style={styles.error}>
          <Text style={styles.errorText}>{error}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: '#000' },
  wide: { width: '100%', aspectRatio: 16 / 9 },
  error: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: spacing.sm,
    backgroundColor: colors.danger,
  },
  errorText: { color: palette.white, fontSize: typography.caption },
});
