/*
 * Lets several service types be ticked from a fixed list. The parent owns the chosen tags; each
 * press builds the next list and hands it up, and the chips are drawn from what comes back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { RequiredField } from '@/ui/required-field';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { cardStyles } from './cert-card';
import { SERVICE_TAGS } from './cert-choices';

interface ServiceCardProps {
  /** The chosen ones. */
  tags: string[];
  /**
   * Gets the whole new list, not just the tag that was pressed.
   */
  onChange: (tags: string[]) => void;
}

export function ServiceCard({ tags, onChange }: ServiceCardProps) {
  // Builds a new array and leaves the prop alone. With ['a', 'b'], pressing 'a' gives ['b'] and
  // pressing 'c' gives ['a', 'b', 'c'], so the order is that of choosing, not that of
  // SERVICE_TAGS.
  const toggleTag = (tag: string) =>
    onChange(tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag]);
  return (
    <SectionCard>
      <RequiredField label="主营业务">
        <Text style={cardStyles.hint}>请选择您能提供的作业服务类型</Text>
        <View style={styles.tags}>
          {SERVICE_TAGS.map((tag) => {
            // Drives the look and the state told to screen readers, so the two can't differ.
            const chosen = tags.includes(tag);
            return (
              <PressArea
                aria-checked={chosen}
                key={tag}
                onPress={() => toggleTag(tag)}
                role="checkbox"
                style={[styles.tag, chosen && styles.chosen]}
              >
                <Text style={[pageText.label, chosen && styles.chosenText]}>{tag}</Text>
              </PressArea>
            );
          })}
        </View>
      </RequiredField>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  tag: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  chosen: { backgroundColor: firstLevelTheme.chrome },
  chosenText: { color: firstLevelTheme.chromeText },
});
