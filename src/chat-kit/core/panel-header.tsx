/*
 * Draws the bar at the top of a panel, with a centred title and a cross at the right. The whole
 * bar is one press area, so the cross is only a sign and has no handler.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, palette } from '@/ui/theme';

interface PanelHeaderProps {
  title: string;
  onClose: () => void;
}

/** Closes wherever it is pressed. */
export function PanelHeader({ title, onClose }: PanelHeaderProps) {
  return (
    <PressArea aria-label={`关闭${title}`} onPress={onClose} pressedOpacity={1} style={styles.bar}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.mark}>
        <Icon color={palette.gray500} icon={X} size={20} />
      </View>
    </PressArea>
  );
}

/**
 * The cross takes up 16 + 20 = 36 points from the right, so the padding of 48 keeps a long title
 * off it, and the same on the left keeps the title centred.
 */
const styles = StyleSheet.create({
  bar: { height: layout.headerHeight, justifyContent: 'center', paddingHorizontal: 48 },
  title: { ...pageText.title, fontWeight: '700', textAlign: 'center' },
  mark: { position: 'absolute', right: 16 },
});
