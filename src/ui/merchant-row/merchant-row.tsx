/*
 * Shows a merchant as a row: the logo, a column of texts, and something at the end. The same
 * content goes into a plain view or, when `onPress` is given, into a button. `dense` picks one of
 * two sets of styles for the row and also travels on to the logo.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import Navigation from 'lucide-react-native/icons/navigation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { MerchantLogo, type MerchantLogoProps } from './merchant-logo';

interface MerchantRowProps extends MerchantLogoProps {
  /** Its address, or empty. */
  place: string;
  /** As the server words it. */
  distance?: string;
  /** What it deals in, in a line below the place. */
  trade?: string;
  /** Makes the whole row a button, with an arrow at its end. */
  onPress?: () => void;
  /** Takes the arrow's place. */
  end?: ReactNode;
  /**
   * Comes after the row's own style, so it wins where both set the same thing.
   */
  style?: StyleProp<ViewStyle>;
}

/** A merchant among others: the ground, edge and height are those of the list. */
export function MerchantRow({
  place: address,
  distance = '',
  trade = '',
  onPress,
  end = onPress && (
    <Icon color={firstLevelTheme.textSecondary} icon={ChevronRight} size={ARROW_SIZE} />
  ),
  style,
  ...logo
}: MerchantRowProps) {
  // Read from the rest props and not taken out of them, because `MerchantLogo` needs both as well.
  const { name, dense = false } = logo;
  // The two looks have the same keys; a key added to one must be added to the other.
  const look = dense ? denseLook : roomyLook;
  // The substitute for an empty address is both shown and put into the spoken hint.
  const place = address || '暂无详细地址';
  const content = (
    <>
      <MerchantLogo {...logo} />
      <View style={look.texts}>
        <View style={styles.first}>
          <Text numberOfLines={1} style={[styles.name, look.name]}>
            {name}
          </Text>
          {distance !== '' && <Distance text={distance} />}
        </View>
        <View style={look.place}>
          <Icon {...(dense ? DENSE_PIN : ROOMY_PIN)} icon={MapPin} />
          <Text numberOfLines={1} style={[styles.address, look.address]}>
            {place}
          </Text>
        </View>
        {trade !== '' && (
          <Text numberOfLines={1} style={pageText.footnote}>
            {trade}
          </Text>
        )}
      </View>
      {end}
    </>
  );
  // Without `onPress` there is no default arrow, but an `end` that was given still shows. For a
  // button, `end={null}` removes the arrow, while `undefined` brings it back.
  if (!onPress) return <View style={[look.row, style]}>{content}</View>;
  return (
    <PressArea
      accessibilityHint={joinSpoken(distance, place, trade)}
      aria-label={`查看${name}`}
      onPress={onPress}
      pressedColor="rgba(0, 0, 0, 0.04)"
      style={[look.row, style]}
    >
      {content}
    </PressArea>
  );
}

function Distance({ text }: { text: string }) {
  return (
    <View style={styles.distance}>
      <Icon color={firstLevelTheme.accent} icon={Navigation} size={11} />
      <Text numberOfLines={1} style={styles.distanceText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * These constants stand below the components that use them, which works because they are read only
 * at rendering, after the module has loaded.
 */
const ARROW_SIZE = 16;
const ROOMY_PIN = { color: firstLevelTheme.textTertiary, size: 13 };
const DENSE_PIN = { color: firstLevelTheme.textSecondary, size: 12 };

/**
 * The name may shrink but the distance box may not, so a long name is cut first and the distance
 * keeps its room, up to 92 wide.
 */
const styles = StyleSheet.create({
  first: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { flexShrink: 1, fontWeight: '600' },
  distance: { maxWidth: 92, flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 2 },
  distanceText: {
    flexShrink: 1,
    color: firstLevelTheme.textSecondary,
    fontSize: 12,
    lineHeight: 17,
    fontVariant: ['tabular-nums'],
  },
  address: { flex: 1 },
});

const roomyLook = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1 },
  name: pageText.body,
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  address: pageText.caption,
});

/**
 * At the normal text size, name and place take 20 + 3 + 17 = 40 in height; a line of trade adds to
 * that.
 */
const denseLook = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 3 },
  name: { color: firstLevelTheme.text, fontSize: 14, lineHeight: 20 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  address: { color: firstLevelTheme.textSecondary, fontSize: 12, lineHeight: 17 },
});
