/*
 * Switches one screen between a loading view, the address list and the edit form; which of the
 * last two shows depends on state kept here, not on the route. Changes go through useAddressBook:
 * a submitted form is checked by findMistake, saved within run and closed once save reports
 * success. When another page has asked for an address, the list becomes selectable, and a chosen
 * record is cut down to a selection and handed back on leaving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import type { AddressRecord } from '@/services/api/address';
import { PageLoading } from '@/ui/loading';
import { firstLevelTheme } from '@/ui/theme';
import { AddressEdit } from './address-edit';
import { AddressList } from './address-list';
import { toAddressSelection } from './address-selection';
import { findMistake } from './find-mistake';
import { useAddressBook } from './use-address-book';

/** Also answers a page that asks for an address. */
export function AddressManageIndex() {
  const { isAsked, answerAndLeave } = useRouteAnswer<'/profile/address-manage'>();
  const { addressList, loading, error, reload, save, remove } = useAddressBook();
  const { busy: submitting, run } = useSingleRun();
  // Undefined shows the list, an object without an address opens a blank form, and an object with
  // one opens that address for editing.
  const [openForm, setOpenForm] = useState<{ address?: AddressRecord }>();
  // List and form have their buttons in the same places: a double press is meant for one of them.
  const once = useNavigationGuard(DOUBLE_PRESS_MS);

  // The trimmed texts are both checked and saved, so a phone of nothing but spaces counts as
  // missing.
  function submit(form: AddressRecord) {
    const entered = { ...form, phone: form.phone.trim(), address: form.address.trim() };
    const mistake = findMistake(entered);
    if (mistake) {
      showAlert('提示', mistake);
      return;
    }
    // openForm is the object of the render that submitted. Each opening creates a new object, so
    // the comparison after the save tells even two openings of the same address apart.
    run(async () => {
      const saved = await save(entered);
      // Somebody may have left this form and opened the next one while it was on its way.
      if (saved) setOpenForm((current) => (current === openForm ? undefined : current));
    });
  }

  if (loading) {
    return (
      <View style={styles.loading}>
        <PageLoading loadingText="" />
      </View>
    );
  }
  if (openForm) {
    return (
      <AddressEdit
        initialData={openForm.address}
        onBack={() => once(() => setOpenForm(undefined))}
        onSave={(form) => once(() => submit(form))}
        submitting={submitting}
      />
    );
  }
  return (
    <AddressList
      addressList={addressList}
      error={error}
      onBack={() => once(goBack)}
      onDelete={remove}
      onEdit={(address) => once(() => setOpenForm({ address }))}
      onRetry={reload}
      onSelect={(address) => answerAndLeave(toAddressSelection(address))}
      selectable={isAsked}
    />
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: firstLevelTheme.content },
});
