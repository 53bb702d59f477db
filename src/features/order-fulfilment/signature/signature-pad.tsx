/*
 * Surrounds the drawing pad with a heading, a notice and a toolbar, and gives the parent a handle
 * for the same actions. The state of the drawing and its upload live in useSignature; here its
 * parts are handed out: padEvents to the pad, the actions to both the toolbar and the handle. The
 * parent's onUploaded, onEmpty and onClear arrive as the rest props and go straight to that hook.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DrawingPad } from '@/platform/drawing-pad';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import { PadNotice } from './pad-notice';
import { SignatureToolbar, type ToolbarActions } from './signature-toolbar';
import { type SignatureEvents, useSignature } from './use-signature';

export interface SignaturePadHandle {
  clear(): void;
  undo(): void;
  /** Does what the confirm button does. */
  read(): void;
  /**
   * Asks the pad itself, while the toolbar and the notice go by the isEmpty state of useSignature.
   */
  isEmpty(): Promise<boolean>;
}

interface SignaturePadProps extends SignatureEvents {
  ref?: Ref<SignaturePadHandle>;
  backgroundColor?: string;
  penColor?: string;
  minWidth?: number;
  maxWidth?: number;
  velocityFilterWeight?: number;
  exportFormat?: string;
  exportQuality?: number;
  title?: string;
  showTitle?: boolean;
  /**
   * When false, renderToolbar is not called either and no bottom inset is added, so saving has to
   * go through the handle's read.
   */
  showToolbar?: boolean;
  /** Draws another toolbar in place of the built-in one. */
  renderToolbar?: (actions: ToolbarActions) => ReactNode;
  /** Adds the bottom inset below the toolbar. */
  useSafeArea?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Takes a signature by hand and keeps it as a picture in the storage. */
export function SignaturePad({
  ref,
  backgroundColor = '#FFFFFF',
  penColor = '#1A1A1A',
  minWidth = 1,
  maxWidth = 3,
  velocityFilterWeight = 0.7,
  exportFormat = 'image/png',
  exportQuality = 1,
  title = '请在此处签名',
  showTitle = true,
  showToolbar = true,
  renderToolbar,
  useSafeArea = true,
  style,
  ...events
}: SignaturePadProps) {
  const insets = useSafeAreaInsets();
  const { pad, isEmpty, saving, actions, padEvents } = useSignature(events);

  // Has no dependency list, so the handle is renewed at each render and its read calls the
  // parent's current callbacks.
  useImperativeHandle(ref, () => ({
    clear: actions.clear,
    undo: actions.undo,
    read: actions.save,
    // A pad that is not mounted, or that fails to answer, counts as empty. A false from the pad
    // survives, since ?? replaces only null and undefined.
    isEmpty: async () => (await pad.current?.isEmpty().catch(() => undefined)) ?? true,
  }));

  const toolbar = { ...actions, isEmpty };
  return (
    <View style={[styles.pad, style]}>
      {showTitle && (
        <View style={styles.heading}>
          <Text style={pageText.title}>{title}</Text>
          {!isEmpty && <Text style={pageText.footnote}>签名完成后点击下方按钮确认</Text>}
        </View>
      )}
      <View style={styles.area}>
        <DrawingPad
          {...padEvents}
          backgroundColor={backgroundColor}
          exportFormat={exportFormat}
          exportQuality={exportQuality}
          maxWidth={maxWidth}
          minWidth={minWidth}
          penColor={penColor}
          ref={pad}
          velocityFilterWeight={velocityFilterWeight}
        />
        <PadNotice isEmpty={isEmpty} penColor={penColor} saving={saving} />
      </View>
      {showToolbar && (
        <View style={{ paddingBottom: spacing.xs + (useSafeArea ? insets.bottom : 0) }}>
          {renderToolbar ? (
            renderToolbar(toolbar)
          ) : (
            <SignatureToolbar {...toolbar} saving={saving} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The area clips what it holds, so the drawing keeps within the rounded border.
 */
const styles = StyleSheet.create({
  pad: { flex: 1 },
  heading: { gap: spacing.xxs, alignItems: 'center', paddingBottom: spacing.sm },
  area: {
    flex: 1,
    overflow: 'hidden',
    borderColor: lightTheme.border,
    borderRadius: radii.md,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: palette.white,
  },
});
