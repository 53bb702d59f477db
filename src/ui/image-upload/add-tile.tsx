/*
 * Draws the square button with a camera icon and a one-line label that ImageUpload shows while
 * there is room for more pictures.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { uploadColors } from './upload-colors';

interface AddTileProps {
  label: string;
  /**
   * Sets both sides of the square. The icon and the text keep their own sizes, so a small tile
   * leaves the label little width before it is cut off.
   */
  size: number;
  borderRadius: number;
  onPress: () => void;
}

export function AddTile({ label, size, borderRadius, onPress }: AddTileProps) {
  return (
    <PressArea onPress={onPress} style={[styles.tile, { width: size, height: size, borderRadius }]}>
      <Icon color={uploadColors.hint} icon={Camera} size={28} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: uploadColors.ground,
  },
  label: { color: uploadColors.hint, fontSize: 11 },
});
