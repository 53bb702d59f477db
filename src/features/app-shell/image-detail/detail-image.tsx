/*
 * Shows one image of the detail page in a pressable area that takes on the image's proportions.
 * Loading starts with a square and an indicator; success sets the real height and uncovers the
 * picture, and failure puts a notice in its place. The press works in all three states.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { colors, spacing } from '@/ui/theme';

interface DetailImageProps {
  uri: string;
  width: number;
  label: string;
  onPress: () => void;
}

/** As wide as the page, and square until its real height is known. */
export function DetailImage({ uri, width, label, onPress }: DetailImageProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [height, setHeight] = useState(width);

  return (
    <PressArea aria-label={label} onPress={onPress} style={{ width, height }}>
      {state === 'failed' ? (
        <View style={styles.block}>
          <Icon color={colors.textTertiary} icon={ImageIcon} size={48} />
          <Text style={darkText.secondary}>图片加载失败</Text>
        </View>
      ) : (
        <Picture
          cachePolicy="memory-disk"
          contentFit="contain"
          onError={() => setState('failed')}
          onLoad={({ source }) => {
            // Scales the height to the page: at a width of 390, an image of 1000 by 500 gets 195.
            // A reported width of 0 would make the division useless, so the square is kept then.
            if (source.width > 0) setHeight((width * source.height) / source.width);
            setState('loaded');
          }}
          source={uri}
          style={StyleSheet.absoluteFill}
          transition={200}
        />
      )}
      {state === 'loading' ? (
        <View style={styles.block}>
          <LoadingIndicator inverse size="page" variant="white" />
        </View>
      ) : null}
    </PressArea>
  );
}

/**
 * Fills the whole press area. The loading block comes after the picture and has its own
 * background, so it hides the picture until it has loaded.
 */
const styles = StyleSheet.create({
  block: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    backgroundColor: colors.card,
  },
});
