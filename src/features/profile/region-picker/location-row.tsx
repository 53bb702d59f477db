import MapPin from 'lucide-react-native/icons/map-pin';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

interface LocationRowProps {
  /** The located city, or how the search for it stands. */
  text: string;
  /** None without a city. */
  onPress?: () => void;
  onRelocate: () => void;
  relocating: boolean;
}

export function LocationRow({ text, onPress, onRelocate, relocating }: LocationRowProps) {
  return (
    <View style={styles.row}>
      <PressArea disabled={!onPress} onPress={onPress} style={styles.place}>
        <Icon color={firstLevelTheme.accent} icon={MapPin} size={18} />
        <Text style={styles.label}>当前定位</Text>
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
  label: { color: firstLevelTheme.textSecondary, fontSize: typography.secondary },
  text: {
    flex: 1,
    color: firstLevelTheme.text,
    fontSize: typography.body,
    fontWeight: '600',
  },
  status: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
  relocate: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: spacing.xxs,
    alignItems: 'center',
    paddingHorizontal: layout.pagePadding,
  },
  link: { color: firstLevelTheme.info, fontSize: typography.secondary },
  busy: { opacity: 0.5 },
});
