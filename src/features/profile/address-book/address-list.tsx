/*
 * Shows the addresses and, where asked to, lets one be chosen. Below the title stands the failure
 * with its retry, the note that there are none, or the cards; the bottom bar stays under all
 * three. The choice is kept here as an id, and the parent learns of it only when it is confirmed.
 * Editing and deleting go straight to the parent.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AddressRecord } from '@/services/api/address';
import { Icon } from '@/ui/icon';
import { ListEmptyState } from '@/ui/list-empty-state';
import { o } from '@/ui/order-tokens';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { AddressCard } from './address-card';

interface AddressListProps {
  /** None when they couldn't be loaded. */
  addressList?: AddressRecord[];
  error?: string;
  onRetry: () => unknown;
  onBack: () => void;
  /** Without an address for a new one. */
  onEdit: (address?: AddressRecord) => void;
  onDelete: (id: AddressRecord['id']) => void;
  /** Lets one address be chosen and confirmed. */
  selectable?: boolean;
  onSelect: (address: AddressRecord) => void;
}

export function AddressList({
  addressList = [],
  error,
  onRetry,
  onBack,
  onEdit,
  onDelete,
  selectable = false,
  onSelect,
}: AddressListProps) {
  const [selectedId, setSelectedId] = useState<AddressRecord['id']>();
  // Compared with undefined and not by truth, so that an id of 0 would count as a choice too.
  const hasSelection = selectedId !== undefined;

  function confirm() {
    // Looks the id up in the present list, so the parent gets the record as it is now. An id that
    // is no longer there, as after a deletion, selects nothing.
    const selected = addressList.find(({ id }) => id === selectedId);
    if (selected) onSelect(selected);
  }

  // The error is asked for first: the list is empty by default, and a failed load would otherwise
  // read as a book without addresses.
  return (
    <BarPage onBack={onBack} title="地址管理">
      {error ? (
        <ListEmptyState error={error} onRetry={onRetry} style={styles.failure} />
      ) : addressList.length === 0 ? (
        <View style={styles.empty}>
          <Icon color={o.textTertiary} icon={MapPin} size={44} strokeWidth={1.25} />
          <Text style={styles.emptyText}>暂无地址</Text>
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.cards} style={styles.area}>
          {addressList.map((address) => {
            // A press on the chosen card takes the choice back: with 7 chosen, pressing 7 leaves
            // undefined, and pressing another card moves the choice there. When nothing can be
            // selected, the card gets no handler and so is no radio button.
            const selected = address.id === selectedId;
            return (
              <AddressCard
                address={address}
                key={address.id}
                onDelete={() => onDelete(address.id)}
                onEdit={() => onEdit(address)}
                onPress={
                  selectable ? () => setSelectedId(selected ? undefined : address.id) : undefined
                }
                selected={selected}
              />
            );
          })}
        </ScrollView>
      )}
      <BottomBar>
        {hasSelection && <PillButton onPress={confirm} title="确认选择地址" />}
        <PillButton
          color={hasSelection ? o.cardBg : o.control}
          icon={Plus}
          onPress={() => onEdit()}
          style={hasSelection && styles.outlined}
          title="新增地址"
          titleColor={hasSelection ? o.control : o.controlText}
        />
      </BottomBar>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  cards: { gap: o.cardGap, padding: o.pagePadding },
  // Above the toast, which stands in the middle.
  failure: { justifyContent: 'flex-start' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  emptyText: { ...pageText.secondary, color: o.textTertiary },
  outlined: { borderWidth: 1, borderColor: o.control },
});
