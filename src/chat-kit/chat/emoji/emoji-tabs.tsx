/*
 * Shows the row of small pictures that switches between emoji groups. It keeps no state: the
 * chosen index comes in, and a press is only reported back.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/picture';
import type { TabsLook } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { TAB_ICON_LIST } from './emoji-groups';

interface EmojiTabsProps {
  index: number;
  onIndexChange: (index: number) => void;
}

/**
 * The pictures say nothing to screen readers, so each tab has a label: "表情" for the first, "动画表情2"
 * for the one at place 2.
 */
const TABS = TAB_ICON_LIST.map((_icon, place) => ({
  key: place,
  label: place === 0 ? '表情' : `动画表情${place}`,
}));

export function EmojiTabs({ index, onIndexChange }: EmojiTabsProps) {
  return (
    <Tabs
      activeKey={index}
      look={PICTURES}
      onChange={onIndexChange}
      renderIcon={(place) => (
        <Picture
          contentFit="contain"
          loading="eager"
          source={TAB_ICON_LIST[place]}
          style={styles.icon}
        />
      )}
      tabs={TABS}
    />
  );
}

const HEIGHT = 28;
/**
 * The space above and below is margin, yet it also serves as press area, so a tab reacts over the
 * full 46 and not just its 28.
 */
const ABOVE = 6;
const BELOW = 12;
export const EMOJI_TABS_HEIGHT = ABOVE + HEIGHT + BELOW;

const styles = StyleSheet.create({
  bar: {
    maxWidth: 126,
    height: HEIGHT,
    marginTop: ABOVE,
    marginBottom: BELOW,
    marginHorizontal: 20,
  },
  tab: { borderRadius: 5 },
  chosenTab: { backgroundColor: '#EDEDED' },
  icon: { width: 22, height: 22 },
});

const PICTURES: TabsLook = { hitSlop: { top: ABOVE, bottom: BELOW }, styles };
