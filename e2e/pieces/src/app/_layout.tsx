import { Stack } from 'expo-router';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { endSplash } from '@/core/splash';
import { AlertHost } from '@/platform/alert';
import { ImagePreviewSheet } from '@/ui/image-preview/image-preview-sheet';
import { LoadingProvider } from '@/ui/loading';
import { FeedbackProvider, ToastLayer } from '@/ui/toast';

// There is none here, and the loading overlay waits for its end.
endSplash();

/** The layers of the app that its shared pieces need, without its start and its login. */
export default function PiecesLayout() {
  return (
    <SafeAreaProvider>
      <LoadingProvider>
        <FeedbackProvider>
          <Stack screenOptions={{ headerShown: false }} />
          <ImagePreviewSheet />
        </FeedbackProvider>
      </LoadingProvider>
      <AlertHost>
        <ToastLayer />
      </AlertHost>
    </SafeAreaProvider>
  );
}
