import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BarPage } from '@/ui/bar-page';
import { emptyImages } from '@/ui/images/empty';
import { ListEmptyState } from '@/ui/list-empty-state';
import { Picture } from '@/ui/picture';
import { spacing } from '@/ui/theme';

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
    <BarPage showBack={showBack} style={style} title={title}>
      {children}
      <View style={styles.empty}>
        <Picture contentFit="contain" source={emptyImages[picture]} style={styles.picture} />
        <ListEmptyState emptyText="暂未开放" style={styles.text} />
      </View>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 150 },
  text: { flex: 0, paddingVertical: spacing.md },
});
