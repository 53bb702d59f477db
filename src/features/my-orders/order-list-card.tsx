/*
 * Draws one order as a card: a pressable area that opens the order and, apart from it, at most one
 * action button. Words and colours come from the formatters that are passed in, so the same card
 * serves the user's and the pilot's lists. useCardTexts works the texts out, the card lays them
 * out, and a press hands the whole item back to the caller.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderListFormatters } from '@/features/order-fulfilment/order-rows/order-row-rules';
import type { OrderListItem } from '@/services/api/drone-order';
import { joinSpoken } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';
import { orderImages } from '@/ui/images/order';
import { OrderCard } from '@/ui/order-page/order-card';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

interface OrderListCardProps {
  item: OrderListItem;
  formatters: OrderListFormatters;
  onPress: (item: OrderListItem) => void;
  onAction: (item: OrderListItem) => void;
}

export function OrderListCard({ item, formatters, onPress, onAction }: OrderListCardProps) {
  const { orderId, iconUrl, itemName } = item;
  const { status, spec, meta, action } = useCardTexts(item, formatters);
  // An action without a label gets no button. The expression then yields the falsy label itself
  // rather than an object, which is why the card tests it again before building its actions.
  const button = action.label && {
    label: action.label,
    outlined: action.key === 'cancel',
    onPress: () => onAction(item),
  };
  return (
    <OrderCard actions={button ? [button] : []}>
      <PressArea
        accessibilityHint={joinSpoken(itemName, spec, status.label, meta?.text)}
        aria-label={`查看订单${orderId}`}
        onPress={() => onPress(item)}
        pressedOpacity={0.68}
        style={styles.main}
      >
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.number}>
            订单号 {orderId}
          </Text>
          <Text style={[styles.status, { color: status.color }]}>{status.label}</Text>
        </View>
        <View style={styles.body}>
          <Picture
            cachePolicy="memory-disk"
            contentFit="cover"
            recyclingKey={orderId}
            source={resolveImageUrl(iconUrl) || orderImages.serviceThumb}
            style={styles.picture}
            transition={FADE_MS}
          />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {itemName || '服务项目'}
            </Text>
            {spec ? (
              <Text numberOfLines={1} style={styles.spec}>
                {spec}
              </Text>
            ) : null}
            {meta && <Text style={[styles.meta, { color: meta.color }]}>{meta.text}</Text>}
          </View>
        </View>
      </PressArea>
    </OrderCard>
  );
}

/** Each text is worked out anew only for a row that differs in what it is made of. */
function useCardTexts(item: OrderListItem, formatters: OrderListFormatters) {
  // Status, spec and action depend on single fields, so a reloaded item whose fields are identical
  // reuses their results. The secondary line reads the whole item and is worked out again for each
  // new item object. The formatters are a dependency of all four, so they must stay the same
  // object between renders or nothing is reused.
  const { status, customSpecsSnap, actionType } = item;
  return {
    status: useMemo(() => formatters.getOrderListStatusStyle(status), [formatters, status]),
    spec: useMemo(
      () => formatters.formatSpecPrimary(customSpecsSnap),
      [formatters, customSpecsSnap],
    ),
    meta: useMemo(() => formatters.getOrderSecondaryMeta(item), [formatters, item]),
    action: useMemo(() => {
      // The label is made from the picked key and not from the raw actionType, so the button's
      // words and its outlined look follow the same choice. WorkOrderList picks from the same
      // field when the button is pressed and so arrives at the action that the label names.
      const key = formatters.pickPrimaryActionType(actionType);
      return { key, label: formatters.getOrderActionLabel(key) };
    }, [formatters, actionType]),
  };
}

const FADE_MS = 140;
/**
 * Also the least height of the card's body, so a row with a one-line title and no spec is still as
 * tall as its picture.
 */
const PICTURE_SIZE = 68;

const styles = StyleSheet.create({
  main: { gap: spacing.sm },
  head: { flexDirection: 'row', gap: spacing.sm, alignItems: 'center' },
  number: { ...pageText.footnote, flex: 1 },
  status: { fontSize: typography.caption, fontWeight: '600' },
  body: { minHeight: PICTURE_SIZE, flexDirection: 'row', gap: spacing.sm, alignItems: 'center' },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  texts: { flex: 1, gap: spacing.xxs },
  title: { ...pageText.body, fontWeight: '600' },
  spec: { ...pageText.footnote, color: firstLevelTheme.textSecondary },
  meta: { ...pageText.footnote, fontWeight: '600' },
});
