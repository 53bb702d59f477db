import { type ReactNode, useId } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { type TabStyles, type TabsLook, underlined } from './looks';
import { useChosenInView } from './use-chosen-in-view';

interface TabsProps<Key extends string | number> {
  tabs: readonly {
    key: Key;
    label: string;
    /** In place of the label, for screen readers. */
    spokenLabel?: string;
    /** Of one that leads to another page, and is never chosen. */
    role?: 'button';
  }[];
  /** May be that of no tab. */
  activeKey: Key | undefined;
  /** Also called for the chosen tab. */
  onChange: (key: Key) => void;
  look?: TabsLook;
  /** Measures and colours in place of the look's. */
  styles?: TabStyles;
  /** Each tab is as wide as it needs, and the bar scrolls when they don't fit. Else they share the width. */
  scrolls?: boolean;
  /** Takes no presses, such as while something is sent that belongs to the chosen one. */
  disabled?: boolean;
  /** What stands before a label. */
  renderIcon?: (key: Key, chosen: boolean) => ReactNode;
}

/** Switches between the parts of a page, or between what a list holds. */
export function Tabs<Key extends string | number>({
  tabs,
  activeKey,
  onChange,
  look = underlined,
  styles: own = {},
  scrolls = false,
  disabled,
  renderIcon,
}: TabsProps<Key>) {
  const { styles, ...press } = look;
  const { scroller, scrollEvents, measureBar, measureTab } = useChosenInView(activeKey);
  const barId = useId();
  const tabId = (key: Key) => `${barId}-${key}`;
  const isMixed = tabs.some(({ role }) => role);

  const entries = tabs.map(({ key, label, spokenLabel = label, role }) => {
    const chosen = key === activeKey;
    return (
      <PressArea
        {...press}
        aria-label={spokenLabel}
        aria-selected={role ? undefined : chosen}
        disabled={disabled}
        id={tabId(key)}
        key={key}
        onLayout={scrolls ? measureTab(key) : undefined}
        onPress={() => onChange(key)}
        role={role ?? 'tab'}
        style={[
          base.tab,
          !scrolls && base.share,
          styles.tab,
          own.tab,
          chosen && [styles.chosenTab, own.chosenTab],
        ]}
      >
        {renderIcon?.(key, chosen)}
        {styles.label && (
          <Text style={[styles.label, own.label, chosen && [styles.chosenLabel, own.chosenLabel]]}>
            {label}
          </Text>
        )}
        {/* There under every label, or one would move when its tab is chosen. */}
        {styles.line && <View style={[base.line, styles.line, own.line, !chosen && base.hidden]} />}
      </PressArea>
    );
  });

  // A list of tabs holds nothing else. Where they stand among other buttons, it names them from beside.
  const role = isMixed ? 'toolbar' : 'tablist';
  const ownTabs = tabs.flatMap((tab) => (tab.role ? [] : tabId(tab.key)));
  const list = isMixed && <View aria-owns={ownTabs.join(' ')} role="tablist" style={base.list} />;

  const bar = [base.bar, styles.bar, own.bar];
  if (!scrolls) {
    return (
      <View role={role} style={bar}>
        {entries}
        {list}
      </View>
    );
  }
  return (
    <ScrollView
      {...scrollEvents}
      bounces={false}
      contentContainerStyle={[base.wide, bar]}
      horizontal
      onLayout={measureBar}
      ref={scroller}
      role={role}
      showsHorizontalScrollIndicator={false}
      style={base.scroller}
    >
      {entries}
      {list}
    </ScrollView>
  );
}

const base = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 0 },
  bar: { flexDirection: 'row' },
  wide: { flexGrow: 1 },
  tab: { alignItems: 'center', justifyContent: 'center' },
  share: { flex: 1 },
  line: { position: 'absolute', bottom: 0 },
  hidden: { opacity: 0 },
  // Takes no part in how the tabs share the room.
  list: { position: 'absolute' },
});
