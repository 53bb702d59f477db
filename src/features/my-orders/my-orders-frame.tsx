/*
 * Frames the orders page with a switch between work, mall and school orders. Choosing a category
 * makes it active and, the first time, adds it to `visited`, and only visited panes are mounted.
 * The work orders come in as children, while the other two lists are built here.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MallOrderList } from '@/features/mall-orders/mall-order-list/mall-order-list';
import { SchoolOrderList } from '@/features/mall-orders/school-orders/school-order-list';
import { commerce } from '@/ui/commerce';
import { OrderPageShell } from '@/ui/order-page/order-page-shell';
import { firstLevelTheme } from '@/ui/theme';
import { type OrderCategory, OrderCategorySwitch } from './order-category-switch';

interface MyOrdersFrameProps {
  /** The orders of drone work. */
  children: ReactNode;
}

/** Each category's pane comes when it is first chosen, and then stays as it was left. */
export function MyOrdersFrame({ children }: MyOrdersFrameProps) {
  const [active, setActive] = useState<OrderCategory>('work');
  const [visited, setVisited] = useState<readonly OrderCategory[]>([active]);
  // All three elements are made at each render, but that alone mounts nothing. A list starts to
  // live, and to load, once its category is in `visited`.
  const panes: Record<OrderCategory, ReactNode> = {
    work: children,
    mall: <MallOrderList />,
    school: <SchoolOrderList />,
  };

  // From ['work'], choosing mall gives ['work', 'mall'], and going back to work leaves that as it
  // is. Adding a category twice would draw its pane twice under the same key.
  function choose(category: OrderCategory) {
    setActive(category);
    if (!visited.includes(category)) setVisited([...visited, category]);
  }

  // Panes that aren't active are hidden by style and not taken out, which would lose their state
  // and make them load again. The key ties each pane to its category.
  return (
    <OrderPageShell
      backgroundColor={commerce.pageBg}
      bodyStyle={styles.body}
      heroVariant="solid"
      title="我的订单"
    >
      <View style={styles.sheet}>
        <View style={styles.switch}>
          <OrderCategorySwitch activeKey={active} onChange={choose} />
        </View>
        {visited.map((category) => (
          <View key={category} style={category === active ? styles.pane : styles.hidden}>
            {panes[category]}
          </View>
        ))}
      </View>
    </OrderPageShell>
  );
}

/**
 * `overflow` cuts the panes off at the sheet's round corners, which they would otherwise paint
 * over.
 */
const styles = StyleSheet.create({
  // Shows around the sheet's corners.
  body: { backgroundColor: firstLevelTheme.chrome },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: firstLevelTheme.contentRadius,
    borderTopRightRadius: firstLevelTheme.contentRadius,
    backgroundColor: commerce.pageBg,
  },
  switch: { backgroundColor: commerce.cardBg },
  pane: { flex: 1 },
  hidden: { display: 'none' },
});
