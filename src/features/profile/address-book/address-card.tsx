/*
 * Shows one address as region, street address and phone, with the buttons for editing and deleting
 * at the right. The same content goes into a radio button when the card can be chosen and into a
 * plain view when it can't. The card doesn't keep the choice: the parent passes it in, and the
 * border and the check mark follow it.
 */
import Check from 'lucide-react-native/icons/check';
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, Text, View } from 'react-native';
import type { AddressRecord } from '@/services/api/address';
import { Icon } from '@/ui/icon';
import { IconButton } from '@/ui/icon-button';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { getRegionText } from './region-text';

interface AddressCardProps {
  address: AddressRecord;
  selected: boolean;
  /** Without it only the two buttons can be pressed. */
  onPress?: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

export function AddressCard({ address, selected, onPress, onEdit, onDelete }: AddressCardProps) {
  // Built once for both wrappers below, so a card reads the same whether it can be pressed or not.
  const content = (
    <>
      <Text numberOfLines={1} style={pageText.caption}>
        {getRegionText(address)}
      </Text>
      <View style={styles.middle}>
        <Text numberOfLines={2} style={pageText.title}>
          {address.address}
        </Text>
      </View>
      <View style={styles.bottom}>
        <Text style={styles.phone}>{address.phone}</Text>
        {selected && <Icon color={o.control} icon={Check} size={20} strokeWidth={2.5} />}
      </View>
    </>
  );
  return (
    <View style={[styles.card, selected && styles.selected]}>
      {onPress ? (
        <PressArea aria-checked={selected} onPress={onPress} role="radio" style={styles.content}>
          {content}
        </PressArea>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {/* Beside the card's own button: screen readers don't find buttons within one. */}
      <View style={styles.actions}>
        <IconButton
          color={o.textSecondary}
          icon={Pencil}
          label="编辑地址"
          onPress={onEdit}
          size={20}
        />
        <IconButton
          color={o.textSecondary}
          icon={Trash}
          label="删除地址"
          onPress={onDelete}
          size={20}
        />
      </View>
    </View>
  );
}

/**
 * Room for two touch targets side by side. The middle row keeps its text out of it, or a long
 * address would run under the buttons.
 */
const ACTIONS_WIDTH = 2 * layout.minTouchTarget;

/**
 * The border is there in both states and changes only its colour, so choosing a card doesn't move
 * its content. The actions span the card's full height, and "box-none" lets presses beside the two
 * buttons through to the radio button below.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1.5,
    borderColor: o.cardBg,
    borderRadius: o.cardRadius,
    backgroundColor: o.cardBg,
  },
  selected: { borderColor: o.control },
  content: { gap: spacing.xxs, padding: spacing.md },
  middle: { minHeight: 28, justifyContent: 'center', paddingRight: ACTIONS_WIDTH - spacing.xs },
  bottom: { height: 20, flexDirection: 'row', alignItems: 'center' },
  phone: { ...pageText.secondary, flex: 1 },
  // The rows above and below the middle one are equally high.
  actions: {
    position: 'absolute',
    top: 0,
    right: spacing.xxs,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
