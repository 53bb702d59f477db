/*
 * Renders the bar where a comment or a reply is typed and sent. It holds no text of its own: what
 * is typed goes up through setText and comes back as text, and the reply target travels the same
 * way. A newly chosen target moves the focus into the field one frame later. The keyboard's send
 * key and the send button both end in the same send.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ReplyTarget } from '@/ui/comments/reply-target';
import { TextField } from '@/ui/form/text-field';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

interface SheetInputProps {
  count: number;
  text: string;
  setText: (text: string) => void;
  /**
   * While set, a row above the field names who is answered, with a placeholder name for an empty
   * nickname. Its cancel button hands undefined to setReplyTarget and leaves the text alone.
   */
  replyTarget?: ReplyTarget;
  setReplyTarget: (target?: ReplyTarget) => void;
  /**
   * False takes the send button away altogether, while sending keeps it in place, disabled and
   * showing '…'.
   */
  canSend: boolean;
  sending: boolean;
  /**
   * The keyboard's send key calls this without a look at canSend, so it has to cope with blank
   * text itself.
   */
  send: () => void;
}

/** Where a comment or an answer is written. */
export function SheetInput({
  count,
  text,
  setText,
  replyTarget,
  setReplyTarget,
  canSend,
  sending,
  send,
}: SheetInputProps) {
  const input = useRef<TextInput>(null);
  // Added to the bar's own padding, so that the field stays clear of the system area at the bottom
  // of the screen.
  const { bottom } = useSafeAreaInsets();

  // Once the press that asked for it is over, or it would take the keyboard away again.
  useEffect(() => {
    // Cancelling a reply also runs this effect, and must not pull the focus into the field.
    if (!replyTarget) return;
    // The cleanup drops a frame that is still waiting when the target changes again or the bar
    // unmounts.
    const frame = requestAnimationFrame(() => input.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, [replyTarget]);

  return (
    <View style={[styles.bar, { paddingBottom: spacing.xs + bottom }]}>
      {replyTarget && (
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.target}>
            回复 @{replyTarget.nickname || '用户名称'}
          </Text>
          <PressArea onPress={() => setReplyTarget(undefined)} style={styles.button}>
            <Text style={pageText.secondary}>取消</Text>
          </PressArea>
        </View>
      )}
      <View style={styles.row}>
        <Picture source={vodFeedImages.icInputEdit} style={styles.icon} />
        <TextField
          label="写评论"
          maxLength={500}
          onChangeText={setText}
          onSubmitEditing={send}
          placeholder={`评论(${count}条)`}
          ref={input}
          returnKeyType="send"
          style={styles.field}
          value={text}
        />
        <Text aria-hidden style={styles.at}>
          @
        </Text>
        <Picture source={vodFeedImages.icInputEmoji} style={styles.icon} />
        {canSend && (
          <PressArea disabled={sending} onPress={send} style={styles.button}>
            <Text style={styles.send}>{sending ? '…' : '发送'}</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.border,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  target: { ...pageText.caption, flex: 1 },
  icon: { width: 22, height: 22 },
  field: {
    flex: 1,
    minHeight: 40,
    borderWidth: 0,
    borderRadius: radii.pill,
    paddingHorizontal: spacing.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  at: { color: firstLevelTheme.text, fontSize: 20 },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
  },
  send: { ...pageText.label, color: firstLevelTheme.accent, fontWeight: '600' },
});
