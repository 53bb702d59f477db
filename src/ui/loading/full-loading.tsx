import { StyleSheet, View } from 'react-native';
import { DEFAULT_LOADING_TEXT, type LoadingVariant } from '@/core/loading';
import { ModalWindow } from '@/ui/modal-window';
import { darkTheme, radii, spacing } from '@/ui/theme';
import { LoadingIndicator } from './loading-indicator';

interface FullLoadingProps {
  visible: boolean;
  variant?: LoadingVariant;
  loadingText?: string;
}

export function FullLoading({
  visible,
  variant = 'white',
  loadingText = DEFAULT_LOADING_TEXT,
}: FullLoadingProps) {
  if (!visible) return null;
  return (
    <ModalWindow fade label={loadingText} onRequestClose={ignoreBack}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <LoadingIndicator inverse label={loadingText} size="full" variant={variant} />
        </View>
      </View>
    </ModalWindow>
  );
}

function ignoreBack() {}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.42)',
  },
  card: {
    minWidth: 148,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderColor: darkTheme.border,
    borderRadius: radii.lg,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: darkTheme.surface,
  },
});
