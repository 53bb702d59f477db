/*
 * Lays out a header, a row of tabs and the filtered content, and hangs the open tab's choices over
 * that content. Which tab is open and what is chosen belong to the parent; the measured lower edge
 * of the bar is the one state kept here. A press on a tab asks the parent to open or close it, and
 * a choice goes up through onChoose without closing anything by itself. While choices are open, a
 * cover over the page and the back press both close them.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useBackPress } from '@/core/navigation/use-back-press';
import type { SceneFilterSelection } from '@/features/mall/machines/filters';
import { OptionGroups } from '@/features/mall/machines/option-groups';
import type { FilterOption } from '@/services/api/scene-product';
import { Icon } from '@/ui/icon';
import { isCovered } from '@/ui/is-covered';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import type { FilterTab } from './filter-tabs';
import { OptionList } from './option-list';

interface FiltersAroundProps {
  /**
   * Their number sets the width of the narrow cards; with none, and nothing loading, the bar is
   * left out.
   */
  tabs: FilterTab[];
  /** Keeps the place of the tabs. */
  loading: boolean;
  /** The key of the tab whose choices hang below it. */
  openTab?: string;
  /** Told nothing when the open one closes. */
  onOpen: (key?: string) => void;
  selection: SceneFilterSelection;
  /**
   * Gets the key of the filter, which differs from the tab's key in the tab that gathers several
   * parameters.
   */
  onChoose: (key: string, option: FilterOption) => void;
  /** Stands above the tabs. */
  header: ReactNode;
  /** What is filtered. */
  children: ReactNode;
}

/** Tabs whose choices hang over the page and push nothing down. */
export function FiltersAround({
  tabs,
  loading,
  openTab,
  onOpen,
  selection,
  onChoose,
  header,
  children,
}: FiltersAroundProps) {
  // The choices hang at this distance from the top. The bar's y is relative to the same view they
  // are placed in, so y 68 and height 45 give 113. The value follows when the header above grows
  // or shrinks, and a layout that isCovered picks out leaves the last one in place.
  const [barEnd, setBarEnd] = useState(0);
  // Gives -1 when no tab is open or the open one is no longer listed; tabs[-1] is then undefined
  // and nothing hangs.
  const openPlace = tabs.findIndex(({ key }) => key === openTab);
  const open = tabs[openPlace];
  // Drops its arguments: handed straight to onPress, onOpen would take the press event for a key.
  const close = () => onOpen();
  // A handler is given only while something is open.
  useBackPress(open && close, true);

  // A narrow card sits right below its tab: of three tabs the second gets width and left margin of
  // 33.3% each. This works because the choices are inset by the same spacing.xs that pads the bar,
  // so change both together. The choices' container reaches far down the page, and box-none lets
  // presses beside the card through to the cover. The bar lies above the cover, so one press is
  // enough to go from an open tab to another.
  return (
    <View style={styles.page}>
      {header}
      {(loading || tabs.length > 0) && (
        <View
          onLayout={({ nativeEvent: { layout: bar } }) => {
            if (!isCovered(bar)) setBarEnd(bar.y + bar.height);
          }}
          style={styles.bar}
        >
          {loading && <View style={styles.tab} />}
          {tabs.map((tab) => (
            <FilterTabButton
              isOpen={tab === open}
              key={tab.key}
              onPress={() => onOpen(tab === open ? undefined : tab.key)}
              tab={tab}
            />
          ))}
        </View>
      )}
      {open && (
        // Each begins at its top.
        <View key={open.key} pointerEvents="box-none" style={[styles.choices, { top: barEnd }]}>
          {open.key === 'filterField' ? (
            <ScrollView contentContainerStyle={styles.panel} style={[styles.card, styles.lowCard]}>
              <OptionGroups filters={open.filters} onChoose={onChoose} selection={selection} />
            </ScrollView>
          ) : (
            <ScrollView
              style={[
                styles.card,
                {
                  width: `${100 / tabs.length}%`,
                  marginLeft: `${(100 * openPlace) / tabs.length}%`,
                },
              ]}
            >
              <OptionList
                chosen={selection[open.key]?.[0]}
                filter={open.filters[0]}
                onChoose={onChoose}
              />
            </ScrollView>
          )}
        </View>
      )}
      <View style={styles.page}>{children}</View>
      {open && (
        <Pressable
          accessibilityLabel="收起筛选"
          onPress={close}
          role="button"
          style={styles.cover}
        />
      )}
    </View>
  );
}

interface FilterTabButtonProps {
  tab: FilterTab;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Open and chosen share one colour, for the title and the arrow alike; the arrow's direction tells
 * them apart.
 */
function FilterTabButton({ tab, isOpen, onPress }: FilterTabButtonProps) {
  const color = isOpen || tab.isChosen ? firstLevelTheme.accent : firstLevelTheme.textSecondary;
  return (
    <PressArea
      aria-expanded={isOpen}
      aria-label={tab.label}
      onPress={onPress}
      pressedOpacity={0.6}
      style={styles.tab}
    >
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {tab.title}
      </Text>
      <Icon color={color} icon={isOpen ? ChevronUp : ChevronDown} size={14} />
    </PressArea>
  );
}

// From below: the machines, what closes the choices, the tabs with their choices.
const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  bar: {
    zIndex: 2,
    flexDirection: 'row',
    paddingHorizontal: spacing.xs,
    borderColor: firstLevelTheme.border,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    backgroundColor: firstLevelTheme.surface,
  },
  tab: {
    flex: 1,
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xxs,
  },
  title: { ...pageText.label, flexShrink: 1 },
  choices: {
    position: 'absolute',
    zIndex: 3,
    right: spacing.xs,
    bottom: spacing.lg,
    left: spacing.xs,
  },
  card: {
    flexGrow: 0,
    overflow: 'hidden',
    borderBottomLeftRadius: radii.md,
    borderBottomRightRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
    boxShadow: '0 8px 20px rgba(17, 19, 24, 0.16)',
  },
  lowCard: { maxHeight: 340 },
  panel: { padding: spacing.md },
});
