/*
 * Shows the comments of a video in a sheet at the bottom, with a header, the list and the input
 * bar. The outer component keeps just which video is open and a running number; the inner one
 * lives for one opening and holds everything else. Data comes from useSheetComments and goes down
 * to the rows, the notice and the input, whose presses call back into the same hook. Closing runs
 * through the modal, whose onClose then clears the video and unmounts the inner part.
 */
import { useIsFocused } from 'expo-router';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAppHeight } from '@/platform/app-frame';
import { isKeyboardOpen } from '@/platform/keyboard';
import { userModel } from '@/session';
import { useReportAuthor } from '@/ui/comments/use-report-author';
import { useUnfolded } from '@/ui/comments/use-unfolded';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { ListEmptyState } from '@/ui/list-empty-state';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import type { CommentedVideo } from './commented-video';
import { SheetComment } from './sheet-comment';
import { SheetInput } from './sheet-input';
import { UnseenNotice } from './unseen-notice';
import { useSheetComments } from './use-sheet-comments';

/**
 * The one way to show the sheet. There is no close here, as the sheet closes itself.
 */
export interface VodFeedCommentSheetHandle {
  open(video: CommentedVideo): void;
}

interface VodFeedCommentSheetProps {
  ref: Ref<VodFeedCommentSheetHandle>;
}

/** What people say of the video that is watched. Each opening starts anew. */
export function VodFeedCommentSheet({ ref }: VodFeedCommentSheetProps) {
  // The number outlives a closing and serves as key. Opening video 5, closing it and opening it
  // again gives the keys 1 and 2, so nothing typed or unfolded the first time comes back.
  const [opening, setOpening] = useState<{ number: number; video?: CommentedVideo }>({ number: 0 });
  const open = (video: CommentedVideo) =>
    setOpening(({ number }) => ({ number: number + 1, video }));
  // Made anew on each render, which does no harm: open uses a functional update and so reads no
  // stale state.
  useImperativeHandle(ref, () => ({ open }));
  // True before the first opening and again after onClosed, which keeps the number but drops the
  // video.
  if (!opening.video) return null;
  return (
    <OpenSheet
      key={opening.number}
      onClosed={() => setOpening(({ number }) => ({ number }))}
      video={opening.video}
    />
  );
}

interface OpenSheetProps {
  video: CommentedVideo;
  onClosed: () => void;
}

function OpenSheet({ video, onClosed }: OpenSheetProps) {
  const modal = useRef<SmartModalHandle>(null);
  const replies = useUnfolded();
  // Once a reply is published, unfold gets the id of the comment it belongs to, so that the writer
  // finds the reply in an open thread.
  const comments = useSheetComments(video, replies.unfold);
  const report = useReportAuthor(userModel.userId);
  // On an app height of 800 this gives 496. It is an upper bound, as the style lets the sheet
  // shrink.
  const height = Math.round(useAppHeight() * 0.62);
  const isFocused = useIsFocused();
  // False while nothing has loaded as well as for an empty list. It also decides where trouble
  // shows: without rows in the empty state, with rows as a line above the input, and then for the
  // notice alone.
  const hasRows = Boolean(comments.comments?.length);
  // The modal opens by its handle, which exists only after mounting. Once is enough, because the
  // key gives each opening a fresh component.
  useEffect(() => modal.current?.open(), []);

  // Puts the keyboard away whatever its state, unlike leave. The cross in the header calls it
  // directly, so one press there is enough.
  function close() {
    Keyboard.dismiss();
    modal.current?.close();
  }

  /** The first press outside only puts the keyboard away. */
  function leave() {
    // Has to be asked before the dismissal below, which would otherwise change the answer. With
    // the keyboard open the sheet stays, and the next press closes it.
    if (!isKeyboardOpen()) close();
    Keyboard.dismiss();
    return false;
  }

  // Taps count as handled while the keyboard is open, so a reply or like button works at the first
  // press. In the empty state the notice goes before the plain error, since it also says what
  // became of the comment.
  return (
    <SmartModal
      // The report of a comment is a page, and a page lies below every modal.
      isAside={!isFocused}
      label="评论"
      mode="bottom"
      onClose={onClosed}
      onMaskPress={leave}
      onRequestClose={leave}
      ref={modal}
    >
      <View style={[styles.sheet, { height }]}>
        <SheetHeader cityName={video.cityName} count={comments.count} onClose={close} />
        {hasRows ? (
          <ScrollView
            contentContainerStyle={styles.list}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
          >
            {comments.comments?.map((comment) => (
              <SheetComment
                comment={comment}
                isUnfolded={replies.isUnfolded(comment.commentId)}
                key={comment.commentId}
                onFold={replies.toggle}
                onLike={comments.like}
                onReply={comments.setReplyTarget}
                onReport={report}
              />
            ))}
          </ScrollView>
        ) : (
          <ListEmptyState
            emptyText="暂无评论"
            error={comments.notice ?? comments.error}
            loading={comments.loading}
            onRetry={comments.reload}
          />
        )}
        {hasRows && comments.notice && (
          <UnseenNotice notice={comments.notice} refresh={comments.refresh} />
        )}
        <SheetInput {...comments} />
      </View>
    </SmartModal>
  );
}

interface SheetHeaderProps {
  count: number;
  cityName?: string;
  onClose: () => void;
}

/**
 * Claims touches on its free area in order to dismiss the keyboard; without the claim the release
 * would never be reported. The close button lies deeper and is asked first, so its presses still
 * reach it.
 */
function SheetHeader({ count, cityName, onClose }: SheetHeaderProps) {
  return (
    <View
      onResponderRelease={() => Keyboard.dismiss()}
      onStartShouldSetResponder={() => true}
      style={styles.header}
    >
      <Text style={pageText.title}>{count}条评论</Text>
      {cityName && (
        <View style={styles.place}>
          <Picture source={vodFeedImages.icLocationPin} style={styles.pin} />
          <Text style={pageText.footnote}>{cityName}</Text>
        </View>
      )}
      <PressArea aria-label="关闭" onPress={onClose} style={styles.close}>
        <Picture source={vodFeedImages.icClose} style={styles.cross} />
      </PressArea>
    </View>
  );
}

/**
 * The automatic left margin of the close button pushes it to the right edge, with or without a
 * city beside the title.
 */
const styles = StyleSheet.create({
  sheet: {
    // Above the keyboard of a small phone there is less room.
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: firstLevelTheme.surface,
  },
  header: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingLeft: layout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: firstLevelTheme.border,
  },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 3,
    paddingHorizontal: spacing.xs,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  pin: { width: 14, height: 14 },
  close: {
    width: layout.minTouchTarget,
    height: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 'auto',
  },
  cross: { width: 22, height: 22 },
  list: { gap: spacing.lg, padding: layout.pagePadding },
});
