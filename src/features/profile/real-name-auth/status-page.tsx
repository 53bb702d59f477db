/*
 * Lays out one state of the verification: a round badge, a title, a line of text and whatever the
 * caller puts below. The content is centred while it is shorter than the screen and scrolls once
 * it is longer, which is why its style has `flexGrow` and not a fixed height.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { pageText } from '@/ui/text-styles';
import { palette, spacing } from '@/ui/theme';

interface StatusPageProps {
  /**
   * Drawn as white text on `iconBg`. The badge is hidden from screen readers, so `title` has to
   * say the same in words.
   */
  icon: string;
  iconBg: string;
  title: string;
  desc: string;
  children: ReactNode;
}

/** How the verification stands. */
export function StatusPage({ icon, iconBg, title, desc, children }: StatusPageProps) {
  return (
    <BarPage title="实名认证">
      <ScrollView contentContainerStyle={styles.content}>
        <View aria-hidden style={[styles.badge, { backgroundColor: iconBg }]}>
          <Text style={styles.icon}>{icon}</Text>
        </View>
        <Heading style={styles.title} title={title} />
        <Text style={styles.desc}>{desc}</Text>
        <View style={styles.details}>{children}</View>
      </ScrollView>
    </BarPage>
  );
}

/**
 * The badge is a circle because its radius of 40 is half its side of 80, so these change together.
 * `details` stretches against the centring of the rest; otherwise its cards and buttons would
 * shrink to their content.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.lg,
  },
  badge: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
  },
  icon: { color: palette.white, fontSize: 40, fontWeight: '700', lineHeight: 48 },
  title: { ...pageText.display, marginTop: spacing.lg },
  desc: { ...pageText.secondary, marginTop: spacing.xs, textAlign: 'center' },
  details: { alignSelf: 'stretch', gap: spacing.lg, marginTop: spacing.xl },
});
