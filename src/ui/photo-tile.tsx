import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { previewImages } from './image-preview';
import { Picture } from './picture';
import { PressArea } from './press-area';

interface PhotoTileProps {
  /** Complete addresses. */
  photos: readonly string[];
  /** Of the one that shows here. */
  index: number;
  label: string;
  style: StyleProp<ViewStyle>;
}

/** One of several photos; a press opens them all over the whole screen. */
export function PhotoTile({ photos, index, label, style }: PhotoTileProps) {
  return (
    <PressArea
      aria-label={label}
      onPress={() => previewImages(photos, index)}
      style={[styles.tile, style]}
    >
      <Picture
        cachePolicy="memory-disk"
        contentFit="cover"
        source={photos[index]}
        style={StyleSheet.absoluteFill}
        transition={150}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({ tile: { overflow: 'hidden' } });
