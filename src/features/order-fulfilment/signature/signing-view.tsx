import X from 'lucide-react-native/icons/x';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';
import { useAppHeight, useAppWidth } from '@/platform/app-frame';
import { Heading } from '@/ui/heading';
import { IconButton } from '@/ui/icon-button';
import { layout, lightTheme, spacing } from '@/ui/theme';
import { SignaturePad, type SignaturePadHandle } from './signature-pad';

interface SigningViewProps {
  onClose: () => void;
  onUploaded: (key: string) => void;
}

/** For a phone that is held sideways, while the app itself stays upright. */
export function SigningView({ onClose, onUploaded }: SigningViewProps) {
  const width = useAppHeight();
  const height = useAppWidth();
  const insets = useSafeAreaInsets();
  const pad = useRef<SignaturePadHandle>(null);

  // The second press of a double press lands on the pad, where its dot would pass for a signature.
  useEffect(() => {
    const wiping = setTimeout(() => pad.current?.clear(), DOUBLE_PRESS_MS);
    return () => clearTimeout(wiping);
  }, []);

  // The box's left end is the top of the phone.
  const ends = {
    paddingLeft: Math.max(insets.top, spacing.md),
    paddingRight: Math.max(insets.bottom, spacing.md),
  };
  return (
    <View style={styles.backdrop}>
      <View style={[styles.box, ends, { width, height }]}>
        <View style={styles.header}>
          <Heading style={styles.title} title="请在下方签署您的姓名" />
          <IconButton
            color={lightTheme.text}
            hitSlop={8}
            icon={X}
            label="关闭"
            onPress={onClose}
            style={styles.close}
          />
        </View>
        {/* A thick pen, since the contract shows the signature about six times smaller. */}
        <SignaturePad
          maxWidth={7}
          minWidth={3}
          onUploaded={onUploaded}
          ref={pad}
          showTitle={false}
          title=""
          useSafeArea={false}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: lightTheme.surfaceMuted,
  },
  box: { flexShrink: 0, transform: [{ rotate: '90deg' }] },
  header: { minHeight: layout.headerHeight, justifyContent: 'center' },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
});
