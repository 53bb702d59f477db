/*
 * Shows the camera picture under a scan frame, or the question for the camera permission, with an
 * album button and a close button on top. One hook holds the permission; the other takes the texts
 * that the camera reads, or a picked picture, and leads on to the order form. While that second
 * hook is busy a dark cover with a loading text lies over the screen. The album way works without
 * a granted camera, so it is drawn in both cases.
 */
import { useIsFocused } from 'expo-router';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import { ScannerCamera } from '@/platform/scanner';
import { IconButton } from '@/ui/icon-button';
import { PageLoading } from '@/ui/loading';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { PillButton } from '@/ui/pill-button';
import { darkText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';
import { ScanFrame } from './scan-frame';
import { useCameraPermission } from './use-camera-permission';
import { useOrderScan } from './use-order-scan';

/** Reads a pilot's code, and gives its place to the order form. */
export function ScanScreen() {
  const { permission, request } = useCameraPermission();
  const { busy, takeCode, takePicture } = useOrderScan();
  // Mounts the camera only while this screen has the focus, so that no codes are read behind
  // another page. The frame stays where it is.
  const isInFront = useIsFocused();
  const insets = useSafeAreaInsets();

  // Later children lie over earlier ones: the cover comes after the album button and hides it, and
  // the close button comes after the cover and can still be pressed.
  return (
    <View style={styles.screen}>
      <LightStatusBar />
      {permission?.granted ? (
        <>
          {isInFront && <ScannerCamera onCode={takeCode} />}
          <ScanFrame />
        </>
      ) : (
        <CameraQuestion onAnswer={permission && request} />
      )}
      {/* Needs no camera. */}
      <PillButton
        busy={busy}
        color={SHADE}
        onPress={takePicture}
        style={styles.album}
        title="相册"
      />
      {busy && (
        <View style={styles.wait}>
          <PageLoading loadingText="获取飞手信息..." variant="white" />
        </View>
      )}
      {/* Above the waiting, for whoever doesn't want to wait. */}
      <IconButton
        color={palette.white}
        icon={X}
        label="关闭"
        onPress={goBack}
        size={28}
        style={[styles.close, { top: insets.top + spacing.xs }]}
      />
    </View>
  );
}

/** Without `onAnswer` the system hasn't yet told whether the camera may be used. */
function CameraQuestion({ onAnswer }: { onAnswer?: () => void }) {
  // The caller passes `permission && request`, so the button appears only once the first answer is
  // there and isn't a grant.
  if (!onAnswer) return <Text style={darkText.body}>正在获取相机权限...</Text>;
  return (
    <View style={styles.question}>
      <Text style={darkText.body}>需要相机权限才能扫描二维码</Text>
      <PillButton
        color={palette.white}
        onPress={onAnswer}
        title="授予权限"
        titleColor={palette.ink}
      />
    </View>
  );
}

/** Readable on bright and on dark pictures. */
const SHADE = 'rgba(96, 100, 108, 0.64)';

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  close: { position: 'absolute', left: spacing.xs },
  album: { position: 'absolute', bottom: 80, minWidth: 120 },
  question: { alignItems: 'center', gap: spacing.lg },
  wait: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.64)' },
});
