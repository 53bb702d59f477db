/*
 * Fetches an existing post, puts it into an editable form inside a full-screen modal and lets it
 * be saved or published from there. The loaded post is turned into form state when it arrives;
 * after that the fields change the editor state, and both header buttons hand that state to the
 * saving hook along with the first thing found lacking. A saved or published post closes the modal
 * through its handle, and the parent hears of it from the modal's own `onClose`.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRecord } from '@/hooks/use-record';
import { showAlert } from '@/platform/alert';
import { fetchPostDetail } from '@/services/api/publish';
import { userModel } from '@/session';
import { ImagePreviewSheet } from '@/ui/image-preview/image-preview-sheet';
import { ListEmptyState } from '@/ui/list-empty-state';
import { LoadingVeil } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { toPostForm } from './draft-form';
import { PostFields } from './post-fields';
import { findMissing } from './post-form';
import { usePostForm } from './use-post-form';
import { useSaving } from './use-saving';

interface PublishDialogProps {
  postId: string;
  onClosed: () => void;
}

/** Slides up at once, and lets somebody go on with a draft. Place it only while it shows. */
export function PublishDialog({ postId, onClosed }: PublishDialogProps) {
  const modal = useRef<SmartModalHandle>(null);
  const draft = useRecord(() => fetchPostDetail({ postId, userId: userModel.userId }), [postId], {
    failureText: '草稿加载失败',
  });
  // Goes through the modal's handle and leaves `onClosed` to the modal. Calling `onClosed` here
  // would let the parent unmount the dialog without the modal having been told to close.
  const close = () => modal.current?.close();
  const editor = usePostForm();
  const { form, isCopying, change } = editor;
  const { work, progress, waitingText, start } = useSaving(form, {
    postId,
    onSaved: close,
    // The note is optional here: without one the dialog closes with no alert, whereas the
    // publishing page shows its alert either way.
    onPublished(note) {
      if (note) showAlert('发布成功', note);
      close();
    },
  });
  // Until the draft is there, `form` is still the empty one, and sending it under this `postId`
  // would put nothing in place of what the post holds.
  const isBlocked = !draft.data || work !== undefined;
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();

  // The handle exists once the modal is mounted, so opening has to wait for an effect.
  useEffect(() => {
    modal.current?.open();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the draft's arrival fills the form.
  useEffect(() => {
    // `change` is a new function on each render. If it were a dependency, this would run again
    // after each typed letter and put the loaded text back over the new one.
    if (draft.data) change(toPostForm(draft.data));
  }, [draft.data]);

  return (
    <SmartModal
      isAside={!isFocused}
      label="编辑草稿"
      mode="fullscreen"
      onClose={onClosed}
      ref={modal}
    >
      <View style={[styles.page, { paddingTop: top }]}>
        <View style={styles.header}>
          <HeaderButton onPress={close} title="取消" />
          <View style={styles.actions}>
            <HeaderButton
              disabled={isBlocked}
              onPress={() => start('save', findMissing(form))}
              title={work ? `${progress}%` : '保存'}
            />
            <HeaderButton
              disabled={isBlocked}
              isMain
              onPress={() => start('publish', findMissing(form))}
              title="发布"
            />
          </View>
        </View>
        {draft.data ? (
          <PostFields editor={editor} />
        ) : (
          <ListEmptyState error={draft.error} loading={draft.loading} onRetry={draft.reload} />
        )}
        <ImagePreviewSheet />
        {(isCopying || work) && <LoadingVeil loadingText={isCopying ? '处理中...' : waitingText} />}
      </View>
    </SmartModal>
  );
}

interface HeaderButtonProps {
  title: string;
  isMain?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `press` holds both `disabled` and `onPress`, so the same flag that goes to the press area also
 * dims the button.
 */
const HeaderButton = ({ title, isMain, ...press }: HeaderButtonProps) => (
  <PressArea {...press} style={[styles.button, press.disabled && styles.disabled]}>
    <Text style={[pageText.body, isMain && styles.main]}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: layout.pagePadding - spacing.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.border,
  },
  actions: { flexDirection: 'row', gap: spacing.xs },
  button: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
  },
  disabled: { opacity: 0.5 },
  main: { color: firstLevelTheme.accent, fontWeight: '600' },
});
