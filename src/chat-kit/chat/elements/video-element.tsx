/*
 * Plays a video message inside its bubble, with a still picture over the player until it is
 * started. `isCoverShown` steers it all: while true, the player has no controls and leaves presses
 * to the bubble; `play` turns it off, and the end of the video turns it on again. A copy can't be
 * played, and draws no player at all if it has a still picture to show.
 */
import Play from 'lucide-react-native/icons/play';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import type { ContentOf, MessageModel } from '@/platform/im';
import { Video, type VideoHandle } from '@/platform/video';
import { Icon } from '@/ui/icon';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { getBubbleCorners } from './bubble-corners';
import { useMediaBox } from './media-box';

interface VideoElementProps {
  data: ContentOf<'video'>;
  flow: MessageModel['flow'];
  isJoinedMessage: boolean;
  /** Only looks like it: there is a second player just where the video's first picture is the cover. */
  isCopy: boolean;
}

export function VideoElement({ data, flow, isJoinedMessage, isCopy }: VideoElementProps) {
  const player = useRef<VideoHandle>(null);
  const [isCoverShown, setIsCoverShown] = useState(true);
  // It would be heard on from below the next page.
  useCloseWithPage(() => player.current?.pause());

  async function play() {
    // Comes before the player starts, so the controls are there even if starting fails; the cover
    // then stays away and the error is only logged.
    setIsCoverShown(false);
    try {
      // The handle is missing while no player is mounted, in which case nothing happens.
      await player.current?.play();
    } catch (error) {
      console.warn('Error playing video:', error);
    }
  }

  const { url, snapshotUrl, snapshotWidth, snapshotHeight } = data;
  // The box takes its shape from the still picture's measures. The video's own url goes along
  // because it is the key under which the size of a video just sent from here is looked up.
  const box = useMediaBox({ url, width: snapshotWidth, height: snapshotHeight });
  // Upright and square boxes are filled, wide ones show the whole picture: 120 by 200 gives
  // "cover", 200 by 120 "contain". Player and still picture share the value, so the image doesn't
  // jump when one gives way to the other.
  const contentFit = box.height >= box.width ? 'cover' : 'contain';
  return (
    <View
      style={[
        styles.box,
        box,
        getBubbleCorners(flow, isJoinedMessage),
        !isCoverShown && styles.uncovered,
      ]}
    >
      {isCopy && snapshotUrl ? null : (
        // Once the cover is gone, presses are meant for the player's controls and not for the bubble.
        <View onStartShouldSetResponder={() => !isCoverShown} style={StyleSheet.absoluteFill}>
          <Video
            contentFit={contentFit}
            hasControls={!isCoverShown}
            hasCover={snapshotUrl !== ''}
            onEnd={() => setIsCoverShown(true)}
            ref={player}
            url={url}
          />
        </View>
      )}
      {isCoverShown && snapshotUrl ? (
        <Picture
          contentFit={contentFit}
          draggable={false}
          source={snapshotUrl}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <PressArea aria-label="播放视频" disabled={isCopy} onPress={play} style={styles.play}>
        <Icon color={palette.white} filled icon={Play} size={20} />
      </PressArea>
    </View>
  );
}

/**
 * Half of it is the corner radius, which makes the button a circle.
 */
const PLAY_SIZE = 40;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#F2F7FF',
  },
  // The message's time would lie over the player's controls.
  uncovered: { zIndex: 1 },
  play: {
    width: PLAY_SIZE,
    height: PLAY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 2,
    borderRadius: PLAY_SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
