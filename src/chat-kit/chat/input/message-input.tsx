/*
 * Draws the composer: a row with the field and its buttons, then the emoji panel, the toolbox, the
 * picker of members and the quote. One Draft, made here, holds the text. The field, the emoji
 * panel and a recalled message write to it, and the return key or the panel submits it. The
 * toolbox is steered by local state, much of the rest by the chat state, and the quote by the
 * store.
 */
import Camera from 'lucide-react-native/icons/camera';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type MessageModel, TYPES, transformTextWithKeysToEmojiNames } from '@/platform/im';
import { IconButton } from '@/ui/icon-button';
import { lightTheme, palette, spacing } from '@/ui/theme';
import { useChatContext, useChatState } from '../chat-context';
import type { CloseToolbox } from '../chat-state-fields';
import { EmojiPanel } from '../emoji/emoji-panel';
import { Mention } from '../mention/mention';
import { MessageToolbox } from '../toolbox/message-toolbox';
import { Draft } from './draft';
import { InputBox } from './input-box';
import { MessageQuotePanel } from './message-quote-panel';
import { clearQuote, useQuotedMessage } from './quoted-message';

export function MessageInput() {
  const enableToolbox = useChatContext((chat) => chat.enableToolbox);
  const enableCamera = useChatContext((chat) => chat.enableCamera);
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const takePhoto = useChatContext((chat) => chat.takePhoto);
  const [isVisible, setIsVisible] = useState(false);
  // Kept apart from isVisible, because closing with a fade only makes the toolbox transparent. It
  // counts as visible until closeToolbox is called without one.
  const [opacity, setOpacity] = useState<0 | 1>(1);
  const { bottom } = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const draft = useDraft();
  const quoted = useQuotedMessage();
  useChosenMessage(draft, field);

  // An earlier fade leaves the opacity at 0, so without setting it back the toolbox would open
  // unseen.
  function openToolbox() {
    field.current?.blur();
    setOpacity(1);
    setIsVisible(true);
  }

  const closeToolbox: CloseToolbox = (fade) => (fade ? setOpacity(0) : setIsVisible(false));

  return (
    // An open keyboard covers the screen's lower edge, for which there is room already.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={-bottom}
      style={styles.composer}
    >
      <View style={styles.row}>
        {enableToolbox && (
          <IconButton
            color={lightTheme.text}
            icon={CirclePlus}
            label="更多"
            onPress={openToolbox}
            style={[styles.button, styles.first]}
          />
        )}
        <InputBox draft={draft} field={field} />
        {enableCamera && (
          <IconButton
            color={lightTheme.text}
            icon={Camera}
            label="拍照"
            onPress={() => takePhoto()}
            style={[styles.button, styles.last]}
          />
        )}
      </View>
      {emojiPanelOpened && (
        <EmojiPanel
          onDeleteEmoji={draft.deleteEmoji}
          onSelectEmoji={draft.addEmoji}
          onSubmitEditing={draft.submit}
        />
      )}
      <MessageToolbox closeToolbox={closeToolbox} isVisible={isVisible} opacity={opacity} />
      <Mention />
      {quoted && <MessageQuotePanel message={quoted} />}
      <View style={{ height: bottom }} />
    </KeyboardAvoidingView>
  );
}

/**
 * The initializer keeps one Draft for as long as the composer is mounted. A new one on a later
 * render would lose the typed text.
 */
function useDraft(): Draft {
  const chat = useChatState();
  const [draft] = useState(() => new Draft(chat));
  // Without this neither the picker's text nor the emptying after a submit would reach the draft,
  // since submit only sets the shared mention text to "". What follow returns ends the
  // subscription on unmounting.
  useEffect(() => draft.follow(), [draft]);
  return draft;
}

/** Takes up a message that was chosen in the list, to write it again or to answer it. */
function useChosenMessage(draft: Draft, field: RefObject<TextInput | null>) {
  const chosen = useChatContext((chat) => chat.actionsMessageModel);
  // It runs for each new object, not for each message, so the same message can be chosen twice in
  // a row.
  useEffect(() => {
    const { recall, quote } = chosen;
    if (recall) {
      // This replaces the text outright, without the checks that typing goes through. A recalled
      // message that isn't text gives "", which empties the field and the mentions.
      draft.write(getMessageTextContent(recall));
      // It would go out as a reply to whatever was quoted before.
      clearQuote();
      field.current?.focus();
    }
    if (!quote) return;
    const timer = setTimeout(() => field.current?.focus(), QUOTE_FOCUS_MS);
    // Choosing another message or leaving the chat within the delay cancels the focus.
    return () => clearTimeout(timer);
  }, [chosen, draft, field]);
}

/**
 * The draft holds emoji by name and turns them back into keys on submit, so "八点[smile]到" has to
 * become "八点[微笑]到" here.
 */
const getMessageTextContent = ({ type, payload }: MessageModel) =>
  type === TYPES.MSG_TEXT ? transformTextWithKeysToEmojiNames(payload.text) : '';

/** The layer in which the message was chosen closes first. */
const QUOTE_FOCUS_MS = 150;

const styles = StyleSheet.create({
  composer: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lightTheme.border,
    backgroundColor: palette.white,
  },
  // The buttons stay on the last line of a long text.
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: spacing.md },
  // The room on both sides of the icon also counts.
  button: { width: 24 + 2 * spacing.md, minHeight: 54 },
  first: { marginLeft: -spacing.md },
  last: { marginRight: -spacing.md },
});
