/*
 * Frames the content of an order as a card and puts its buttons in a row below. The caller
 * supplies the content as children and each button as a set of props.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { OrderActionButton } from './order-action-button';

export interface OrderCardProps {
  /** What can be done with the order. Without any there is no row for them. */
  actions: ComponentProps<typeof OrderActionButton>[];
  children: ReactNode;
}

/** An order among others. */
export function OrderCard({ actions, children }: OrderCardProps) {
  // The row has a margin and a line above it, so it is left out altogether when there are no
  // actions. The comparison yields `false` there; a bare `0` would be rendered as text outside a
  // `Text`.
  return (
    <View style={styles.card}>
      {children}
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map((action) => (
            <OrderActionButton key={action.label} {...action} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    padding: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.border,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: spacing.xs,
    marginTop: spacing.sm,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
  },
});
