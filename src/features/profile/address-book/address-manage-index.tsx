import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { rejectRouteResult, resolveRouteResult } from '@/core/navigation/route-result';
import type { AddressRecord } from '@/services/api/address';
import { PageLoading } from '@/ui/loading';
import { firstLevelTheme } from '@/ui/theme';
import { useSingleRun } from '@/ui/use-single-run';
import { AddressEdit } from './address-edit';
import { AddressList } from './address-list';
import { toAddressSelection } from './address-selection';
import { useAddressBook } from './use-address-book';

/** With the parameter `resultId` it also answers the page that waits for an address. */
export function AddressManageIndex() {
  const { resultId } = useLocalSearchParams<{ resultId?: string }>();
  const { addressList, loading, save, remove } = useAddressBook();
  const { busy: submitting, run } = useSingleRun();
  const [openForm, setOpenForm] = useState<{ address?: AddressRecord }>();

  function leave() {
    if (resultId) rejectRouteResult(resultId, '用户取消选择');
    goBack();
  }

  function answer(address: AddressRecord) {
    if (resultId) resolveRouteResult(resultId, toAddressSelection(address));
    goBack();
  }

  function submit(form: AddressRecord) {
    run(async () => {
      const saved = await save(form);
      // Somebody may have left this form and opened the next one while it was on its way.
      if (saved) setOpenForm((current) => (current === openForm ? undefined : current));
    });
  }

  function renderMode() {
    if (loading) return <PageLoading loadingText="" />;
    if (openForm) {
      return (
        <AddressEdit
          initialData={openForm.address}
          onBack={() => setOpenForm(undefined)}
          onSave={submit}
          submitting={submitting}
        />
      );
    }
    return (
      <AddressList
        addressList={addressList}
        onBack={leave}
        onDelete={remove}
        onEdit={(address) => setOpenForm({ address })}
        onSelect={answer}
        selectable={Boolean(resultId)}
      />
    );
  }

  return <View style={styles.screen}>{renderMode()}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
});
