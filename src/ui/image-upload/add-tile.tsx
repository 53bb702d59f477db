import Camera from 'lucide-react-native/icons/camera';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Icon } from '@/ui/icon';
import { uploadColors } from './upload-colors';

interface AddTileProps {
  label: string;
  size: number;
  borderRadius: number;
  onPress: () => void;
}

export function AddTile({ label, size, borderRadius, onPress }: AddTileProps) {
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        styles.tile,
        { width: size, height: size, borderRadius },
        pressed && styles.pressed,
      ]}
    >
      <Icon color={uploadColors.hint} icon={Camera} size={28} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: uploadColors.ground,
  },
  pressed: { opacity: 0.7 },
  label: { color: uploadColors.hint, fontSize: 11 },
});
