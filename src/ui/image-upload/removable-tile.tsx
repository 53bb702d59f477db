import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { uploadColors } from './upload-colors';

interface RemovableTileProps {
  /** What the cross does, for screen readers. */
  label: string;
  size: number;
  onRemove: () => void;
  children: ReactNode;
}

/** What was picked, with a cross in its corner. */
export function RemovableTile({ label, size, onRemove, children }: RemovableTileProps) {
  return (
    <View style={{ width: size, height: size }}>
      {children}
      <PressArea aria-label={label} onPress={onRemove} style={styles.remove}>
        <View style={styles.badge}>
          <Icon color={uploadColors.remove} icon={CircleX} size={20} />
        </View>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  // Larger than its badge, for thumbs; the badge sticks out by 6.
  remove: {
    position: 'absolute',
    top: -12,
    right: -12,
    paddingTop: 6,
    paddingRight: 6,
    paddingBottom: 12,
    paddingLeft: 12,
  },
  badge: { borderRadius: 10, backgroundColor: palette.white },
});
