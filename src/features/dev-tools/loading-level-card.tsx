/*
 * Presents one loading level: its id as a coloured tag, its description, a preview box and a
 * button. The card keeps no state; the page tells it through isOn whether the level is on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, lightTheme, palette, radii, spacing, typography } from '@/ui/theme';
import { DemoCard } from './demo-card';
import type { LoadingLevel } from './loading-levels';

interface LoadingLevelCardProps {
  level: LoadingLevel;
  /**
   * For 'full' this only dims the button and leaves its title, because a press starts two more
   * tasks instead of closing the running ones.
   */
  isOn: boolean;
  onPress: () => void;
  /**
   * A string gets a Text of its own, since React Native cannot draw bare text inside a View. An
   * element is drawn as it is, and false leaves the box empty at its minimum height.
   */
  preview: ReactNode;
}

export function LoadingLevelCard({ level, isOn, onPress, preview }: LoadingLevelCardProps) {
  const { id, label, desc, btnLabel, tagColor } = level;
  return (
    <DemoCard
      tag={<Text style={[styles.tag, { backgroundColor: tagColor }]}>{id}</Text>}
      title={label}
    >
      <Text style={pageText.caption}>{desc}</Text>
      <View style={styles.preview}>
        {typeof preview === 'string' ? <Text style={styles.hint}>{preview}</Text> : preview}
      </View>
      <Button
        color={tagColor}
        onPress={onPress}
        style={isOn && styles.on}
        title={isOn && id !== 'full' ? '关闭' : btnLabel}
      />
    </DemoCard>
  );
}

/**
 * The tag needs overflow 'hidden' because iOS does not otherwise clip the background of a Text to
 * its rounded corners.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radii.xs,
    overflow: 'hidden',
    color: palette.white,
    fontSize: typography.footnote,
    fontWeight: '600',
  },
  preview: {
    // As high as a loading section, so that nothing moves when one comes and goes.
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sm,
    backgroundColor: lightTheme.background,
  },
  hint: {
    ...pageText.caption,
    paddingHorizontal: spacing.sm,
    color: firstLevelTheme.textTertiary,
    textAlign: 'center',
  },
  on: { opacity: 0.6 },
});
