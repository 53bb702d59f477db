/*
 * Lets the pilot tick any number of the `SERVICE_TAGS`. The parent keeps the chosen ones; a press
 * sends it a new list, and the chips are marked from what comes back. A chosen tag outside
 * `SERVICE_TAGS` has no chip here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Chip } from '@/ui/chip';
import { RequiredField } from '@/ui/form/required-field';
import { SectionCard } from '@/ui/section-card';
import { spacing } from '@/ui/theme';
import { toggleItem } from '@/ui/toggle-item';
import { cardStyles } from './cert-card';
import { SERVICE_TAGS } from './cert-choices';

interface ServiceCardProps {
  /** The chosen ones. */
  tags: string[];
  /**
   * Gets the whole new list, not the pressed tag.
   */
  onChange: (tags: string[]) => void;
}

export function ServiceCard({ tags, onChange }: ServiceCardProps) {
  // Starts from the `tags` of this render, so the parent has to pass each new list back down.
  const toggleTag = (tag: string) => onChange(toggleItem(tags, tag));
  return (
    <SectionCard>
      <RequiredField label="主营业务">
        <Text style={cardStyles.hint}>请选择您能提供的作业服务类型</Text>
        <View style={styles.tags}>
          {SERVICE_TAGS.map((tag) => (
            <Chip
              chosen={tags.includes(tag)}
              key={tag}
              onPress={() => toggleTag(tag)}
              role="checkbox"
              title={tag}
            />
          ))}
        </View>
      </RequiredField>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
});
