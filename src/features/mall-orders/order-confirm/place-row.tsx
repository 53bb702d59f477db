import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import { joinSpoken } from '@/ui/formats';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface PlaceRowProps {
  icon: IconProps['icon'];
  caption: string;
  place?: string;
  /** Stands in place of an empty place. */
  placeholder?: string;
  lines?: number;
  detail?: string;
  /** What a press does, for screen readers. */
  label: string;
  onPress: () => void;
  /** Stands at the row's end. */
  children: ReactNode;
}

/** Where the goods change hands. */
export function PlaceRow({
  icon,
  caption,
  place,
  placeholder,
  lines = 1,
  detail,
  label,
  onPress,
  children,
}: PlaceRowProps) {
  return (
    <PressArea
      accessibilityHint={joinSpoken(place || placeholder, detail)}
      aria-label={label}
      onPress={onPress}
      pressedOpacity={0.6}
      style={styles.row}
    >
      <Icon color={firstLevelTheme.accent} icon={icon} size={20} />
      <View style={styles.texts}>
        <Text style={pageText.footnote}>{caption}</Text>
        <Text numberOfLines={growLines(lines)} style={[styles.place, !place && styles.placeholder]}>
          {place || placeholder}
        </Text>
        {detail ? (
          <Text numberOfLines={1} style={pageText.footnote}>
            {detail}
          </Text>
        ) : null}
      </View>
      {children}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    // As high for an address as for a store, so that the switch above moves little below it.
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1 },
  place: { ...pageText.body, fontWeight: '600' },
  placeholder: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
});
