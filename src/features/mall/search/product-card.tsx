/*
 * Draws a search result as a card with name, type, price and store, and lays a button to the store
 * over its lower right corner. The card and the button are siblings in one View, each with its own
 * press handler. What joins them is a pair of shared sizes: the card keeps a row free at its foot,
 * just where the button is placed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CARD_PADDING, cardText, ProductCardFrame } from '@/features/mall/grid/product-card-frame';
import type { SceneProductItem, SecondhandProductItem } from '@/features/mall/machines/items';
import { getTextGrowth } from '@/platform/text-growth';
import { joinSpoken } from '@/ui/formats';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface ProductCardProps {
  item: SceneProductItem | SecondhandProductItem;
  width: number;
  onPress: () => void;
  onEnterStore: () => void;
}

/** A found machine, and the way to whoever sells it. */
export function ProductCard({ item, width, onPress, onEnterStore }: ProductCardProps) {
  // Type and store are tested against an empty string, and where one is empty its row is left out.
  // Without a store the button goes as well.
  const { name, image, type, price, store } = item;
  // Only a missing price reads 面议; a price of 0 is shown as ¥0. Where the locale groups by commas,
  // 12800 becomes ¥12,800.
  const priceText = price === undefined ? '面议' : `¥${price.toLocaleString()}`;
  return (
    <View>
      <ProductCardFrame
        hint={joinSpoken(type, priceText, store)}
        imageUrl={image}
        onPress={onPress}
        style={styles.card}
        title={name}
        width={width}
      >
        <Text numberOfLines={1} style={cardText.title}>
          {name}
        </Text>
        {type !== '' && (
          <Text numberOfLines={1} style={styles.type}>
            {type}
          </Text>
        )}
        <Text numberOfLines={1} style={cardText.price}>
          {priceText}
        </Text>
        {store !== '' && (
          <View style={styles.store}>
            <Text numberOfLines={1} style={pageText.footnote}>
              {store}
            </Text>
          </View>
        )}
      </ProductCardFrame>
      {/* Over the card, not in it: a button can't hold another one. */}
      {store !== '' && (
        <PressArea
          aria-label={`进店${store}`}
          hitSlop={spacing.xs}
          onPress={onEnterStore}
          style={styles.enter}
        >
          <Text style={styles.enterText}>进店&gt;&gt;</Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * Grows with the text, so that the words still fit: at a growth of 1.5 the button is 81 wide and
 * 39 high. Both sizes are worked out once, when the module loads.
 */
const ENTER_WIDTH = 54 * getTextGrowth();
const ENTER_HEIGHT = 26 * getTextGrowth();

/**
 * The store row and the button must change together. The row has the button's height, its auto
 * margin pushes it to the foot of a stretched card, and its right padding, the button's width and
 * a little more, keeps a long store name from running beneath the button.
 */
const styles = StyleSheet.create({
  // As high as the one beside it.
  card: { flexGrow: 1 },
  type: {
    ...pageText.footnote,
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 6,
    borderRadius: 4,
    color: firstLevelTheme.info,
    backgroundColor: 'rgba(53, 111, 214, 0.1)',
  },
  store: {
    height: ENTER_HEIGHT,
    justifyContent: 'center',
    marginTop: 'auto',
    paddingRight: ENTER_WIDTH + spacing.xxs,
  },
  enter: {
    position: 'absolute',
    right: CARD_PADDING,
    bottom: CARD_PADDING,
    width: ENTER_WIDTH,
    height: ENTER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chrome,
  },
  enterText: { color: firstLevelTheme.chromeText, fontSize: 12, fontWeight: '600' },
});
