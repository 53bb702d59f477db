import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { fetchPostDetail } from '@/services/api/publish';
import { userModel } from '@/session';
import { ImagePreviewSheet } from '@/ui/image-preview/image-preview-sheet';
import { LoadingVeil } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { useRecord } from '@/ui/use-record';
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
    failureText: '草稿没有加载出来，请重新打开',
  });
  const editor = usePostForm();
  const { form, isCopying, change } = editor;
  const { work, progress, send } = useSaving(form);
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    modal.current?.open();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the draft's arrival fills the form.
  useEffect(() => {
    if (draft.data) change(toPostForm(draft.data));
  }, [draft.data]);

  const close = () => modal.current?.close();

  const save = (kind: 'save' | 'publish') =>
    send(kind, {
      missing: findMissing(form),
      // What was written into the empty form would take the place of the whole draft.
      obstacle: draft.error,
      onDone() {
        if (kind === 'save') trackEventData(AnalyticsEvent.PublishSaveDraft, { draft_id: postId });
        close();
      },
    });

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
              disabled={work !== undefined}
              onPress={() => save('save')}
              title={work ? `${progress}%` : '保存'}
            />
            <HeaderButton
              disabled={work !== undefined}
              isMain
              onPress={() => save('publish')}
              title="发布"
            />
          </View>
        </View>
        <PostFields editor={editor} />
        <ImagePreviewSheet />
        {draft.loading && <LoadingVeil loadingText="加载中..." />}
        {(isCopying || work) && (
          <LoadingVeil loadingText={isCopying ? '处理中...' : `上传中 ${progress}%`} />
        )}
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
