import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { getTextGrowth } from '@/platform/text-growth';
import { Icon } from '@/ui/icon';
import { isCovered } from '@/ui/is-covered';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing, typography } from '@/ui/theme';
import { storeTheme } from './store-theme';

const FOLDED_LINES = 2;

/** What takes more than two lines starts folded. */
export function StoreIntroduction({ text }: { text: string }) {
  const [isOpen, setIsOpen] = useState(false);
  // A guess until it is measured: nothing below moves when it is right, as it mostly is in Chinese.
  const room = FOLDED_LINES * (useAppWidth() - 2 * layout.pagePadding);
  const [isLong, setIsLong] = useState(text.length * typography.secondary * getTextGrowth() > room);

  /** Browsers don't tell how many lines a text takes. */
  function measure({ nativeEvent: { layout: size } }: LayoutChangeEvent) {
    if (isCovered(size)) return;
    const lines = size.height / (pageText.secondary.lineHeight * getTextGrowth());
    setIsLong(Math.round(lines) > FOLDED_LINES);
  }

  return (
    <View>
      <Text numberOfLines={isOpen ? undefined : FOLDED_LINES} style={styles.text}>
        {text}
      </Text>
      <View aria-hidden style={styles.measured}>
        <Text onLayout={measure} style={styles.text}>
          {text}
        </Text>
      </View>
      {isLong && (
        <PressArea
          aria-expanded={isOpen}
          aria-label={isOpen ? '收起店铺介绍' : '展开店铺介绍'}
          hitSlop={spacing.sm}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text style={styles.toggleText}>{isOpen ? '收起' : '展开'}</Text>
          <Icon color={storeTheme.chromeText} icon={isOpen ? ChevronUp : ChevronDown} size={14} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...pageText.secondary, color: storeTheme.chromeMuted },
  // Without a height of its own, so that it makes no page longer.
  measured: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 0,
    overflow: 'hidden',
    opacity: 0,
    pointerEvents: 'none',
  },
  toggle: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    // Room for the ring that the keyboard draws around it.
    marginLeft: -spacing.xxs,
    paddingTop: spacing.xxs,
    paddingHorizontal: spacing.xxs,
  },
  toggleText: { ...pageText.caption, color: storeTheme.chromeText, fontWeight: '600' },
});
