import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';

interface AutoWidthImageProps {
  /** Complete. */
  uri: string;
  index: number;
  onPress: (index: number) => void;
}

/** As wide as its place, and as high as the picture then is. Until it has come, that is a square. */
export function AutoWidthImage({ uri, index, onPress }: AutoWidthImageProps) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <PressArea aria-label={`预览商品详情图${index + 1}`} onPress={() => onPress(index)}>
      <Picture
        accessibilityLabel={`商品详情图${index + 1}`}
        cachePolicy="memory-disk"
        contentFit="contain"
        onLoad={({ source: { width, height } }) => {
          if (width > 0 && height > 0) setAspectRatio(width / height);
        }}
        source={uri}
        style={[styles.picture, { aspectRatio }]}
        transition={120}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
