import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { TAB_ICON_LIST } from './emoji-groups';

interface EmojiTabsProps {
  index: number;
  onIndexChange: (index: number) => void;
}

export function EmojiTabs({ index, onIndexChange }: EmojiTabsProps) {
  return (
    <View role="tablist" style={styles.strip}>
      {TAB_ICON_LIST.map((icon, place) => (
        <PressArea
          aria-label={place === 0 ? '表情' : `动画表情${place}`}
          aria-selected={place === index}
          hitSlop={{ top: ABOVE, bottom: BELOW }}
          key={icon}
          onPress={() => onIndexChange(place)}
          role="tab"
          style={[styles.tab, place === index && styles.current]}
        >
          <Picture contentFit="contain" loading="eager" source={icon} style={styles.icon} />
        </PressArea>
      ))}
    </View>
  );
}

const HEIGHT = 28;
const ABOVE = 6;
const BELOW = 12;
export const EMOJI_TABS_HEIGHT = ABOVE + HEIGHT + BELOW;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    maxWidth: 126,
    height: HEIGHT,
    marginTop: ABOVE,
    marginBottom: BELOW,
    marginHorizontal: 20,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  current: { backgroundColor: '#EDEDED' },
  icon: { width: 22, height: 22 },
});
