/*
 * Shows one group setting as a row and, where it may be changed, opens a radio list of its
 * options. Confirming sends the choice through onChange; the row itself goes on showing `value`
 * until the parent passes a new one.
 */
import { useState } from 'react';
import { TUITranslateService } from '@/platform/im';
import { listLayer } from '../core/list-panel';
import { Overlay } from '../core/overlay';
import { ProfileItem } from './profile-item';
import { RadioList } from './radio-list';

/** `text` is the key of its text. */
export interface Option<Value extends string> {
  value: Value;
  text: string;
}

interface OptionRowProps<Value extends string> {
  /** The key of its text. */
  name: string;
  options: Option<Value>[];
  /** Empty before the group is known. */
  value: Value | '';
  isChangeable: boolean;
  onChange: (value: Value) => Promise<unknown>;
}

export function OptionRow<Value extends string>({
  name,
  options,
  value,
  isChangeable,
  onChange,
}: OptionRowProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const title = TUITranslateService.t(name);
  // Replaces the keys by texts in copies, leaving the shared option arrays untouched.
  const texts = options.map((option) => ({ ...option, text: TUITranslateService.t(option.text) }));
  // Undefined for a value outside the options, such as the empty one before the group is known.
  // The row then has no content and the list starts at index -1, with nothing marked.
  const shown = texts.find((option) => option.value === value);

  // Closes at once, without waiting for the answer.
  function change(option: Option<Value>) {
    close();
    // The row changes when the service says so.
    onChange(option.value).catch(() => {});
  }

  return (
    <>
      <ProfileItem
        content={shown?.text}
        isShowArrowNext={isChangeable}
        name={title}
        onPress={isChangeable ? () => setOpen(true) : undefined}
      />
      <Overlay isVisible={isOpen} label={title} onClose={close} style={listLayer}>
        <RadioList
          dataList={texts}
          getKey={(option) => option.value}
          initialIndex={options.findIndex((option) => option.value === value)}
          onClose={close}
          onConfirm={change}
          radioPos="right"
          title={title}
        />
      </Overlay>
    </>
  );
}
