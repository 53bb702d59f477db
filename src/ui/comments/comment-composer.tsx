/*
 * Lets a reader write a comment or a reply, with pictures, and send it. The parent owns the reply
 * target, while text, pictures and sending state come from the draft hook and are only displayed
 * here. A newly chosen target brings the keyboard up. Once a draft is sent, the hook's onSent
 * callback runs finish, which drops the target, waits for the page to update and then shows the
 * success toast. While sending, the whole composer takes no touches and the field can't be edited.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, type TextInput, View } from 'react-native';
import { toast } from '@/core/toast';
import { useNewest } from '@/hooks/use-newest';
import { Button } from '@/ui/button';
import { TextField } from '@/ui/form/text-field';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { DraftPictures } from './draft-pictures';
import type { ReplyTarget } from './reply-target';
import { type CommentDraftOptions, useCommentDraft } from './use-comment-draft';

interface CommentComposerProps
  extends Pick<CommentDraftOptions, 'kind' | 'publish' | 'mayPublish'> {
  /** None for a comment of its own. */
  replyTarget?: ReplyTarget;
  /**
   * Called with no argument to go back to a comment of its own.
   */
  onReplyTargetChange: (target?: ReplyTarget) => void;
  /** Brings the page up to date; told what a reply has answered. */
  onPublished: (answered?: ReplyTarget) => Promise<unknown>;
}

export function CommentComposer({
  kind,
  publish,
  mayPublish,
  replyTarget,
  onReplyTargetChange,
  onPublished,
}: CommentComposerProps) {
  const input = useRef<TextInput>(null);
  // A send outlives the render that started it, so finish needs the target of the moment rather
  // than the one its closure captured.
  const newestTarget = useNewest(replyTarget);
  const draft = useCommentDraft({ kind, publish, mayPublish, replyTarget, onSent: finish });
  const { pictures, uploading, sending } = draft;
  // Pictures still uploading hold the comment back, even if there is already text to send.
  const canSend = !draft.isEmpty && !uploading;

  // Runs for each new target object, so picking another comment focuses the field again. The
  // cleanup cancels a focus still waiting when the target changes, is cleared or the composer
  // unmounts within the delay.
  useEffect(() => {
    if (!replyTarget) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [replyTarget]);

  // Shared by the cross on the reply line and by finish. Clearing the target alone would leave the
  // keyboard open, as the effect above only ever focuses.
  function clearTarget() {
    onReplyTargetChange(undefined);
    input.current?.blur();
  }

  // With a reply to A on its way and B chosen meanwhile, the current target is B, so B and the
  // open keyboard stay. If nothing changed, the target is cleared. A comment of its own compares
  // undefined with undefined and so closes the keyboard too.
  async function finish(sentTarget?: ReplyTarget) {
    // The next one may have been chosen while this one was on its way.
    if (newestTarget.current === sentTarget) clearTarget();
    // The toast waits for this, so success is announced after the page's update has settled, not
    // merely after the send.
    await onPublished(sentTarget);
    toast.success('评论成功');
  }

  return (
    <View style={[styles.composer, sending && styles.locked]}>
      {replyTarget && <ReplyLine nickname={replyTarget.nickname} onClear={clearTarget} />}
      {pictures.length > 0 && <DraftPictures onRemove={draft.removePicture} pictures={pictures} />}
      <View style={styles.row}>
        <PictureButton busy={uploading} disabled={draft.isFull} onPress={draft.addPictures} />
        <TextField
          editable={!sending}
          label={kind.name}
          maxLength={500}
          multiline
          onChangeText={draft.setText}
          placeholder={replyTarget ? `回复 ${replyTarget.nickname}` : `写${kind.name}…`}
          ref={input}
          style={styles.field}
          value={draft.text}
        />
        <Button
          blockedOpacity={1}
          busy={sending}
          color={canSend ? firstLevelTheme.chrome : firstLevelTheme.surfaceMuted}
          disabled={!canSend}
          onPress={draft.send}
          style={styles.send}
          title="发送"
          titleColor={canSend ? firstLevelTheme.chromeText : firstLevelTheme.textTertiary}
        />
      </View>
    </View>
  );
}

interface ReplyLineProps {
  nickname: string;
  onClear: () => void;
}

function ReplyLine({ nickname, onClear }: ReplyLineProps) {
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.target}>
        回复 {nickname}
      </Text>
      <PressArea aria-label="取消回复" onPress={onClear} style={styles.clear}>
        <Icon color={firstLevelTheme.textTertiary} icon={X} size={16} />
      </PressArea>
    </View>
  );
}

interface PictureButtonProps {
  busy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Both states refuse presses, but only a full draft greys the icon; during an upload the spinner
 * keeps the normal colour.
 */
function PictureButton({ busy, disabled, onPress }: PictureButtonProps) {
  const color = disabled ? firstLevelTheme.borderStrong : firstLevelTheme.textSecondary;
  return (
    <PressArea
      aria-busy={busy}
      aria-label="添加图片"
      disabled={busy || disabled}
      onPress={onPress}
      style={styles.add}
    >
      {busy ? (
        <ActivityIndicator color={color} size="small" />
      ) : (
        <Icon color={color} icon={ImageIcon} />
      )}
    </PressArea>
  );
}

/** Opens the keyboard once the press that asked for it is over. */
const FOCUS_DELAY_MS = 50;
/**
 * The least height of the field and the send button and the height of the picture button, so a
 * single line of text sits level with them. Half of it, 22, rounds the ends of a one-line field
 * fully.
 */
const ROW_HEIGHT = 44;

const styles = StyleSheet.create({
  composer: { gap: spacing.xs },
  locked: { pointerEvents: 'none' },
  // The buttons stay on the last line of a long text.
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xs },
  target: { ...pageText.caption, flex: 1 },
  // Their icons stand at the page's edges, as texts do.
  clear: {
    marginVertical: -10,
    marginRight: -spacing.sm,
    paddingVertical: 12,
    paddingHorizontal: spacing.sm,
  },
  add: {
    width: 36,
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -6,
  },
  field: {
    flex: 1,
    minHeight: ROW_HEIGHT,
    maxHeight: 80,
    paddingVertical: 10,
    borderRadius: ROW_HEIGHT / 2,
    paddingHorizontal: spacing.md,
  },
  send: {
    minWidth: 68,
    minHeight: ROW_HEIGHT,
    paddingHorizontal: spacing.md,
    borderRadius: radii.pill,
  },
});
