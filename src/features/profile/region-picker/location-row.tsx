/*
 * Puts two press areas side by side: the wide one chooses the located place, the narrow one
 * locates anew. Whether there is a city shows in `onPress` alone: without it the wide area can't
 * be pressed, and `text` is drawn as a status instead of a bold name. The row keeps no state, so
 * the parent has to pass a text and an `onPress` that fit together.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface LocationRowProps {
  /** The located city, or how the search for it stands. */
  text: string;
  /** None without a city. */
  onPress?: () => void;
  /**
   * Doesn't depend on `onPress`, so a search that found no city can be repeated.
   */
  onRelocate: () => void;
  /**
   * Blocks and fades only the narrow area. A city found earlier can still be chosen meanwhile, as
   * long as `onPress` is passed.
   */
  relocating: boolean;
}

export function LocationRow({ text, onPress, onRelocate, relocating }: LocationRowProps) {
  return (
    <View style={styles.row}>
      <PressArea disabled={!onPress} onPress={onPress} style={styles.place}>
        <Icon color={firstLevelTheme.accent} icon={MapPin} size={18} />
        <Text style={pageText.secondary}>当前定位</Text>
        <Text numberOfLines={1} style={[styles.text, !onPress && styles.status]}>
          {text}
        </Text>
      </PressArea>
      <PressArea
        disabled={relocating}
        onPress={onRelocate}
        style={[styles.relocate, relocating && styles.busy]}
      >
        <Icon color={firstLevelTheme.info} icon={RefreshCw} size={16} />
        <Text style={styles.link}>重新定位</Text>
      </PressArea>
    </View>
  );
}

/**
 * `place` takes the width that `relocate` leaves over, and `text` takes what is left within it, so
 * a long city name is cut short instead of pushing the link out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  place: {
    flex: 1,
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: spacing.xs,
    alignItems: 'center',
    paddingLeft: layout.pagePadding,
  },
  text: { ...pageText.body, flex: 1, fontWeight: '600' },
  status: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
  relocate: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: spacing.xxs,
    alignItems: 'center',
    paddingHorizontal: layout.pagePadding,
  },
  link: { ...pageText.label, color: firstLevelTheme.info },
  busy: { opacity: 0.5 },
});
