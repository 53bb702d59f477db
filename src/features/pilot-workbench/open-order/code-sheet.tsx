/*
 * Shows a bottom sheet where a code is typed, and hands the trimmed code to `onConfirm`. The owner
 * opens and closes it through the ref; the sheet doesn't close by itself after a success, so the
 * owner has to do that. `onConfirm` completes with an error text or with nothing. The text goes
 * under the field if the same opening is still there, otherwise into a toast, which is what the
 * token in `opening` decides.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { toast } from '@/core/toast';
import { useSingleRun } from '@/hooks/use-single-run';
import { DialogButtons } from '@/ui/dialog/dialog-buttons';
import { SheetFrame } from '@/ui/dialog/sheet-panel';
import { TextField } from '@/ui/form/text-field';
import { Heading } from '@/ui/heading';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

interface CodeSheetProps {
  ref: Ref<SmartModalHandle>;
  /** Gives what went wrong, if anything. */
  onConfirm: (code: string) => Promise<string | undefined>;
}

/** Asks for the code that the user tells the pilot, and stays until it was the right one. */
export function CodeSheet({ ref, onConfirm }: CodeSheetProps) {
  const modal = useRef<SmartModalHandle>(null);
  /** None while the sheet slides away, when it can still be pressed. */
  const opening = useRef<symbol>(undefined);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  // `busy` is the value of the last render and serves the buttons; `isRunning` is asked at the
  // moment of the press.
  const { busy, isRunning, run } = useSingleRun();
  const { bottom } = useSafeAreaInsets();

  // A new symbol for each opening lets an answer to an earlier one be told apart. The code and
  // error of last time are cleared before the sheet shows.
  function open() {
    opening.current = Symbol();
    change('');
    modal.current?.open();
  }

  // The token goes at once, not when the sheet has slid away, so that `confirm` ignores presses in
  // between.
  function close() {
    opening.current = undefined;
    Keyboard.dismiss();
    modal.current?.close();
  }

  useImperativeHandle(ref, () => ({ open, close }));

  /** Not while the order is being taken: whoever has cancelled would believe that it isn't theirs. */
  function cancel() {
    if (!isRunning()) close();
  }

  // An error speaks of the code that was sent, so the first edit removes it.
  function change(text: string) {
    setCode(text);
    setError('');
  }

  async function confirm() {
    // Taken before the wait, as the sheet may be closed or opened anew before `onConfirm` answers.
    const current = opening.current;
    // " 12 " is sent as "12", and blanks alone count as no code.
    const entered = code.trim();
    if (!current) return;
    setError(entered ? '' : '请输入接单码');
    if (!entered) return;
    // Failures are expected as a returned text; a rejection isn't caught here.
    const failure = await onConfirm(entered);
    if (!failure) return;
    // After a closing or a new opening, the text under the field would go unseen or be taken for
    // the newer try.
    if (opening.current === current) setError(failure);
    else toast.error(failure);
  }

  return (
    <SmartModal
      label={TITLE}
      maskClosable={false}
      mode="bottom"
      onMaskPress={Keyboard.dismiss}
      onRequestClose={cancel}
      ref={modal}
    >
      <SheetFrame onClose={close} style={[styles.sheet, { paddingBottom: bottom + spacing.md }]}>
        <View style={styles.handle} />
        <Heading style={pageText.section} title={TITLE} />
        <Text style={pageText.secondary}>请向用户索取接单码，输入后完成抢单</Text>
        <TextField
          inputMode="numeric"
          label="接单码"
          maxLength={12}
          onChangeText={change}
          onSubmitEditing={() => run(confirm)}
          placeholder="请输入接单码"
          returnKeyType="done"
          style={[styles.field, error && styles.wrong]}
          value={code}
        />
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
        <DialogButtons
          primary={{
            title: '确认抢单',
            color: code.trim() ? firstLevelTheme.chrome : firstLevelTheme.textTertiary,
            busy,
            // Shares `run` with the done key, so that both together start one request. The grey
            // colour doesn't disable the button: pressed without a code, it leads to the hint
            // under the field.
            onPress: () => run(confirm),
          }}
          secondary={{ title: '取消', disabled: busy, onPress: cancel }}
        />
      </SheetFrame>
    </SmartModal>
  );
}

const TITLE = '输入接单码';

const styles = StyleSheet.create({
  sheet: { gap: spacing.xxs, paddingTop: spacing.xs, paddingHorizontal: layout.pagePadding },
  handle: {
    width: 36,
    height: 4,
    alignSelf: 'center',
    marginBottom: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.borderStrong,
  },
  field: { marginTop: spacing.sm },
  wrong: { borderColor: firstLevelTheme.danger },
  // Holds its place, so that nothing moves under the finger.
  error: { ...pageText.caption, minHeight: 20, color: firstLevelTheme.danger },
});
