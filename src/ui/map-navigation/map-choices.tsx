/*
 * Draws the sheet on which a map app, web navigation or cancelling can be chosen. A press on a row
 * doesn't open anything here: it hands `onChoose` a function that will, together with the words
 * for a refusal. The caller runs that function and reports back through `busy`, so this component
 * holds no state of its own.
 */
import Globe from 'lucide-react-native/icons/globe';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { Button } from '@/ui/button';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import { getMapOptions } from './map-apps';
import type { MapTarget } from './map-links';
import { MapRow } from './map-row';
import { openFallbackNavigation, openMapNavigation } from './open-map-navigation';

interface MapChoicesProps {
  target: MapTarget;
  /**
   * Disables the map rows, while the cancel button still works.
   */
  busy: boolean;
  /** Takes what opens the map, and what to say when nothing takes the link. */
  onChoose: (open: () => Promise<boolean>, refusal: string) => void;
  onClose: () => void;
}

/**
 * Each app row binds its own key and label. The row for `amap`, for example, passes a function
 * calling `openMapNavigation('amap', target)` and the refusal '高德地图打开失败，可能未安装'.
 */
export function MapChoices({ target, busy, onChoose, onClose }: MapChoicesProps) {
  const { height } = useWindowDimensions();
  // Added to the sheet's bottom padding, so that the cancel button stays clear of the system's own
  // area at the screen edge.
  const { bottom } = useSafeAreaInsets();
  useCloseWithPage(onClose);

  return (
    // As tall as the window, since a sheet slides in by its own height.
    <View style={[styles.window, { height }]}>
      <View style={[styles.sheet, { paddingBottom: bottom + spacing.sm }]}>
        <View style={styles.card}>
          {getMapOptions().map(({ key, label, color, icon }) => (
            <MapRow
              badgeColor={color}
              disabled={busy}
              icon={icon}
              key={key}
              label={label}
              onPress={() =>
                onChoose(() => openMapNavigation(key, target), `${label}打开失败，可能未安装`)
              }
            />
          ))}
        </View>
        <View style={styles.card}>
          <MapRow
            badgeColor={palette.gray500}
            disabled={busy}
            icon={Globe}
            label="网页导航"
            onPress={() => onChoose(() => openFallbackNavigation(target), '打开网页导航失败')}
          />
        </View>
        <Button
          color={lightTheme.surface}
          onPress={onClose}
          style={styles.cancel}
          title="取消"
          titleColor={lightTheme.text}
        />
      </View>
    </View>
  );
}

/**
 * `flex-end` sets the sheet at the bottom of the full-height window. With `box-none` the window
 * itself takes no touches, so a press above the sheet reaches what lies behind, while the sheet's
 * own buttons still work.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { gap: 8, paddingHorizontal: spacing.sm },
  // Its ground shows between the rows, as lines.
  card: {
    gap: StyleSheet.hairlineWidth,
    overflow: 'hidden',
    borderRadius: radii.lg,
    backgroundColor: lightTheme.border,
  },
  cancel: { minHeight: 56, borderRadius: radii.lg },
});
