/*
 * Renders the page for a new post, with two header buttons, the fields, a veil during copying or
 * sending, and a dialog once a draft is stored. One editor state feeds both the fields and the
 * saving hook, and the hook's `work` locks the buttons. Publishing empties the form at once, while
 * a saved draft stays in it until the dialog is closed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/button';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { LoadingVeil } from '@/ui/loading';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { PostFields } from './post-fields';
import { findMissing, type PostForm } from './post-form';
import { usePostForm } from './use-post-form';
import { useSaving } from './use-saving';

/** Where a post is written. */
export function PublishPage() {
  const editor = usePostForm();
  const { form, isCopying } = editor;
  const [isDraftSaved, setIsDraftSaved] = useState(false);
  // No `postId` is given, unlike in the dialog for drafts, since this page begins without a post
  // on the server.
  const { work, progress, waitingText, start } = useSaving(form, {
    onSaved: () => setIsDraftSaved(true),
    onPublished(note) {
      showAlert('发布成功', note);
      editor.reset();
    },
  });
  const { top } = useSafeAreaInsets();

  // Both the dialog's button and its closing lead here, so a draft that was stored can't stay in
  // the form after the dialog has gone.
  function startAnew() {
    setIsDraftSaved(false);
    editor.reset();
  }

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <Button
          color={firstLevelTheme.surface}
          disabled={work !== undefined}
          onPress={() => start('save', isEmpty(form) ? '请先填写内容再存入草稿箱' : undefined)}
          style={[styles.button, styles.outlined]}
          title={work ? `${progress}%` : '存草稿箱'}
          titleColor={firstLevelTheme.text}
        />
        <Button
          color={firstLevelTheme.accent}
          disabled={work !== undefined}
          onPress={() => start('publish', findMissing(form))}
          style={styles.button}
          title={work ? WORK_TITLES[work] : '发布'}
        />
      </View>
      <PostFields editor={editor} />
      {(isCopying || work) && <LoadingVeil loadingText={isCopying ? '处理中...' : waitingText} />}
      {isDraftSaved && (
        <DialogWindow label="草稿保存成功" onClose={startAnew}>
          <DialogCard
            onClose={startAnew}
            primary={{ title: '我知道了', onPress: startAnew }}
            title="草稿保存成功"
          >
            <Text style={styles.message}>已存至「我的—我发布的」中</Text>
          </DialogCard>
        </DialogWindow>
      )}
    </View>
  );
}

/**
 * Looked up by `work`, so the keys have to match its values. During a save this button reads
 * '上传中...' while the other one shows the percentage.
 */
const WORK_TITLES = { publish: '发布中...', save: '上传中...' };

/**
 * A draft needs far less than `findMissing` asks for: one picture or one letter will do, but a
 * title of nothing but spaces counts as empty.
 */
const isEmpty = ({ title, content, media }: PostForm) =>
  !title.trim() && !content.trim() && media.length === 0;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: layout.pagePadding,
  },
  button: { minWidth: 92, minHeight: 40, paddingHorizontal: spacing.md },
  outlined: { borderWidth: 1, borderColor: firstLevelTheme.borderStrong },
  message: { ...pageText.secondary, textAlign: 'center' },
});
