/*
 * Draws one service of the list as a picture with its name and a button beside it. The button
 * alone reacts to a press and calls the parent, which knows what service the card stands for.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ServiceCategory } from '@/services/api/drone-order';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

/**
 * Taken from the category type, so it follows the shape of the API without a second definition.
 */
export type ServiceItem = ServiceCategory['list'][number];

interface ServiceCardProps {
  item: ServiceItem;
  /**
   * Gets no argument, so the caller has to bind the item and its category.
   */
  onOpen: () => void;
}

/**
 * An empty iconUrl leaves the frame blank but in place, which keeps the names of all cards in
 * line. The button's label includes the service name, because its visible text is the same on
 * every card.
 */
export function ServiceCard({ item: { itemName, iconUrl }, onOpen }: ServiceCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.frame}>
        {iconUrl ? <Picture source={resolveImageUrl(iconUrl)} style={styles.picture} /> : null}
      </View>
      <View style={styles.side}>
        <Text style={pageText.secondary}>{itemName}</Text>
        <PressArea
          aria-label={`查看详情 ${itemName}`}
          hitSlop={10}
          onPress={onOpen}
          style={styles.button}
        >
          <Text style={styles.buttonText}>查看详情</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The frame clips the picture to its rounded corners. The side column stretches to at least the
 * frame's height, which puts the name at its top and the button at its bottom.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: spacing.sm, paddingVertical: spacing.xs },
  frame: {
    width: 80,
    height: 80,
    overflow: 'hidden',
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  picture: { width: '100%', height: '100%' },
  side: { flex: 1, justifyContent: 'space-between', gap: spacing.xs },
  button: {
    alignSelf: 'flex-end',
    // Large letters may take the gap beside the picture.
    marginLeft: -spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chrome,
  },
  buttonText: { ...pageText.footnote, color: firstLevelTheme.chromeText },
});
