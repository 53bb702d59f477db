import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { emptyImages } from '@/ui/images';
import { ListEmptyState } from '@/ui/list-empty-state';
import { MallNavBar } from '@/ui/mall-nav-bar';
import { Picture } from '@/ui/picture';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface ComingScreenProps {
  title?: string;
  picture?: keyof typeof emptyImages;
  showBack?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands above the empty state. */
  children?: ReactNode;
}

/** What a path shows until its screen exists. */
export function ComingScreen({
  title,
  picture = 'general',
  showBack,
  style,
  children,
}: ComingScreenProps) {
  return (
    <View style={[styles.screen, style]}>
      <MallNavBar showBack={showBack} title={title} />
      {children}
      <View style={styles.empty}>
        <Picture contentFit="contain" source={emptyImages[picture]} style={styles.picture} />
        <ListEmptyState emptyText="暂未开放" style={styles.text} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 150 },
  text: { flex: 0, paddingVertical: spacing.md },
});
