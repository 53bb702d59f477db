/*
 * Shows a picture in a box that first takes all the room allowed and shrinks to the picture's
 * proportions once its size is known from loading.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LoadFailure } from '@/ui/image-preview/page-overlays';
import { Picture } from '@/ui/picture';
import { palette } from '@/ui/theme';

interface Size {
  width: number;
  height: number;
}

const HEIGHT_SHARE = 0.8;

/** A whole picture, as large as the window has room for it, and no larger than what it shows. */
export function FittedPicture({ address }: { address: string }) {
  const { width, height } = useWindowDimensions();
  const [size, setSize] = useState<Size>();
  const [failed, setFailed] = useState(false);
  // Full width, but only 0.8 of the height: a window of 400 by 800 leaves 400 by 640.
  const room = { width, height: height * HEIGHT_SHARE };

  // The failure replaces the picture, so clearing the flag mounts it afresh and thereby loads it
  // again.
  if (failed) return <LoadFailure onReload={() => setFailed(false)} />;
  return (
    <View style={[styles.box, size ? scaleTo(size, room) : room]}>
      {!size && <ActivityIndicator color={palette.white} />}
      <Picture
        contentFit="contain"
        onError={() => setFailed(true)}
        onLoad={({ source }) => setSize(source)}
        source={address}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

function scaleTo(size: Size, room: Size): Size {
  // The smaller ratio keeps both sides inside the room. 800 by 600 in 400 by 640 gives min(0.5,
  // 1.07) = 0.5, so 400 by 300; a small picture is scaled up likewise.
  const scale = Math.min(room.width / size.width, room.height / size.height);
  return { width: size.width * scale, height: size.height * scale };
}

const styles = StyleSheet.create({ box: { justifyContent: 'center' } });
