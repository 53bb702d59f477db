/*
 * Draws the update dialog from the info it is given, and nothing without it. The info's arrival
 * mounts the modal, and an effect then opens it through its ref. Whether the update is forced
 * decides the texts, the buttons and the ways out. The later button and the header's cross close
 * the modal through the same ref, and onDismiss is handed to the modal as its onClose, so the
 * owner can drop the info.
 */
import Download from 'lucide-react-native/icons/download';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { Button } from '@/ui/button';
import { DialogButtons } from '@/ui/dialog/dialog-buttons';
import { Heading } from '@/ui/heading';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import type { AppVersionUpdateInfo } from './app-version-update';
import { UpdateHeader } from './update-header';

interface AppVersionUpdateModalProps {
  updateInfo?: AppVersionUpdateInfo;
  onConfirm: () => void;
  onDismiss: () => void;
}

const TEXTS = {
  optional: {
    title: '发现新版本',
    advice: '建议更新到最新版本，体验更稳定的功能与修复。',
  },
  forced: {
    title: '需更新后继续使用',
    advice: '当前版本过低，请更新到最新版本后再使用 App。',
  },
} as const;

/** Offers an update. One that is forced stays until the app ends. */
export function AppVersionUpdateModal(props: AppVersionUpdateModalProps) {
  const { updateInfo, onConfirm, onDismiss } = props;
  const modal = useRef<SmartModalHandle>(null);
  // Leaves 24 on either side in a narrow window and stops at 320: a width of 360 gives 312, one of
  // 390 gives 320.
  const width = Math.min(useAppWidth() - 48, 320);

  // Runs after the drawing that mounts the modal, so the ref is set by then. It depends on the
  // info object itself, so a new object calls open again.
  useEffect(() => {
    if (updateInfo) modal.current?.open();
  }, [updateInfo]);

  // Has to stay below the hooks, which must run in the same order whether or not there is an
  // update.
  if (!updateInfo) return null;
  const { forceUpdate, latestVersion, releaseNote } = updateInfo;
  const { title, advice } = TEXTS[forceUpdate ? 'forced' : 'optional'];
  const close = () => modal.current?.close();
  // Shared by both button layouts. Confirming doesn't close the dialog, so it is still there if
  // the address can't be opened.
  const confirm = { title: '立即更新', icon: Download, onPress: onConfirm };

  // A forced update gets a mask that doesn't close, an onRequestClose that does nothing, a header
  // without a cross and a single button. A new way to close the dialog has to check forceUpdate as
  // well.
  return (
    <SmartModal
      label={title}
      maskClosable={!forceUpdate}
      onClose={onDismiss}
      onRequestClose={forceUpdate ? () => {} : undefined}
      ref={modal}
    >
      {/* Scrolls as a whole in a window that is too low for it, or with large text. */}
      <ScrollView bounces={false} style={[styles.card, { width }]}>
        <UpdateHeader latestVersion={latestVersion} onClose={forceUpdate ? undefined : close} />
        <View style={styles.body}>
          <View style={styles.titleRow}>
            <Heading style={styles.title} title={title} />
            {forceUpdate && <Text style={styles.badge}>强制更新</Text>}
          </View>
          <Text style={styles.advice}>{advice}</Text>
          <ScrollView nestedScrollEnabled style={styles.note}>
            <Text style={styles.noteText}>{releaseNote}</Text>
          </ScrollView>
          {forceUpdate ? (
            <Button {...confirm} style={styles.onlyButton} />
          ) : (
            <DialogButtons primary={confirm} secondary={{ title: '稍后再说', onPress: close }} />
          )}
        </View>
      </ScrollView>
    </SmartModal>
  );
}

/**
 * The zero flexGrow on card and note keeps these scroll views as high as their content instead of
 * filling the space. A long release note stops at 132 and scrolls within the card.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    alignSelf: 'center',
    marginVertical: spacing.md,
    borderRadius: radii.xl,
  },
  // White by itself: a white card would shine through at the edges of the dark top.
  body: { padding: spacing.lg, backgroundColor: lightTheme.surface },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { ...pageText.section, flexShrink: 1 },
  badge: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radii.xs,
    backgroundColor: lightTheme.danger,
    color: palette.white,
    fontSize: 11,
    fontWeight: '600',
  },
  advice: { ...pageText.secondary, marginTop: spacing.xs },
  note: {
    maxHeight: 132,
    flexGrow: 0,
    marginTop: spacing.md,
    borderRadius: radii.md,
    backgroundColor: lightTheme.surfaceMuted,
  },
  noteText: { ...pageText.caption, padding: spacing.sm },
  onlyButton: { marginTop: spacing.lg },
});
