/*
 * Shows one picture at a time in a dark modal window, with buttons to step through the others. The
 * index is the only state held here; it picks the address, the counter and which step button is
 * blocked. A press on the veil, the close button, the window's own request and `useCloseWithPage`
 * are all given the owner's `onClose`, and the owner then removes the component.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import X from 'lucide-react-native/icons/x';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { IconButton } from '@/ui/icon-button';
import { useCloseByTap } from '@/ui/image-preview/use-close-by-tap';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';
import { FittedPicture } from './fitted-picture';

interface CommentImagePreviewProps {
  addresses: string[];
  /**
   * Counts from 0 and must lie within `addresses`. It is read at the first render only, so a later
   * change has no effect while the window stays mounted.
   */
  initialIndex: number;
  onClose: () => void;
}

/** Shows a comment's pictures one at a time over the whole screen. Place it only while it shows. */
export function CommentImagePreview({
  addresses,
  initialIndex,
  onClose,
}: CommentImagePreviewProps) {
  const [index, setIndex] = useState(initialIndex);
  const { top, bottom } = useSafeAreaInsets();
  const closeByTap = useCloseByTap(onClose);
  useCloseWithPage(onClose);
  // With three pictures this is 2, and the counter runs from `1 / 3` to `3 / 3`. With a single one
  // it is 0, and the step buttons and counter are left out.
  const last = addresses.length - 1;

  // The order matters: the veil comes first, so the picture and the buttons lie above it and get
  // their own touches. The index as `key` gives each picture a new `FittedPicture`, so no state of
  // the last one carries over, even when two addresses are equal.
  return (
    <ModalWindow fade label="图片预览" onRequestClose={onClose} tone="dark">
      <PressArea
        aria-label="关闭图片预览"
        onPress={closeByTap}
        pressedOpacity={1}
        style={styles.veil}
      />
      <View style={styles.center}>
        <FittedPicture address={addresses[index]} key={index} />
      </View>
      <IconButton
        color={palette.white}
        icon={X}
        label="关闭"
        onPress={onClose}
        style={[styles.close, { top: top + spacing.xs }]}
      />
      {last > 0 && (
        <View style={[styles.steps, { bottom: bottom + spacing.md }]}>
          <StepButton
            disabled={index === 0}
            icon={ChevronLeft}
            label="上一张"
            onPress={() => setIndex(index - 1)}
          />
          <Text aria-live="polite" style={styles.counter}>
            {index + 1} / {addresses.length}
          </Text>
          <StepButton
            disabled={index === last}
            icon={ChevronRight}
            label="下一张"
            onPress={() => setIndex(index + 1)}
          />
        </View>
      )}
    </ModalWindow>
  );
}

/**
 * `color`, `size` and `style` come after the spread and so win over the same props from outside.
 * At either end `disabled` also fades the button, and it keeps its place, so the counter doesn't
 * move.
 */
function StepButton(props: Omit<ComponentProps<typeof IconButton>, 'color'>) {
  return (
    <IconButton
      {...props}
      color={palette.white}
      size={28}
      style={props.disabled && styles.blocked}
    />
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  // Touches beside the picture reach the veil.
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  close: { position: 'absolute', right: spacing.xs },
  steps: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  counter: { ...darkText.title, fontVariant: ['tabular-nums'] },
  blocked: { opacity: 0.3 },
});
