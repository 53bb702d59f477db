/*
 * Draws the composer's text field with the emoji toggle beside it, in an outlined box whose height
 * follows the text. The text lives in the Draft, to which the field alone subscribes, so the box
 * is drawn anew only when another content height is reported or the chat settings change. The
 * field and the toggle meet in the chat state's flag for the emoji panel, and in the ref by which
 * the toggle moves the focus.
 */
import Keyboard from 'lucide-react-native/icons/keyboard';
import Smile from 'lucide-react-native/icons/smile';
import { type RefObject, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { isIOS } from '@/chat-kit/core/is-ios';
import { useAppHeight } from '@/platform/app-frame';
import { GrowingField } from '@/platform/growing-field';
import { TUITranslateService } from '@/platform/im';
import { MotionView, slideTo, useMotionStyle, useMotionValue } from '@/platform/motion';
import { IconButton } from '@/ui/icon-button';
import { pageText } from '@/ui/text-styles';
import { lightTheme, spacing, typography } from '@/ui/theme';
import { useChatContext } from '../chat-context';
import type { Draft } from './draft';

/**
 * Both belong to the parent, which also adds emoji to the draft and focuses the field when a
 * message is chosen.
 */
interface InputBoxProps {
  draft: Draft;
  field: RefObject<TextInput | null>;
}

/** Grows with its text. */
export function InputBox({ draft, field }: InputBoxProps) {
  const enableEmoji = useChatContext((chat) => chat.enableEmoji);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <MotionView motion={useBoxHeight(contentHeight)} style={styles.box}>
      <DraftField draft={draft} field={field} onContentHeight={setContentHeight} />
      {enableEmoji && <EmojiToggle field={field} />}
    </MotionView>
  );
}

interface DraftFieldProps extends InputBoxProps {
  onContentHeight: (height: number) => void;
}

/** All that a typed letter draws anew. */
function DraftField({ draft, field, onContentHeight }: DraftFieldProps) {
  // The snapshot is a string, so writing the same text again draws nothing anew.
  const text = useSyncExternalStore(draft.subscribe, () => draft.text);
  const setTextInputFocused = useChatContext((chat) => chat.setTextInputFocused);
  const setEmojiPanelOpened = useChatContext((chat) => chat.setEmojiPanelOpened);
  const placeholder = TUITranslateService.t('Chat.INPUT_PLACEHOLDER');

  // The field can also be focused without the toggle, by a tap or by a chosen message, and the
  // panel has to give way then too.
  function handleFocus() {
    setTextInputFocused(true);
    setEmojiPanelOpened(false);
  }

  return (
    <GrowingField
      aria-label={placeholder}
      field={field}
      onBlur={() => setTextInputFocused(false)}
      onChangeText={draft.type}
      onContentHeight={onContentHeight}
      onFocus={handleFocus}
      onSubmitEditing={draft.submit}
      placeholder={placeholder}
      placeholderTextColor="#666666"
      style={styles.field}
      value={text}
    />
  );
}

function useBoxHeight(contentHeight: number) {
  const highest = useAppHeight() * HIGHEST_SHARE;
  const wanted = isIOS ? contentHeight + 20 : contentHeight;
  // In an app 900 high the limit is 300: a wanted height of 20 becomes 38, 120 stays 120 and 500
  // becomes 300. The lower bound is applied last, so it holds even where a third of the window is
  // less.
  const target = Math.max(LEAST_HEIGHT, Math.min(wanted, highest));
  const height = useMotionValue(LEAST_HEIGHT);
  // Text that grows beyond the limit leaves the target as it is and starts no new movement.
  useEffect(() => slideTo(height, target, 100), [height, target]);
  return useMotionStyle(() => {
    'worklet';
    return { height: height.value };
  });
}

/** Changes between the panel of emoji and the keyboard. */
function EmojiToggle({ field }: Pick<InputBoxProps, 'field'>) {
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const setEmojiPanelOpened = useChatContext((chat) => chat.setEmojiPanelOpened);

  // Focusing the field makes handleFocus close the panel as well. That doesn't turn the last line
  // around, because emojiPanelOpened is still the value of this render: from an open panel both
  // set false.
  function toggle() {
    if (emojiPanelOpened) field.current?.focus();
    else field.current?.blur();
    setEmojiPanelOpened(!emojiPanelOpened);
  }

  return (
    <IconButton
      color={lightTheme.textSecondary}
      icon={emojiPanelOpened ? Keyboard : Smile}
      label={emojiPanelOpened ? '键盘' : '表情'}
      onPress={toggle}
      size={18}
      style={styles.toggle}
    />
  );
}

/**
 * The motion starts from here too, so an empty box doesn't grow into place when it first shows.
 */
const LEAST_HEIGHT = 38;
/** Of the window: beyond that the text scrolls, and the header and some messages stay in sight. */
const HIGHEST_SHARE = 1 / 3;

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginVertical: spacing.xs,
    borderWidth: 1,
    borderColor: lightTheme.border,
    borderRadius: 20,
  },
  field: {
    ...pageText.body,
    flex: 1,
    alignSelf: 'stretch',
    // Smaller text makes a phone's browser zoom in on the field.
    fontSize: typography.title,
    // Over the box's outline, which would take from its height.
    marginVertical: -1,
    paddingTop: 8,
    paddingBottom: isIOS ? 14 : 8,
    paddingLeft: spacing.md,
    // The box has the outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  toggle: { minWidth: 44, minHeight: 36 },
});
