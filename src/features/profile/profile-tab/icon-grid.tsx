/*
 * Lays out profile entries as a grid of icon tiles with titles below. Each entry takes an equal
 * share of the row, and a press reports only its key, leaving the navigation to the parent. Icons
 * may be components or pictures, and both are drawn in the same size and colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import type { Picture as PictureSource } from '@/ui/images/group';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import { profileColors } from './profile-colors';
import type { ProfileEntry } from './profile-entries';
import type { ProfileKey } from './profile-nav';

export interface EntryGrid {
  items: ProfileEntry[];
  /**
   * Entries beyond this number wrap into the next row.
   */
  cols: number;
}

interface IconGridProps extends EntryGrid {
  label?: string;
  onPress: (key: ProfileKey) => void;
}

/**
 * With 3 columns, 10,000 / 3 is cut to 3333, which gives 33.33%, and three of them make 99.99%.
 * Rounded up to 33.34% they would make 100.02%. An entry without its own title takes that of its
 * route, for the text and the screen reader alike.
 */
export function IconGrid({ items, cols, label, onPress }: IconGridProps) {
  // Cut, not rounded: a row of thirds would else be a hair too wide and wrap.
  const width = `${Math.floor(10_000 / cols) / 100}%` as const;
  return (
    <View style={styles.block}>
      {label && <Heading title={label} />}
      <View style={styles.grid}>
        {items.map(({ key, icon, title = PROFILE_ROUTES[key].title }) => (
          <PressArea
            aria-label={title}
            key={key}
            onPress={() => onPress(key)}
            pressedColor={profileColors.pressed}
            style={[styles.entry, { width }]}
          >
            <View style={styles.tile}>
              <EntryIcon icon={icon} />
            </View>
            <Text style={styles.title}>{title}</Text>
          </PressArea>
        ))}
      </View>
    </View>
  );
}

/**
 * Pictures are tinted, so they match the icon components beside them.
 */
function EntryIcon({ icon }: Pick<ProfileEntry, 'icon'>) {
  const color = firstLevelTheme.text;
  if (!isPicture(icon)) return <Icon color={color} icon={icon} size={21} />;
  return <Picture contentFit="contain" source={icon} style={styles.picture} tintColor={color} />;
}

/**
 * The number test must come first, because the in operator throws on a number. Bundled images are
 * numbers and remote ones objects with a uri; an icon component has neither form.
 */
function isPicture(icon: ProfileEntry['icon']): icon is PictureSource {
  return typeof icon === 'number' || 'uri' in icon;
}

const styles = StyleSheet.create({
  block: { gap: spacing.xxs },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: {
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  tile: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  picture: { width: 21, height: 21 },
  title: {
    marginTop: 7,
    // Large letters may take what the neighbours leave free.
    marginHorizontal: -4,
    color: firstLevelTheme.text,
    fontSize: typography.caption,
    lineHeight: 18,
    textAlign: 'center',
  },
});
